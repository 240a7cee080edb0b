/*
 * Turns the tab navigator's route state into a row of buttons and a press into a tab change.
 * TabRow pairs routes with their tab definitions, picks the colour by focus and decides what a
 * press does. TabButton draws the result, reading the bar style from the store to get its label
 * and icons. The bar around the row supplies the colours and may override the label style and the
 * height.
 */
import type {BottomTabBarProps} from '@react-navigation/bottom-tabs';
import {TabActions} from '@react-navigation/native';
import {Image, Pressable, StyleSheet, Text, View, type StyleProp, type TextStyle} from 'react-native';
import {Strings} from '@/languages/strings';
import {emitTabReselect} from '@/routing/tabReselect';
import {selectTabBarStyle} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {useTheme} from '@/theme/theme';
import {useStableCallback} from '@/utils/useStableCallback';
import {CartBadge} from './CartBadge';
import type {TabColours} from './barStyles';
import {getTabAppearance, type Tab} from './tabs';

export type TabBarProps = Pick<BottomTabBarProps, 'state' | 'navigation'> & {tabs: readonly Tab[]};

type Props = TabBarProps & {
  colours: TabColours;
  labelStyle?: StyleProp<TextStyle>;
  height?: number;
};

/** The row of equal-width tab buttons that all tab bars share. */
export function TabRow({state, navigation, tabs, colours, ...buttonProps}: Props) {
  return (
    <View style={styles.row}>
      {state.routes.map((route, index) => {
        // Matched by name, not by position. A route with no definition in `tabs` gets no button,
        // and `index` still refers to `state.routes`, so the focus check below stays right.
        const tab = tabs.find(({route: name}) => name === route.name);
        if (!tab) return null;
        const isFocused = index === state.index;
        const handlePress = () => {
          // A press on the open tab stops here: it signals the reselection, with no tabPress event
          // and no navigation.
          if (isFocused) return emitTabReselect();
          // Emitted before the jump, so that a tabPress listener can call preventDefault and keep
          // the current tab.
          const event = navigation.emit({type: 'tabPress', target: route.key, canPreventDefault: true});
          // The target is this navigator's own state key, so no other navigator handles the jump.
          if (!event.defaultPrevented)
            navigation.dispatch({...TabActions.jumpTo(route.name), target: state.key});
        };
        return (
          <TabButton
            key={route.key}
            {...buttonProps}
            tab={tab}
            isFocused={isFocused}
            colour={isFocused ? colours.active : colours.inactive}
            onPress={handlePress}
          />
        );
      })}
    </View>
  );
}

type ButtonProps = Pick<Props, 'labelStyle' | 'height'> & {
  tab: Tab;
  isFocused: boolean;
  colour: string;
  onPress: () => void;
};

// A separate component with a stable callback: the bar re-renders whenever a screen opens in a tab, but its
// buttons don't need to.
function TabButton({tab, isFocused, colour, onPress, labelStyle, height = TAB_HEIGHT}: ButtonProps) {
  // Depends on the style: 'myOrders' is labelled MYRIDES with the ride icons, but SERVICES with
  // the settings icons in style 6. The icons are an active and inactive pair, hence index 0 when
  // focused.
  const {label, icons} = getTabAppearance(tab, useAppSelector(selectTabBarStyle));
  const {fonts} = useTheme();
  return (
    <Pressable
      role="button"
      accessibilityState={{selected: isFocused}}
      aria-current={isFocused && 'page'}
      aria-label={Strings[label]}
      onPress={useStableCallback(onPress)}
      style={[styles.button, {height}]}
    >
      <View>
        <Image source={ImageMap[icons[isFocused ? 0 : 1]]} style={[styles.icon, {tintColor: colour}]} />
        {tab.showsCartCount ? <CartBadge /> : null}
      </View>
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={1.2}
        style={[styles.label, {fontFamily: isFocused ? fonts.bold : fonts.medium, color: colour}, labelStyle]}
      >
        {Strings[label]}
      </Text>
    </Pressable>
  );
}

/**
 * The floating bars add their vertical padding to this to get the height that screens reserve
 * below their content, so the two change together.
 */
export const TAB_HEIGHT = 49;

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  button: {flex: 1, minWidth: 0, alignItems: 'center', justifyContent: 'space-between', paddingVertical: 2},
  icon: {width: 24, height: 24},
  // Not scaled with the window, because the bar has a fixed height.
  label: {fontSize: 12, textTransform: 'capitalize'},
});
