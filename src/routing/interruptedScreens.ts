import {findFocusedRoute, type NavigationState, type PartialState} from '@react-navigation/native';
import type {UserRecord} from '@/domain/account/user';
import {navigationRef, resetRoutes} from './navigate';
import type {RouteName} from './params';

/** The auth screens that other areas open. */
const entryRoutes = new Set<string>(['outerScreen', 'login'] satisfies RouteName[]);

/** The screens on which the user may have entered something before having to sign in. */
const inputRoutes = new Set<string | undefined>([
  'Cart',
  'addAddress',
  'ChooseCarTypeAndTimeTaxi',
  'multiselectcategory',
  'ChooseCarTypeAndTime',
  'sendProduct',
  'shippingDetails',
  'contactus',
] satisfies RouteName[]);

type Route = (NavigationState | PartialState<NavigationState>)['routes'][number];

/** Whose input the screens hold that stayed open when the last session expired. */
let formerUser: {identity: string | undefined; routeKeys: readonly (string | undefined)[]} | undefined;

/** A new session has a new token, and the record has no id. Undefined for a social account that shares no contact. */
const identityOf = ({email, dial_code, phone_number}: UserRecord) =>
  email || (phone_number ? `${dial_code} ${phone_number}` : undefined);

const withoutParams = ({key, name, state}: Route): object => ({
  key,
  name,
  state: state && {index: state.index, routes: state.routes.map(withoutParams)},
});

/**
 * Returns the open routes, without the auth screens that cover them, if `user` may have entered something there. Their
 * keys keep the screens mounted, with all input. The other tabs are left out, because they may show another user's data.
 */
export function getInterruptedScreens(user: UserRecord) {
  const routes = (navigationRef.isReady() && navigationRef.getRootState()?.routes) || [];
  const entryIndex = routes.findIndex(({name}) => entryRoutes.has(name));
  const open = entryIndex < 0 ? routes : routes.slice(0, entryIndex);
  if (!open.length || !inputRoutes.has(findFocusedRoute({index: open.length - 1, routes: open})?.name))
    return;
  const isFormerUsers = open.some(({key}) => formerUser?.routeKeys.includes(key));
  const identity = identityOf(user);
  if (isFormerUsers && (!identity || identity !== formerUser?.identity)) return;
  return open.map(({key, name, params, state}) => {
    const tab = name === 'tabRoutes' && state?.routes[state.index ?? 0];
    if (!tab) return {key, name, params, state};
    // After an expired session, the cart's params may hold the former user's card token.
    return {key, name, state: {routes: [tab.name === 'Cart' ? withoutParams(tab) : tab]}};
  });
}

/** Opens the landing screen after the session of `user` has expired. Below it, only their unfinished input stays. */
export function openLandingScreen(user: UserRecord) {
  const interrupted = getInterruptedScreens(user);
  formerUser = interrupted && {identity: identityOf(user), routeKeys: interrupted.map(({key}) => key)};
  // New tabs otherwise: the mounted screens and their params hold the user's data.
  resetRoutes([...(interrupted ?? [{name: 'tabRoutes'}]), {name: 'outerScreen'}]);
}
