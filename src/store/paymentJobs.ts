const running = new Set<string>();

/** True from a press until its outcome. That includes the checks before an attempt is stored. */
export const isJobRunning = (key: string) => running.has(key);

/** One job at a time for each purpose. A second tap does nothing. */
export async function exclusively<Value>(key: string, job: () => Promise<Value>): Promise<Value | undefined> {
  if (running.has(key)) return undefined;
  running.add(key);
  try {
    return await job();
  } finally {
    running.delete(key);
  }
}
