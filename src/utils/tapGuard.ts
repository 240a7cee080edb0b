/** Long enough to cover a double tap on a device that is busy rendering. */
const GUARD_DURATION_MS = 300;

let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

function setTimer(next: typeof timer) {
  timer = next;
  listeners.forEach(listener => listener());
}

/**
 * Blocks touches briefly after the UI changes, so that the second tap of a double tap doesn't hit whatever
 * has just appeared under the finger.
 */
export const tapGuard = {
  begin() {
    clearTimeout(timer);
    setTimer(setTimeout(() => setTimer(undefined), GUARD_DURATION_MS));
  },
  isActive: () => timer !== undefined,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
