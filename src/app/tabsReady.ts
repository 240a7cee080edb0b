import {hasSessionExpired} from '@/routing/interruptedScreens';
import {navigationRef} from '@/routing/navigate';

const pendingCallbacks: (() => void)[] = [];

const areTabsReady = () =>
  navigationRef.isReady() &&
  !hasSessionExpired() &&
  navigationRef.getRootState()?.routes.some(({name}) => name === 'tabRoutes');

/**
 * Runs the callback immediately if the tabs are mounted, otherwise after the loading screen and the intro. If the session
 * has expired, the mounted tabs may not be the next user's.
 */
export function whenTabsReady(callback: () => void) {
  if (areTabsReady()) callback();
  else pendingCallbacks.push(callback);
}

/** Call on every navigation state change. */
export function flushTabsReadyCallbacks() {
  if (pendingCallbacks.length && areTabsReady()) pendingCallbacks.splice(0).forEach(callback => callback());
}
