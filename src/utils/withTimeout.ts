/** Gives work up when it takes too long: on a line that has gone dead some phones would wait for ever. */
export async function withTimeout<Result>(
  ms: number,
  work: (signal: AbortSignal) => Promise<Result>,
): Promise<Result> {
  const leash = new AbortController();
  const timer = setTimeout(() => leash.abort(), ms);
  try {
    return await work(leash.signal);
  } finally {
    clearTimeout(timer);
  }
}
