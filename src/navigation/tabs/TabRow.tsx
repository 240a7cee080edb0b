import type {BottomTabBarProps} from '@react-navigation/bottom-tabs';
import {TabActions} from '@react-navigation/native';
import {Image, Pressable, StyleSheet, Text, View, type StyleProp, type TextStyle} from 'react-native';
import {Strings} from '@/languages/strings';
import {selectTabBarStyle} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {useTheme} from '@/theme/theme';
import {CartBadge} from './CartBadge';
import type {TabColours} from './colours';
import {lookOf, type Tab} from './tabs';

export type TabBarProps = Pick<BottomTabBarProps, 'state' | 'navigation'> & {tabs: readonly Tab[]};

type Props = TabBarProps & {
  colours: TabColours;
  labelStyle?: StyleProp<TextStyle>;
  height?: number;
};

/** The buttons that all bars share: one a tab, of equal width. */
export function TabRow({state, navigation, tabs, colours, labelStyle, height = TAB_HEIGHT}: Props) {
  const barStyle = useAppSelector(selectTabBarStyle);
  const {fonts} = useTheme();
  return (
    <View style={styles.row}>
      {state.routes.map((route, index) => {
        const tab = tabs.find(({route: name}) => name === route.name);
        if (!tab) return null;
        const inFront = index === state.index;
        const {label, pictures} = lookOf(tab, barStyle);
        const colour = inFront ? colours.front : colours.others;
        const press = () => {
          if (inFront) return;
          const event = navigation.emit({type: 'tabPress', target: route.key, canPreventDefault: true});
          if (!event.defaultPrevented)
            navigation.dispatch({...TabActions.jumpTo(route.name), target: state.key});
        };
        return (
          <Pressable
            key={route.key}
            role="button"
            aria-selected={inFront}
            aria-label={Strings[label]}
            onPress={press}
            style={[styles.button, {height}]}
          >
            <View>
              <Image
                source={ImageMap[pictures[inFront ? 0 : 1]]}
                style={[styles.icon, {tintColor: colour}]}
              />
              {tab.showsCartCount ? <CartBadge /> : null}
            </View>
            <Text
              numberOfLines={1}
              maxFontSizeMultiplier={1.2}
              style={[styles.label, {fontFamily: fonts.medium, color: colour}, labelStyle]}
            >
              {Strings[label]}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

export const TAB_HEIGHT = 49;

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  button: {flex: 1, minWidth: 0, alignItems: 'center', justifyContent: 'space-between', paddingVertical: 2},
  icon: {width: 24, height: 24},
  label: {fontSize: 12, textTransform: 'capitalize'},
});
