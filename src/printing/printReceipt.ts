import {Actions} from '@/actions/actions';
import {ApiError} from '@/api/apiError';
import type {BillingOrderDetail} from '@/domain/order/billing';
import {Strings} from '@/languages/strings';
import {printer} from '@/platform/printer';
import {withTimeLimit} from '@/utils/withTimeout';
import {dropPrinter, ensurePrinter, getConnectedPrinter, usesPrinter} from './printerLink';
import {isQueued, updateJob, type ReceiptJob} from './receiptJobs';
import {LOGO_WIDTH, logoUrl, receiptOps} from './receiptOps';

type Result = {
  is:
    | 'printed'
    | 'failed' // and would fail again
    | 'printerLost'
    | 'cancelled';
  /** The back end's explanation. */
  reason?: string;
};

/** The printer needs a second to finish after the cut, and the user two to tear the receipt off. */
const PAUSE_AFTER_RECEIPT_MS = 1000 + 2000;
const LOGO_TIMEOUT_MS = 5000;
/** A printer that is out of paper stops reading, and the write never ends. */
const WRITE_TIMEOUT_MS = 30_000;

/** Rejects if the bill cannot be loaded at the moment. */
export async function printReceipt(job: ReceiptJob): Promise<Result> {
  const {bill, reason} = await loadBill(job);
  // The back end sends an empty record as an empty list.
  if (!bill || Array.isArray(bill)) return {is: 'failed', reason};
  const device = await ensurePrinter();
  if (!device) return {is: 'printerLost'};
  const bytes = await encode(bill, job);
  if (!bytes) return {is: 'failed'};
  if (!isQueued(job)) return {is: 'cancelled'}; // by signing out

  updateJob(job, {stage: 'printing'});
  const connected = getConnectedPrinter();
  try {
    await withTimeLimit(WRITE_TIMEOUT_MS, printer.write(device.address, bytes));
  } catch {
    await dropPrinter(device);
    return {is: 'printerLost'};
  }
  await new Promise(resolve => setTimeout(resolve, PAUSE_AFTER_RECEIPT_MS));
  // A printer that was disconnected on purpose has printed what it had.
  return {is: getConnectedPrinter() === connected || !usesPrinter() ? 'printed' : 'printerLost'};
}

const loadBill = ({id}: ReceiptJob): Promise<{bill?: BillingOrderDetail | null; reason?: string}> =>
  Actions.getOrderDetailForBilling({order_id: id}).then(
    ({data}) => ({bill: data}),
    (error: unknown) => {
      if (error instanceof ApiError && error.kind === 'refused') return {reason: error.message};
      throw error;
    },
  );

/** Resolves with undefined if the data is malformed. */
async function encode(bill: BillingOrderDetail, job: ReceiptJob) {
  // Loaded on first use: the encoder and its character tables are large.
  const {encodeReceipt} = await import('./encodeReceipt');
  const logo = await loadLogo(bill);
  try {
    return encodeReceipt(receiptOps(bill, Strings, job.vendor_id), logo);
  } catch {
    return undefined;
  }
}

/** A receipt without the logo is better than none. */
async function loadLogo(bill: BillingOrderDetail) {
  const url = logoUrl(bill);
  if (!url) return undefined;
  return withTimeLimit(LOGO_TIMEOUT_MS, printer.loadPixels(url, LOGO_WIDTH)).catch(() => undefined);
}
