import {useState} from 'react';
import {ApiError, errorText} from '@/api/failure';
import {showError} from '@/utils/messages';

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
    // The end of a session speaks for itself.
    const {error} = outcome;
    if (!(error instanceof ApiError && error.kind === 'session')) showError(errorText(error));
    return false;
  }

  return {busy: jobs > 0, run};
}
