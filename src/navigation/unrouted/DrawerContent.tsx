/*
 * Draws the drawer's menu from its route state and the tab definitions, and handles presses on its
 * rows. Routes and items are paired by position, so the caller has to keep both lists in the same
 * order.
 */
import type {DrawerContentComponentProps} from '@react-navigation/drawer';
import {Image, Text, View} from 'react-native';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {CartBadge} from '../tabs/CartBadge';
import type {Tab} from '../tabs/tabs';

/** `items` are in the order of the drawer's routes. */
type Props = DrawerContentComponentProps & {items: readonly Tab[]};

export function DrawerContent({state, navigation, items}: Props) {
  const styles = useStyles();
  return (
    <View style={styles.column}>
      {state.routes.map(({key, name}, index) => {
        // Names can't be used for the match, because the first drawer route is a whole tab
        // navigator: 'tabRoutes' at index 0 takes its label and icons from the home tab. A route
        // beyond the end of `items` gets no row.
        const item = items[index];
        if (!item) return null;
        const isFocused = index === state.index;
        const onPress = () => {
          // A listener can cancel the press, which leaves both the route and the drawer as they
          // are.
          const event = navigation.emit({type: 'drawerItemPress', target: key, canPreventDefault: true});
          if (event.defaultPrevented) return;
          // The focused row has no other route to go to, so its press just closes the drawer.
          if (isFocused) navigation.closeDrawer();
          else navigation.navigate(name);
        };
        return (
          <Tap
            key={key}
            onPress={onPress}
            accessibilityState={{selected: isFocused}}
            style={[styles.row, isFocused && styles.focusedRow]}
          >
            <View>
              <Image
                source={ImageMap[item.icons[isFocused ? 0 : 1]]}
                style={[styles.icon, isFocused && styles.focusedIcon]}
                resizeMode="contain"
              />
              {item.showsCartCount ? <CartBadge /> : null}
            </View>
            <Text style={[styles.label, isFocused && styles.focusedLabel]}>{Strings[item.label]}</Text>
          </Tap>
        );
      })}
    </View>
  );
}

/**
 * The focused row swaps the two colours: primary on an onPrimary background, the reverse of the
 * other rows.
 */
const useStyles = makeStyles(t => ({
  column: {gap: moderateScale(6), paddingTop: moderateScale(100), paddingHorizontal: moderateScale(14)},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(20),
    minHeight: 52,
    paddingHorizontal: moderateScale(16),
    borderRadius: t.radius.lg,
  },
  focusedRow: {backgroundColor: t.onPrimary},
  icon: {width: 24, height: 24, tintColor: t.onPrimary},
  focusedIcon: {tintColor: t.primary},
  label: t.type('bold', 14, t.onPrimary),
  focusedLabel: {color: t.primary},
}));
