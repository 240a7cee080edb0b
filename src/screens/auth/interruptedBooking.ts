import {findFocusedRoute} from '@react-navigation/native';
import {navigationRef} from '@/routing/navigate';
import type {RouteName} from '@/routing/routes';

/** The auth screens that other areas open. */
const entryRoutes = new Set<string>(['outerScreen', 'login'] satisfies RouteName[]);

const bookingRoutes = new Set<string | undefined>([
  'addAddress',
  'ChooseCarTypeAndTimeTaxi',
  'multiselectcategory',
  'ChooseCarTypeAndTime',
  'sendProduct',
  'shippingDetails',
] satisfies RouteName[]);

/**
 * Returns the routes below the auth screens if these cover a booking. Their keys keep the screens mounted, with all
 * input. The other tabs are left out, because they may show another user's data.
 */
export function getInterruptedBooking() {
  const routes = navigationRef.getRootState()?.routes ?? [];
  const entryIndex = routes.findIndex(({name}) => entryRoutes.has(name));
  if (entryIndex < 1) return undefined;
  const covered = routes.slice(0, entryIndex);
  const screen = findFocusedRoute({index: covered.length - 1, routes: covered});
  if (!bookingRoutes.has(screen?.name)) return undefined;
  return covered.map(({key, name, params, state}) =>
    name === 'tabRoutes' && state
      ? {key, name, state: {routes: [state.routes[state.index ?? 0]]}}
      : {key, name, params, state},
  );
}
