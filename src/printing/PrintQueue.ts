import {Actions} from '@/actions/actions';
import {ApiError} from '@/api/apiError';
import type {Numeric} from '@/domain/flag';
import type {BillingOrderDetail} from '@/domain/order/billing';
import {Strings} from '@/languages/strings';
import {printer} from '@/platform/printer';
import {selectAuthToken, selectSignedIn} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {showAlert} from '@/utils/feedback/dialogs';
import {showError} from '@/utils/feedback/messages';
import {withTimeLimit} from '@/utils/withTimeout';
import {
  disconnectPrinter,
  dropPrinter,
  ensurePrinter,
  getConnectedPrinter,
  subscribeToPrinter,
  usesPrinter,
} from './printerLink';
import {LOGO_WIDTH, logoUrl, receiptOps} from './receiptOps';

/** The order to print a receipt for. */
type PrintJob = {id: Numeric};

/** The printer needs a second to finish after the cut, and the user two to tear the receipt off. */
const PAUSE_AFTER_RECEIPT_MS = 1000 + 2000;
const LOGO_TIMEOUT_MS = 5000;

/** The first job is being printed, or is next. It stays until it is printed or the back end refuses it. */
let jobs: PrintJob[] = [];
/** Undefined while the queue is idle. */
let currentRun: Promise<void> | undefined;
let isAlertOpen = false;

const getToken = () => selectAuthToken(AppStore.getState());
let jobsToken = getToken();

// These run when the module is first used, which is before the first job.
AppStore.subscribe(() => {
  if (getToken() === jobsToken) return;
  jobsToken = getToken();
  jobs = [];
});
subscribeToPrinter(() => {
  if (getConnectedPrinter()) void initPrinter();
});

/** Queues a receipt. Resolves when the queue is idle again: empty, or stopped by a failure. Never rejects. */
export async function StartPrinting({id}: PrintJob) {
  if (!printer.isAvailable) return;
  jobs.push({id});
  await initPrinter();
}

/** Queues the receipt of an accepted order, unless the owner doesn't use a printer. */
export async function printAcceptedOrder(job: PrintJob) {
  if (selectSignedIn(AppStore.getState()) && usesPrinter()) await StartPrinting(job);
}

function initPrinter() {
  if (jobs.length) currentRun ??= printAll();
  return currentRun;
}

async function printAll() {
  for (let job = jobs[0]; job; job = jobs[0]) {
    const outcome = await runJob(job).catch(() => 'failed' as const);
    const isCancelled = jobs[0] !== job; // by signing out
    if (outcome === 'failed' && !isCancelled) break;
    if (!isCancelled) jobs.shift();
    if (outcome === 'printed') await new Promise(resolve => setTimeout(resolve, PAUSE_AFTER_RECEIPT_MS));
  }
  currentRun = undefined;
}

/** Rejects if the billing request fails in a way that a later attempt may not. */
async function runJob(job: PrintJob): Promise<'printed' | 'skipped' | 'failed'> {
  const {data: detail, message} = await Actions.getOrderDetailForBilling({order_id: job.id}).catch(
    (error: unknown) => {
      if (error instanceof ApiError && error.kind === 'refused') return {data: null, message: error.message};
      throw error;
    },
  );
  if (jobs[0] !== job) return 'skipped';
  // The back end sends an empty record as an empty list.
  if (!detail || Array.isArray(detail)) {
    showError(message || Strings.NO_DATA_FOUND);
    return 'skipped';
  }
  const device = await ensurePrinter();
  if (!device) return reportPrinterFailure(job);
  // Loaded on first use: the encoder and its character tables are large.
  const {encodeReceipt} = await import('./encodeReceipt');
  const logo = await loadLogo(detail);
  let bytes: Uint8Array;
  try {
    bytes = encodeReceipt(receiptOps(detail, Strings), logo);
  } catch {
    // Malformed data would fail the same way again, and block every later receipt.
    showError(Strings.RECEIPT_FAILED);
    return 'skipped';
  }
  if (jobs[0] !== job) return 'skipped';
  try {
    await printer.write(device.address, bytes);
    return 'printed';
  } catch {
    await dropPrinter(device);
    return reportPrinterFailure(job);
  }
}

/** A receipt without the logo is better than none. */
async function loadLogo(detail: BillingOrderDetail) {
  const url = logoUrl(detail);
  if (!url) return undefined;
  return withTimeLimit(LOGO_TIMEOUT_MS, printer.loadPixels(url, LOGO_WIDTH)).catch(() => undefined);
}

/**
 * Shows an alert, unless the owner has signed out or one is open already: every new order tries the queue again.
 */
function reportPrinterFailure(job: PrintJob) {
  if (jobs[0] === job && !isAlertOpen) {
    isAlertOpen = true;
    const closeWith = (action?: () => unknown) => () => {
      isAlertOpen = false;
      action?.();
    };
    // The printer screen can't disconnect a lost printer, and an owner who has given it up needs a way out.
    showAlert('', Strings.SOMETHING_WENT_WRONG_PRINTER_MSG, [
      {text: Strings.OK, onPress: closeWith()},
      {text: Strings.DISCONNECT, onPress: closeWith(disconnectPrinter)},
    ]);
  }
  return 'failed' as const;
}
