import {matchesPath} from './matchesPath';

export type HoldOptions = {
  /** `before` (the default): the request is not handled yet. `after`: it is handled, and the response is withheld. */
  when?: 'before' | 'after';
};

export type Hold = {
  /** Resolves once a request is being held. */
  received: Promise<void>;
  /** Lets the request continue. If none has arrived yet, it will pass straight through. */
  release(): void;
};

type PendingHold = Required<HoldOptions> & {path: string; pause(): Promise<void>};

function deferred() {
  let resolve!: () => void;
  const promise = new Promise<void>(resolvePromise => (resolve = resolvePromise));
  return {promise, resolve};
}

/** Pauses chosen requests, so that a test controls the order of events without depending on timing. */
export function createHolds() {
  const pending: PendingHold[] = [];
  return {
    add(path: string, {when = 'before'}: HoldOptions = {}): Hold {
      const received = deferred();
      const released = deferred();
      const pause = () => {
        received.resolve();
        return released.promise;
      };
      pending.push({path, when, pause});
      return {received: received.promise, release: released.resolve};
    },

    /** Runs `handle`, paused by the oldest hold that matches the path. Each hold applies to one request. */
    async run<Result>(path: string, handle: () => Promise<Result>): Promise<Result> {
      const index = pending.findIndex(hold => matchesPath(path, hold.path));
      const [hold] = index < 0 ? [] : pending.splice(index, 1);
      if (hold?.when === 'before') await hold.pause();
      try {
        return await handle();
      } finally {
        if (hold?.when === 'after') await hold.pause();
      }
    },
  };
}
