import {Image, Text, View} from 'react-native';
import {Tap} from '@/components/Tap';
import type {AddressType} from '@/domain/place/records';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {selected: AddressType; onSelect: (type: AddressType) => void};

/** Radio chips for the address type: home or work. */
export function AddressTypes({selected, onSelect}: Props) {
  const styles = useStyles();
  const chips = [
    {type: 1, label: Strings.HOME_1, icon: ImageMap.home},
    {type: 2, label: Strings.WORK, icon: ImageMap.workInActive},
  ] as const;
  return (
    <View style={styles.row} accessibilityRole="radiogroup">
      {chips.map(({type, label, icon}) => (
        <Tap
          key={type}
          onPress={() => onSelect(type)}
          role="radio"
          aria-checked={type === selected}
          style={[styles.chip, type === selected && styles.selectedChip]}
        >
          <Image
            source={icon}
            style={[styles.icon, type === selected && styles.selectedIcon]}
            resizeMode="contain"
          />
          <Text style={[styles.label, type === selected && styles.selectedLabel]}>{label}</Text>
        </Tap>
      ))}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  row: {flexDirection: 'row', gap: moderateScale(12), marginBottom: moderateScaleVertical(22)},
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: moderateScale(16),
    borderWidth: 1,
    borderRadius: t.radius.full,
    borderColor: t.border,
  },
  selectedChip: {borderColor: t.accent, backgroundColor: t.tint},
  icon: {width: 18, height: 18, tintColor: t.textMuted},
  selectedIcon: {tintColor: t.accent},
  label: t.type('medium', 13, t.textSecondary),
  selectedLabel: {color: t.text},
}));
