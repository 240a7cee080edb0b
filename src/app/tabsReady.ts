import {navigationRef} from '@/routing/navigate';

const pendingCallbacks: (() => void)[] = [];

const areTabsMounted = () =>
  navigationRef.isReady() && navigationRef.getRootState()?.routes.some(({name}) => name === 'tabRoutes');

/**
 * Runs the callback immediately if the tabs are mounted, otherwise after the loading screen and the intro.
 */
export function whenTabsReady(callback: () => void) {
  if (areTabsMounted()) callback();
  else pendingCallbacks.push(callback);
}

/** Call on every navigation state change. */
export function flushTabsReadyCallbacks() {
  if (pendingCallbacks.length && areTabsMounted()) pendingCallbacks.splice(0).forEach(callback => callback());
}
