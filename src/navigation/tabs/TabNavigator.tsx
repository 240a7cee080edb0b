import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {
  getFocusedRouteNameFromRoute,
  useNavigationState,
  useRoute,
  type RouteProp,
} from '@react-navigation/native';
import type {ReactElement} from 'react';
import {SafeAreaInsetsContext, useSafeAreaInsets} from 'react-native-safe-area-context';
import type {RouteName, RouteParams} from '@/routing/params';
import {RouteStack} from '../RouteStack';
import type {TabBarDesign} from './bars';
import {useFloatingBarGap} from './barStyles';
import type {Tab} from './tabs';

const Tabs = createBottomTabNavigator<RouteParams>();

type Route = Pick<RouteProp<RouteParams>, 'key' | 'name' | 'params'>;

/** Bottom tabs with a custom bar. Back goes to the first tab, then leaves the navigator. */
export function TabNavigator({
  tabs,
  design: {Bar, overlayHeight},
}: {
  tabs: readonly Tab[];
  design: TabBarDesign;
}) {
  const findTab = (route: Route) => tabs.find(tab => tab.route === route.name);
  const hidesBar = (route: Route) =>
    findTab(route)?.hidesBarOn?.includes(getFocusedRouteNameFromRoute(route) as RouteName) ?? false;
  return (
    <Tabs.Navigator
      backBehavior="firstRoute"
      screenOptions={{headerShown: false}}
      screenLayout={({route, children}) => (
        <TabBarInsets height={hidesBar(route) ? undefined : overlayHeight}>
          {findTab(route)?.resetOnLeave ? (
            <UnmountWhenDeselected>{children}</UnmountWhenDeselected>
          ) : (
            children
          )}
        </TabBarInsets>
      )}
      tabBar={({state, navigation}) => {
        const route = state.routes[state.index] as Route | undefined;
        return route && hidesBar(route) ? null : <Bar state={state} navigation={navigation} tabs={tabs} />;
      }}
    >
      {tabs.map(({route, stack, popToTopOnBlur}) => (
        <Tabs.Screen key={route} name={route} options={{popToTopOnBlur}}>
          {() => <RouteStack routes={stack} />}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
}

/** Unmounts a tab when another is selected, but not when a screen covers the tabs. */
function UnmountWhenDeselected({children}: {children: ReactElement}) {
  const {key} = useRoute();
  const isSelected = useNavigationState(({routes, index}) => routes[index]?.key === key);
  return isSelected ? children : null;
}

/**
 * Overrides the bottom inset for screens in a tab: 0 above a docked bar, the bar's height plus its gap under
 * a floating bar, and the device's own inset where the bar is hidden (`height` is undefined).
 */
function TabBarInsets({height, children}: {height: number | undefined; children: ReactElement}) {
  const insets = useSafeAreaInsets();
  const gap = useFloatingBarGap();
  const bottom = height === undefined ? insets.bottom : height && height + gap + 8;
  return (
    <SafeAreaInsetsContext.Provider value={{...insets, bottom}}>{children}</SafeAreaInsetsContext.Provider>
  );
}
