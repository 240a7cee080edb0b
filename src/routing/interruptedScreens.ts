import {findFocusedRoute, type NavigationState, type PartialState} from '@react-navigation/native';
import {navigationRef} from '@/routing/navigate';
import type {RouteName} from '@/routing/routes';

/** The auth screens that other areas open. */
const entryRoutes = new Set<string>(['outerScreen', 'login'] satisfies RouteName[]);

/** The screens on which a guest may have entered something before having to sign in. */
const orderRoutes = new Set<string | undefined>([
  'Cart',
  'addAddress',
  'ChooseCarTypeAndTimeTaxi',
  'multiselectcategory',
  'ChooseCarTypeAndTime',
  'sendProduct',
  'shippingDetails',
] satisfies RouteName[]);

type Route = (NavigationState | PartialState<NavigationState>)['routes'][number];

const withoutParams = ({key, name, state}: Route): object => ({
  key,
  name,
  state: state && {index: state.index, routes: state.routes.map(withoutParams)},
});

/**
 * Returns the routes below the auth screens if these cover the cart or a booking. Their keys keep the screens mounted,
 * with all input. The other tabs are left out, because they may show another user's data.
 */
export function getInterruptedOrder() {
  const routes = navigationRef.getRootState()?.routes ?? [];
  const entryIndex = routes.findIndex(({name}) => entryRoutes.has(name));
  if (entryIndex < 1) return undefined;
  const covered = routes.slice(0, entryIndex);
  const screen = findFocusedRoute({index: covered.length - 1, routes: covered});
  if (!orderRoutes.has(screen?.name)) return undefined;
  return covered.map(({key, name, params, state}) => {
    const tab = name === 'tabRoutes' && state?.routes[state.index ?? 0];
    if (!tab) return {key, name, params, state};
    // After an expired session, the cart's params may hold the former user's card token.
    return {key, name, state: {routes: [tab.name === 'Cart' ? withoutParams(tab) : tab]}};
  });
}
