/**
 * Detects stale responses. Call `start()` before sending a request; the function it returns tells whether
 * that request is still the latest.
 */
export function createRequestTracker() {
  let latestId = 0;
  return {
    start() {
      const id = ++latestId;
      return () => id === latestId;
    },
    /** Marks all in-flight requests as stale. */
    invalidate: () => void latestId++,
  };
}
