import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {
  getFocusedRouteNameFromRoute,
  useNavigationState,
  useRoute,
  type RouteProp,
} from '@react-navigation/native';
import type {ReactElement} from 'react';
import {SafeAreaInsetsContext, useSafeAreaInsets} from 'react-native-safe-area-context';
import {moderateScaleVertical} from '@/theme/sizes';
import type {RouteParams} from '@/routing/params';
import type {RouteName} from '@/routing/routes';
import {Screens} from '../Screens';
import type {BarDesign} from './bars';
import type {Tab} from './tabs';

const Tabs = createBottomTabNavigator<RouteParams>();

type Route = Pick<RouteProp<RouteParams>, 'key' | 'name' | 'params'>;

/** Tabs with a bar of our own. Back leads to the first tab, then out of the frame. */
export function TabFrame({tabs, design: {Bar, floats}}: {tabs: readonly Tab[]; design: BarDesign}) {
  const tabOf = (route: Route) => tabs.find(tab => tab.route === route.name);
  const hidesBar = (route: Route) =>
    tabOf(route)?.hidesBarOn?.includes(getFocusedRouteNameFromRoute(route) as RouteName) ?? false;
  return (
    <Tabs.Navigator
      backBehavior="firstRoute"
      screenOptions={{headerShown: false}}
      screenLayout={({route, children}) => (
        <AboveBar height={hidesBar(route) ? undefined : floats}>
          {tabOf(route)?.fresh ? <WhileOpen>{children}</WhileOpen> : children}
        </AboveBar>
      )}
      tabBar={({state, navigation}) => {
        const route = state.routes[state.index] as Route | undefined;
        return route && hidesBar(route) ? null : <Bar state={state} navigation={navigation} tabs={tabs} />;
      }}
    >
      {tabs.map(({route, rows}) => (
        <Tabs.Screen key={route} name={route}>
          {() => <Screens rows={rows} />}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
}

/** What covers all tabs leaves the open one as it is: who signs in to pay finds the cart with its tip again. */
function WhileOpen({children}: {children: ReactElement}) {
  const {key} = useRoute();
  const isOpen = useNavigationState(({routes, index}) => routes[index]?.key === key);
  return isOpen ? children : null;
}

/**
 * Inside the tabs the bottom inset is what covers a screen's lower edge: nothing above a bar with a place of its own,
 * a floating bar with the gap below it, or the phone's own controls where the bar is hidden.
 */
function AboveBar({height, children}: {height: number | undefined; children: ReactElement}) {
  const insets = useSafeAreaInsets();
  const gap = Math.max(insets.bottom, moderateScaleVertical(10));
  const bottom = height === undefined ? insets.bottom : height && height + gap + 8;
  return (
    <SafeAreaInsetsContext.Provider value={{...insets, bottom}}>{children}</SafeAreaInsetsContext.Provider>
  );
}
