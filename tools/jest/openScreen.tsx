import {act, render} from '@testing-library/react-native';
import {NavigationContainer} from '@react-navigation/native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {Hosts} from '@/components/hosts/Hosts';
import {navigationRef, openRoute} from '@/routing/navigate';
import type {RouteName, RouteParams} from '@/routing/params';
import type {GetScreen} from '@/navigation/routeEntry';
import {RouteStack} from '@/navigation/RouteStack';
import {AppStore} from '@/store/store';

const safeAreaMetrics = {
  frame: {x: 0, y: 0, width: 375, height: 812},
  insets: {top: 0, left: 0, right: 0, bottom: 0},
};

/** Renders a real stack with the given screens and navigates to `name`. `home` comes first and is empty unless given. */
export async function openScreen<Name extends RouteName>(
  screens: Partial<Record<RouteName, GetScreen>>,
  name: Name,
  params: RouteParams[Name],
) {
  const routes = Object.entries(screens).map(([route, screen]) => ({name: route as RouteName, screen}));
  render(
    <SafeAreaProvider initialMetrics={safeAreaMetrics}>
      <Provider store={AppStore}>
        <Hosts>
          <NavigationContainer ref={navigationRef} navigationInChildEnabled>
            <RouteStack
              routes={screens.home ? routes : [{name: 'home', screen: () => () => null}, ...routes]}
            />
          </NavigationContainer>
        </Hosts>
      </Provider>
    </SafeAreaProvider>,
  );
  await act(async () => openRoute(name, params as never));
}

export const currentRouteName = () => navigationRef.getCurrentRoute()?.name;
