import {Strings} from '@/languages/strings';
import {printer} from '@/platform/printer';
import {selectSignedIn} from '@/store/selectors';
import {getItem} from '@/store/storage';
import {AppStore} from '@/store/store';
import {currentUserKey} from '@/store/userKey';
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
/** Stops the receipts until the next order or connection. */
let hasPrinterFailed = false;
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

const findAutomaticJob = (order: PrintJob, owner?: string) =>
  getJobs(owner).find(job => !job.isManual && isReceiptOf(order)(job));

/** True while it is unknown whether the store has accepted the order. */
export const isBeingAccepted = (order: PrintJob) => findAutomaticJob(order)?.stage === 'accepting';

function addAutomaticJob(order: PrintJob, state: Parameters<typeof addJob>[1]) {
  // After an expired session, receipts wait until the same user signs in again.
  const owner = selectSignedIn(AppStore.getState())
    ? currentUserKey()
    : (getItem('expiredUser') as string | null);
  if (!owner || !usesPrinter()) return;
  const known = findAutomaticJob(order, owner);
  if (known && known.stage !== 'accepting') return;
  if (known) removeJob(known);
  addJob(order, {...state, owner});
}

/** Prints what is queued. Call it at launch and after signing in: receipts may be waiting since the last session. */
export function initPrinter() {
  hasPrinterFailed = false;
  return runQueue();
}

/** An uncertain acceptance is looked up without a printer too, because the list of pending orders waits for it. */
const canRun = ({stage}: ReceiptJob) =>
  stage === 'accepting' || (stage !== 'done' && usesPrinter() && !hasPrinterFailed);

function runQueue() {
  currentRun ??= runJobs().then(() => {
    currentRun = undefined;
    scheduleRetry();
  });
  return currentRun;
}

async function runJobs() {
  const nextJob = () => getJobs().find(job => canRun(job) && job.retryAt <= Date.now());
  for (let job = nextJob(); job; job = nextJob()) await runJob(job);
}

function scheduleRetry() {
  clearTimeout(retryTimer);
  const times = getJobs().flatMap(job => (canRun(job) ? job.retryAt : []));
  if (times.length) retryTimer = setTimeout(runQueue, Math.min(...times) - Date.now());
}

async function runJob(job: ReceiptJob) {
  try {
    if (job.stage === 'accepting') return await confirmAcceptance(job);
    if (job.stage === 'printing') return giveUp(job, Strings.RECEIPT_UNCERTAIN); // the app was closed meanwhile
    const {is, reason} = await printReceipt(job);
    if (is === 'printed') updateJob(job, {stage: 'done'});
    if (is === 'failed') giveUp(job, Strings.RECEIPT_FAILED, reason);
    if (is === 'printerLost') handlePrinterLoss(job);
  } catch {
    postpone(job);
  }
}

async function confirmAcceptance(job: ReceiptJob) {
  const {is} = await readAcceptance(job);
  if (is === 'accepted') {
    updateJob(job, {stage: 'waiting', failures: 0});
    hasPrinterFailed = false; // as for every new order
  } else if (is === 'rejected' || Date.now() - job.queuedAt > ACCEPTANCE_LIMIT_MS) removeJob(job);
  else postpone(job);
}

const getWaitingJobs = () => getJobs().filter(({stage}) => stage === 'waiting');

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
  if (job.stage === 'accepting') return; // the order may not have been accepted at all
  const message = messageFor(job, Strings.RECEIPT_DELAYED);
  if (failures === 1) showError(message);
  if (failures === FAILURES_BEFORE_ALERT) showAlert('', message, [{text: Strings.OK}]);
}

/** Keeps the job for the next connection. */
function handlePrinterLoss(job: ReceiptJob) {
  updateJob(job, {stage: 'waiting'});
  if (getConnectedPrinter() || !isQueued(job)) return; // connected again meanwhile, or signed out
  hasPrinterFailed = true;
  if (!isAlertOpen) showWaitingOrders();
}

function showWaitingOrders() {
  const waiting = getWaitingJobs();
  const named = waiting.map(({queuedAt}) => queuedAt);
  isAlertOpen = true;
  const closeWith = (action: () => unknown) => () => {
    isAlertOpen = false;
    action();
  };
  const showLaterOrders = () => {
    if (hasPrinterFailed && getWaitingJobs().some(({queuedAt}) => !named.includes(queuedAt)))
      showWaitingOrders();
  };
  // The printer screen can't disconnect a lost printer, and an owner who has given it up needs a way out.
  showAlert(waiting.map(job => `#${numberOf(job)}`).join(', '), Strings.SOMETHING_WENT_WRONG_PRINTER_MSG, [
    {text: Strings.OK, onPress: closeWith(showLaterOrders)},
    {text: Strings.DISCONNECT, onPress: closeWith(disconnectPrinter)},
  ]);
}
