import {createNavigationContainerRef, StackActions} from '@react-navigation/native';
import type {RouteParams} from './params';
import type {RouteName} from './routes';

export const navigationRef = createNavigationContainerRef<RouteParams>();

let waiting: (() => void) | undefined;

/** Called once the navigators are drawn. */
export function navigationReady() {
  waiting?.();
  waiting = undefined;
}

type Navigate = (name: string, params: unknown, options: {pop: boolean; merge: boolean}) => void;

type Arguments<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [name: Name, params?: RouteParams[Name]]
  : [name: Name, params: RouteParams[Name]];

/**
 * Opens a screen by name from anywhere. The name is found in any stack that is mounted; a screen that is open
 * already is returned to, what lay above it is dropped, and new parameters are laid over its old ones.
 */
export function openRoute<Name extends RouteName>(...[name, params]: Arguments<Name>) {
  const go = () => (navigationRef.navigate as Navigate)(name, params, {pop: true, merge: true});
  if (navigationRef.isReady()) go();
  else waiting = go; // a session can end while the app still starts: the last wish holds
}

/** Opens a further screen even when one of that name is open already. */
export function pushRoute<Name extends RouteName>(...[name, params]: Arguments<Name>) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name, params as object | undefined));
}

/** Follows a rule that has chosen the screen. */
export function openTarget(target: {route: RouteName; params?: object; push?: true} | undefined) {
  if (target) (target.push ? pushRoute : openRoute)(target.route, target.params as never);
}

export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/**
 * Opens a route in place of everything that is open, and perhaps one more on top of it. There is one set of tabs at a
 * time, and no way back to the start.
 */
export function resetTo(name: RouteName, params?: object, above?: RouteName) {
  const routes = [{name, params}, ...(above ? [{name: above}] : [])];
  const go = () => navigationRef.reset({index: routes.length - 1, routes} as never);
  if (navigationRef.isReady()) go();
  else waiting = go;
}

/** The customer's tab that is open, or lies below what is. */
export function getActiveTab(): string | undefined {
  if (!navigationRef.isReady()) return undefined;
  const tabs = navigationRef.getRootState()?.routes.findLast(({name}) => name === 'tabRoutes')?.state;
  return tabs?.routes[tabs.index ?? 0]?.name;
}
