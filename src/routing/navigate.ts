import {createNavigationContainerRef, StackActions} from '@react-navigation/native';
import type {RouteName, RouteParams} from './params';

export const navigationRef = createNavigationContainerRef<RouteParams>();

let pendingNavigation: (() => void) | undefined;

/** Runs the navigation that was requested before the navigators mounted, if any. */
export function flushPendingNavigation() {
  pendingNavigation?.();
  pendingNavigation = undefined;
}

type Navigate = (name: string, params: unknown, options: {pop: boolean; merge: boolean}) => void;

type RouteArguments<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [name: Name, params?: RouteParams[Name]]
  : [name: Name, params: RouteParams[Name]];

/**
 * Navigates to a route in any mounted stack. If the screen is already open, pops back to it and merges the
 * new params into its current ones.
 */
export function openRoute<Name extends RouteName>(...[name, params]: RouteArguments<Name>) {
  const options = {pop: true, merge: true};
  const run = () =>
    (navigationRef.navigate as Navigate)(
      name,
      // A tab has the name of its first screen. From another tab, the tab would get the params.
      params && isOtherTab(name) ? {screen: name, params, ...options} : params,
      options,
    );
  if (navigationRef.isReady()) run();
  else pendingNavigation = run; // a session can expire during launch; the last call wins
}

/** Pushes a new screen even if one with that name is already open. */
export function pushRoute<Name extends RouteName>(...[name, params]: RouteArguments<Name>) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name, params as object | undefined));
}

/** Navigates to the target returned by a routing rule, if there is one. */
export function openTarget(target: {route: RouteName; params?: object; push?: true} | undefined) {
  if (target) (target.push ? pushRoute : openRoute)(target.route, target.params as never);
}

export const canGoBack = () => navigationRef.isReady() && navigationRef.canGoBack();

export function goBack() {
  if (canGoBack()) navigationRef.goBack();
}

type RootRoute = {name: string; params?: object | undefined};

/** Replaces the whole navigation state. Screens whose route keeps its `key` stay mounted. */
export function resetRoutes(routes: readonly RootRoute[]) {
  const run = () => navigationRef.reset({index: routes.length - 1, routes} as never);
  if (navigationRef.isReady()) run();
  else pendingNavigation = run;
}

/** Keeps a single tab navigator mounted, and prevents going back to the launch screens. */
export const resetTo = (name: RouteName, params?: object) => resetRoutes([{name, params}]);

const getTabs = () =>
  navigationRef.isReady()
    ? navigationRef.getRootState()?.routes.findLast(({name}) => name === 'tabRoutes')?.state
    : undefined;

/** Returns the selected customer tab, even while another screen covers the tabs. */
export function getActiveTab(): string | undefined {
  const tabs = getTabs();
  return tabs?.routes[tabs.index ?? 0]?.name;
}

const isOtherTab = (route: string) =>
  getActiveTab() !== route && getTabs()?.routes.some(({name}) => name === route);
