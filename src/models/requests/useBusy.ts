import {useState} from 'react';
import {showApiError} from './showApiError';

/** Tracks tasks that block a screen: `busy` is true while any is running, and a failure shows its message. */
export function useBusy() {
  const [pendingCount, setPendingCount] = useState(0);

  /** Resolves with true if the task succeeded. */
  async function run(task: () => Promise<unknown>): Promise<boolean> {
    setPendingCount(n => n + 1);
    const outcome = await task().then(
      () => ({done: true}) as const,
      (error: unknown) => ({done: false, error}) as const,
    );
    setPendingCount(n => n - 1);
    if (outcome.done) return true;
    showApiError(outcome.error);
    return false;
  }

  const busy = pendingCount > 0;
  return {
    busy,
    run,
    /** Ignores the task while another is running, for buttons that stay enabled. */
    runIfIdle(task: () => Promise<unknown>) {
      if (!busy) void run(task);
    },
  };
}
