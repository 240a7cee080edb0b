import {orderEntries} from '@/models/cart/orderEntries';
import {attempts} from '@/store/attempt';
import {getItem, setItem} from '@/store/storage';
import {currentUserKey} from '@/store/userKey';

function moveReceipts(from: string, to: string) {
  const jobs = getItem('receiptJobs') as {owner: string}[] | null;
  if (jobs)
    setItem(
      'receiptJobs',
      jobs.map(job => (job.owner === from ? {...job, owner: to} : job)),
    );
}

/**
 * Payments, order entries and receipts are stored under the user's e-mail address and phone number, so they move when
 * `change` edits those.
 */
export function keepUnfinished(change: () => void) {
  const before = currentUserKey();
  change();
  const after = currentUserKey();
  if (after === before) return;
  attempts.move(before, after);
  orderEntries.move(before, after);
  moveReceipts(before, after);
}
