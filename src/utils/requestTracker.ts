/**
 * Lets only the answer to the latest question through: a slow answer to an older one is dropped.
 * `take()` is asked before the question leaves; what it returns says afterwards whether it is still the latest.
 */
export function createRequestTracker() {
  let turn = 0;
  return {
    start() {
      const mine = ++turn;
      return () => mine === turn;
    },
    /** No answer under way counts any more. */
    invalidate: () => void turn++,
  };
}
