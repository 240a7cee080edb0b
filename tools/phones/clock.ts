/*
 * Simulates time for the app: timers wait in a map, and `advance` runs those that fall due, in
 * order, moving `elapsed` from one to the next. Before each timer it lets promises passed to
 * `holdUntil` settle, so responses are handled before more time passes. Errors thrown by callbacks
 * go to `onError` and do not stop the clock.
 */
import {setImmediate as yieldToEventLoop} from 'node:timers/promises';

type Timer = {dueAt: number; interval?: number; callback: () => void};

const FRAME_MS = 16;
/** Stops a timer that keeps rescheduling itself with no delay. */
const MAX_TIMERS_PER_ADVANCE = 5000;

/** Creates timers that run only in `advance`, so that seconds of app time take milliseconds. */
export function createClock(onError: (error: unknown) => void) {
  const timers = new Map<number, Timer>();
  const pending = new Set<Promise<unknown>>();
  let elapsed = 0;
  let lastId = 0;

  const schedule = (callback: () => void, delay: number, interval?: number) => {
    timers.set(++lastId, {dueAt: elapsed + delay, interval, callback});
    return lastId;
  };
  const cancel = (id: number) => void timers.delete(id);

  function findNextTimer(until: number) {
    let next: [id: number, timer: Timer] | undefined;
    for (const entry of timers) {
      // The strict `<` keeps the entry added first when two are due at the same time, since a map
      // iterates in insertion order.
      if (entry[1].dueAt <= until && (!next || entry[1].dueAt < next[1].dueAt)) next = entry;
    }
    return next;
  }

  // Handling one response may start another request, hence the loop. Node's real `setImmediate`
  // gives promise callbacks a turn to run.
  async function settle() {
    do {
      await Promise.allSettled(pending);
      await yieldToEventLoop();
    } while (pending.size);
  }

  return {
    elapsed: () => elapsed,

    globals: {
      setTimeout: (callback: (...args: unknown[]) => void, delay = 0, ...args: unknown[]) =>
        schedule(() => callback(...args), delay),
      // At least 1, because `advance` would treat an interval of 0 as a one-off timer.
      setInterval: (callback: () => void, delay = 1) => schedule(callback, delay, Math.max(delay, 1)),
      requestAnimationFrame: (callback: (time: number) => void) =>
        schedule(() => callback(elapsed), FRAME_MS),
      clearTimeout: cancel,
      clearInterval: cancel,
      cancelAnimationFrame: cancel,
      nativePerformanceNow: () => elapsed,
    },

    /** Keeps time from passing until the promise has settled, so that a request never times out. */
    holdUntil<Result>(promise: Promise<Result>) {
      const release = () => void pending.delete(promise);
      pending.add(promise);
      promise.then(release, release);
      return promise;
    },

    async advance(ms: number) {
      const until = elapsed + ms;
      for (let count = 0; count < MAX_TIMERS_PER_ADVANCE; count++) {
        await settle();
        const next = findNextTimer(until);
        if (!next) break;
        const [id, timer] = next;
        // A timer can be overdue, for example after the limit ended the previous `advance` early.
        // `Math.max` stops time from running backwards then.
        elapsed = Math.max(elapsed, timer.dueAt);
        // Rescheduled or removed before the callback runs, so that the callback can clear its own
        // timer. With an interval of 40, `advance(100)` from 0 fires at 40 and 80 and leaves the
        // timer due at 120.
        if (timer.interval) timer.dueAt += timer.interval;
        else timers.delete(id);
        try {
          timer.callback();
        } catch (error) {
          onError(error);
        }
      }
      elapsed = until;
    },
  };
}

export type Clock = ReturnType<typeof createClock>;
