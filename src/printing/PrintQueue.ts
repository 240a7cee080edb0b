import {Strings} from '@/languages/strings';
import {printer} from '@/platform/printer';
import {selectSignedIn} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {showAlert} from '@/utils/feedback/dialogs';
import {showError} from '@/utils/feedback/messages';
import {retryDelay} from '@/utils/retryDelay';
import {readAcceptance} from './acceptance';
import {disconnectPrinter, getConnectedPrinter, subscribeToPrinter, usesPrinter} from './printerLink';
import {printReceipt} from './printReceipt';
import {
  addJob,
  getJobs,
  isQueued,
  isReceiptOf,
  removeJob,
  updateJob,
  type PrintJob,
  type ReceiptJob,
} from './receiptJobs';

/** The back end may still process an acceptance this long after it was sent. */
const ACCEPTANCE_LIMIT_MS = 90_000;
/** After about 20 seconds. Most failures are over by then. */
const FAILURES_BEFORE_ALERT = 4;

/** Undefined while the queue is idle. */
let currentRun: Promise<void> | undefined;
let retryTimer: ReturnType<typeof setTimeout> | undefined;
let isAlertOpen = false;

// This runs when the module is first used.
subscribeToPrinter(() => {
  if (getConnectedPrinter()) void initPrinter();
});

/**
 * Prints a receipt that the owner asks for. Resolves when the queue is idle again: empty, stopped by the printer, or
 * waiting to repeat a request. Never rejects.
 */
export async function StartPrinting(order: PrintJob) {
  if (!printer.isAvailable) return;
  const delayed = getJobs().find(job => job.stage === 'waiting' && job.failures && isReceiptOf(order)(job));
  if (delayed) updateJob(delayed, {failures: 0, retryAt: 0});
  else addJob(order, {stage: 'waiting', isManual: true});
  await initPrinter();
}

/** Prints the receipt of an accepted order, unless it already has or the owner doesn't use a printer. */
export async function printAcceptedOrder(order: PrintJob) {
  addAutomaticJob(order, {stage: 'waiting'});
  await initPrinter();
}

/** Call before accepting an order: its receipt then prints even if the response is lost or the app is closed. */
export const prepareReceipt = (order: PrintJob) =>
  addAutomaticJob(order, {stage: 'accepting', retryAt: Date.now() + retryDelay(1)});

/** Call if the order has not been accepted after all. */
export function cancelReceipt(order: PrintJob) {
  const job = findAutomaticJob(order);
  if (job?.stage === 'accepting') removeJob(job);
}

const findAutomaticJob = (order: PrintJob) => getJobs().find(job => !job.isManual && isReceiptOf(order)(job));

/** True while it is unknown whether the store has accepted the order. */
export const isBeingAccepted = (order: PrintJob) => findAutomaticJob(order)?.stage === 'accepting';

function addAutomaticJob(order: PrintJob, state: Parameters<typeof addJob>[1]) {
  if (!selectSignedIn(AppStore.getState()) || !usesPrinter()) return;
  const known = findAutomaticJob(order);
  if (known && known.stage !== 'accepting') return;
  if (known) removeJob(known);
  addJob(order, state);
}

const isOpen = (job: ReceiptJob) => job.stage !== 'done';

/** Prints what is queued. Call it at launch: the app may have been closed before every receipt was printed. */
export function initPrinter() {
  if (usesPrinter())
    currentRun ??= printAll().then(isPrinterReady => {
      currentRun = undefined;
      if (isPrinterReady) scheduleRetry();
    });
  return currentRun;
}

async function printAll(): Promise<boolean> {
  const nextJob = () => getJobs().find(job => isOpen(job) && job.retryAt <= Date.now());
  for (let job = nextJob(); job; job = nextJob()) if (!(await runJob(job))) return false;
  return true;
}

function scheduleRetry() {
  clearTimeout(retryTimer);
  const times = getJobs().flatMap(job => (isOpen(job) ? job.retryAt : []));
  if (times.length) retryTimer = setTimeout(initPrinter, Math.min(...times) - Date.now());
}

/** Resolves with false if the printer has failed. */
async function runJob(job: ReceiptJob): Promise<boolean> {
  try {
    if (job.stage === 'printing')
      giveUp(job, Strings.RECEIPT_UNCERTAIN); // the app was closed meanwhile
    else if (job.stage !== 'accepting' || (await confirmAcceptance(job))) {
      const {is, reason} = await printReceipt(job);
      if (is === 'printed') updateJob(job, {stage: 'done'});
      if (is === 'failed') giveUp(job, Strings.RECEIPT_FAILED, reason);
      if (is === 'printerLost') return handlePrinterLoss(job);
    }
  } catch {
    postpone(job);
  }
  return true;
}

/** Resolves with true if the store has accepted the order. */
async function confirmAcceptance(job: ReceiptJob) {
  const {is} = await readAcceptance(job);
  const age = Date.now() - job.queuedAt;
  if (is === 'accepted') updateJob(job, {stage: 'waiting'});
  else if (is === 'rejected' || age > ACCEPTANCE_LIMIT_MS) removeJob(job);
  else updateJob(job, {retryAt: Date.now() + Math.max(age, retryDelay(1))});
  return is === 'accepted';
}

const numberOf = ({order_number, id}: ReceiptJob) => String(order_number ?? id);
const messageFor = (job: ReceiptJob, text: string) => text.replace('{0}', () => numberOf(job));

function giveUp(job: ReceiptJob, text: string, reason?: string) {
  if (!isQueued(job)) return;
  updateJob(job, {stage: 'done'});
  showAlert(messageFor(job, text), reason, [{text: Strings.OK}]);
}

/** Puts a job off, so that it doesn't hold up the others. */
function postpone(job: ReceiptJob) {
  if (!isQueued(job)) return;
  const failures = job.failures + 1;
  updateJob(job, {failures, retryAt: Date.now() + retryDelay(failures)});
  const message = messageFor(job, Strings.RECEIPT_DELAYED);
  if (failures === 1) showError(message);
  if (failures === FAILURES_BEFORE_ALERT) showAlert('', message, [{text: Strings.OK}]);
}

/**
 * Keeps the job for the next connection. An alert names the orders that wait, unless one is open already: every new
 * order tries the queue again.
 */
function handlePrinterLoss(job: ReceiptJob) {
  updateJob(job, {stage: 'waiting'});
  if (getConnectedPrinter()) return true; // connected again meanwhile
  if (isQueued(job) && !isAlertOpen) {
    isAlertOpen = true;
    const closeWith = (action?: () => unknown) => () => {
      isAlertOpen = false;
      action?.();
    };
    const waiting = getJobs().filter(({stage}) => stage === 'waiting');
    const numbers = waiting.map(each => `#${numberOf(each)}`).join(', ');
    // The printer screen can't disconnect a lost printer, and an owner who has given it up needs a way out.
    showAlert(numbers, Strings.SOMETHING_WENT_WRONG_PRINTER_MSG, [
      {text: Strings.OK, onPress: closeWith()},
      {text: Strings.DISCONNECT, onPress: closeWith(disconnectPrinter)},
    ]);
  }
  return false;
}
