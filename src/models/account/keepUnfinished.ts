import {moveAttempts} from './attempt';
import {getItem, setItem} from './storage';
import {currentUserKey} from './userKey';

function moveReceipts(from: string, to: string) {
  const jobs = getItem('receiptJobs') as {owner: string}[] | null;
  if (jobs)
    setItem(
      'receiptJobs',
      jobs.map(job => (job.owner === from ? {...job, owner: to} : job)),
    );
}

/**
 * Payments and receipts in progress are stored under the user's e-mail address and phone number, so they move when
 * `change` edits those.
 */
export function keepUnfinished(change: () => void) {
  const before = currentUserKey();
  change();
  const after = currentUserKey();
  if (after === before) return;
  moveAttempts(before, after);
  moveReceipts(before, after);
}
