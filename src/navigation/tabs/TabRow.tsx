import type {BottomTabBarProps} from '@react-navigation/bottom-tabs';
import {TabActions} from '@react-navigation/native';
import {Image, Pressable, StyleSheet, Text, View, type StyleProp, type TextStyle} from 'react-native';
import {Strings} from '@/languages/strings';
import {selectTabBarStyle} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {useTheme} from '@/theme/theme';
import {useStableCallback} from '@/utils/useStableCallback';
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
export function TabRow({state, navigation, tabs, colours, ...look}: Props) {
  return (
    <View style={styles.row}>
      {state.routes.map((route, index) => {
        const tab = tabs.find(({route: name}) => name === route.name);
        if (!tab) return null;
        const inFront = index === state.index;
        const press = () => {
          if (inFront) return;
          const event = navigation.emit({type: 'tabPress', target: route.key, canPreventDefault: true});
          if (!event.defaultPrevented)
            navigation.dispatch({...TabActions.jumpTo(route.name), target: state.key});
        };
        return (
          <TabButton
            key={route.key}
            {...look}
            tab={tab}
            inFront={inFront}
            colour={inFront ? colours.front : colours.others}
            onPress={press}
          />
        );
      })}
    </View>
  );
}

type ButtonProps = Pick<Props, 'labelStyle' | 'height'> & {
  tab: Tab;
  inFront: boolean;
  colour: string;
  onPress: () => void;
};

// By itself, and with a steady function: the bar hears of each screen that opens in a tab, its buttons need not.
function TabButton({tab, inFront, colour, onPress, labelStyle, height = TAB_HEIGHT}: ButtonProps) {
  const {label, pictures} = lookOf(tab, useAppSelector(selectTabBarStyle));
  const {fonts} = useTheme();
  return (
    <Pressable
      role="button"
      aria-selected={inFront}
      aria-label={Strings[label]}
      onPress={useStableCallback(onPress)}
      style={[styles.button, {height}]}
    >
      <View>
        <Image source={ImageMap[pictures[inFront ? 0 : 1]]} style={[styles.icon, {tintColor: colour}]} />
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
}

export const TAB_HEIGHT = 49;

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  button: {flex: 1, minWidth: 0, alignItems: 'center', justifyContent: 'space-between', paddingVertical: 2},
  icon: {width: 24, height: 24},
  label: {fontSize: 12, textTransform: 'capitalize'},
});
