import {useState} from 'react';
import {showApiError} from './showApiError';

/** For what the whole screen waits for: `busy` while it runs, and a message when it fails. */
export function useBusy() {
  const [jobs, setJobs] = useState(0);

  /** True when it went well. */
  async function run(job: () => Promise<unknown>): Promise<boolean> {
    setJobs(n => n + 1);
    const outcome = await job().then(
      () => ({done: true}) as const,
      (error: unknown) => ({done: false, error}) as const,
    );
    setJobs(n => n - 1);
    if (outcome.done) return true;
    showApiError(outcome.error);
    return false;
  }

  return {busy: jobs > 0, run};
}
