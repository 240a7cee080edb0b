import type {Numeric} from '@/domain/flag';
import {getItem, setItem} from '@/store/storage';
import {currentUserKey} from '@/store/userKey';

/** The order to print a receipt for, and the store whose products it lists. */
export type PrintJob = {id: Numeric; order_number?: Numeric; vendor_id?: Numeric};

export type ReceiptJob = PrintJob & {
  /** The user who prints the receipt, as a key from `userKey`. */
  owner: string;
  /** In epoch milliseconds. Also identifies the job. */
  queuedAt: number;
  stage:
    | 'accepting' // the store has sent its acceptance, and the result is unknown
    | 'waiting'
    | 'printing' // the printer has the receipt, but may still lose it
    | 'done'; // kept, so that the order doesn't print by itself again
  /** True if the owner pressed PRINT. */
  isManual: boolean;
  /** How many attempts in a row have failed. */
  failures: number;
  /** In epoch milliseconds. */
  retryAt: number;
};

/** Nobody prepares yesterday's orders any more. */
const LIFETIME_MS = 24 * 3_600_000;

/** Stored, so that neither a restart nor the end of a session loses a receipt. */
const readJobs = () =>
  ((getItem('receiptJobs') ?? []) as ReceiptJob[]).filter(job => Date.now() - job.queuedAt < LIFETIME_MS);

/** By default those of the signed-in user. */
export const getJobs = (user = currentUserKey()) => readJobs().filter(({owner}) => owner === user);

const setJobs = (jobs: ReceiptJob[]) => setItem('receiptJobs', jobs);

export const isQueued = (job: ReceiptJob) => getJobs().some(({queuedAt}) => queuedAt === job.queuedAt);

export function addJob(
  {id, order_number, vendor_id}: PrintJob,
  state: Pick<ReceiptJob, 'stage'> & Partial<ReceiptJob>,
) {
  const jobs = readJobs();
  const queuedAt = Math.max(Date.now(), (jobs.at(-1)?.queuedAt ?? 0) + 1);
  const defaults = {owner: currentUserKey(), queuedAt, isManual: false, failures: 0, retryAt: 0};
  setJobs([...jobs, {id, order_number, vendor_id, ...defaults, ...state}]);
}

export const updateJob = ({queuedAt}: ReceiptJob, change: Partial<ReceiptJob>) =>
  setJobs(readJobs().map(job => (job.queuedAt === queuedAt ? {...job, ...change} : job)));

export const removeJob = ({queuedAt}: ReceiptJob) =>
  setJobs(readJobs().filter(job => job.queuedAt !== queuedAt));

/** An order from two of the owner's stores has a receipt for each. */
export const isReceiptOf =
  ({id, vendor_id}: PrintJob) =>
  (job: ReceiptJob) =>
    String(job.id) === String(id) && String(job.vendor_id) === String(vendor_id);
