/**
 * Aborts the task's signal after `timeoutMs`. On a dead connection some devices would otherwise wait forever.
 */
export async function withTimeout<Result>(
  timeoutMs: number,
  task: (signal: AbortSignal) => Promise<Result>,
): Promise<Result> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeoutMs);
  try {
    return await task(controller.signal);
  } finally {
    clearTimeout(timer);
  }
}

/** Rejects after `timeoutMs`. For a task that cannot be aborted: it keeps running. */
export const withTimeLimit = <Result>(timeoutMs: number, task: Promise<Result>): Promise<Result> =>
  withTimeout(
    timeoutMs,
    signal =>
      new Promise((resolve, reject) => {
        signal.addEventListener('abort', () => reject(new Error('Timed out.')));
        task.then(resolve, reject);
      }),
  );
