import {act, render} from '@testing-library/react-native';
import {NavigationContainer} from '@react-navigation/native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {Hosts} from '@/components/hosts/Hosts';
import {navigationRef, openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import type {RouteName} from '@/routing/routes';
import type {GetScreen} from '@/navigation/routeEntry';
import {Screens} from '@/navigation/Screens';
import {AppStore} from '@/store/store';

const phone = {frame: {x: 0, y: 0, width: 375, height: 812}, insets: {top: 0, left: 0, right: 0, bottom: 0}};

/** Opens a screen over an empty first one, in a real stack in which the other screens named here can be reached too. */
export async function openScreen<Name extends RouteName>(
  screens: Partial<Record<RouteName, GetScreen>>,
  name: Name,
  params: RouteParams[Name],
) {
  const rows = Object.entries(screens).map(([route, screen]) => [route as RouteName, screen] as const);
  render(
    <SafeAreaProvider initialMetrics={phone}>
      <Provider store={AppStore}>
        <Hosts>
          <NavigationContainer ref={navigationRef} navigationInChildEnabled>
            <Screens rows={screens.home ? rows : [['home', () => () => null], ...rows]} />
          </NavigationContainer>
        </Hosts>
      </Provider>
    </SafeAreaProvider>,
  );
  await act(async () => openRoute(name, params as never));
}

export const front = () => navigationRef.getCurrentRoute()?.name;
