/*
 * Draws a row of equally wide tabs, one for each mode it is given, and reports a press through
 * onSelect without keeping a selection of its own. The active tab follows from the mode prop, so
 * it changes only when the parent passes a new one. A label is the tenant's name for the mode, or
 * the translated default if that is missing or empty.
 */
import {Image, View} from 'react-native';
import {FittedText} from '@/components/FittedText';
import {Tap} from '@/components/Tap';
import type {ServiceMode} from '@/domain/home/records';
import {Strings} from '@/languages/strings';
import {selectPreferences} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {gutter, moderateScale, TITLE_LINES, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {modes: readonly ServiceMode[]; mode: ServiceMode; onSelect: (mode: ServiceMode) => unknown};

/** The icon, its gap and the padding beside a label. */
const ICON_SPACE = 16 + 3 * moderateScale(6);

/**
 * Each entry holds keys, not values: one for the image map, one for the preferences and one for
 * the strings. With as const they stay literal types, so the compiler checks the lookups below.
 */
const tabs = {
  delivery: {icon: 'delivery', tenantName: 'delivery_nomenclature', defaultName: 'DELIVERY'},
  dine_in: {icon: 'dineIn', tenantName: 'dinein_nomenclature', defaultName: 'DINE_IN'},
  takeaway: {icon: 'takeaway', tenantName: 'takeaway_nomenclature', defaultName: 'TAKEAWAY'},
} as const;

/** Service mode tabs with icons and the tenant's own names. Hidden if the tenant offers fewer than two. */
export function IconServiceModeTabs({modes, mode, onSelect}: Props) {
  const styles = useStyles();
  const preferences = useAppSelector(selectPreferences);
  if (modes.length < 2) return null;
  return (
    <View role="tablist" style={styles.row}>
      {modes.map(each => {
        // The label's width is its share of the screen less the icon space. If width were 390, the
        // gutter 15 and moderateScale(6) exactly 6, three modes would give 360 / 3 - 34 = 86
        // points.
        const {icon, tenantName, defaultName} = tabs[each];
        const isActive = each === mode;
        return (
          <Tap
            key={each}
            role="tab"
            aria-selected={isActive}
            onPress={() => onSelect(each)}
            style={[styles.tab, isActive && styles.activeTab]}
          >
            <Image source={ImageMap[icon]} style={[styles.icon, isActive && styles.activeIcon]} />
            <FittedText
              numberOfLines={TITLE_LINES}
              width={(width - 2 * gutter) / modes.length - ICON_SPACE}
              style={[styles.label, isActive && styles.activeLabel]}
            >
              {preferences[tenantName] || Strings[defaultName]}
            </FittedText>
          </Tap>
        );
      })}
    </View>
  );
}

/**
 * The margin of -1 lets the row overlap the 1-point bottom border of the header around it.
 * Inactive tabs have a transparent underline of the same thickness, so nothing shifts when another
 * tab becomes active.
 */
const useStyles = makeStyles(t => ({
  row: {flexDirection: 'row', marginBottom: -1},
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(6),
    minHeight: 44,
    paddingHorizontal: moderateScale(6),
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  activeTab: {borderColor: t.accent},
  icon: {width: 16, height: 16, tintColor: t.textMuted},
  activeIcon: {tintColor: t.accent},
  label: {...t.type('medium', 12, t.textMuted), flexShrink: 1, textTransform: 'capitalize'},
  activeLabel: {color: t.accent},
}));
