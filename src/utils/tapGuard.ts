import {createObservable} from './observable';

/** Long enough to cover a double tap on a device that is busy rendering. */
const GUARD_DURATION_MS = 300;

const timer = createObservable<ReturnType<typeof setTimeout> | undefined>(undefined);

/**
 * Blocks touches briefly after the UI changes, so that the second tap of a double tap doesn't hit whatever
 * has just appeared under the finger.
 */
export const tapGuard = {
  begin() {
    clearTimeout(timer.get());
    timer.set(setTimeout(() => timer.set(undefined), GUARD_DURATION_MS));
  },
  isActive: () => timer.get() !== undefined,
  subscribe: timer.subscribe,
};
