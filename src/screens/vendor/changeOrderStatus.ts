import {Actions} from '@/actions/actions';
import {ApiError} from '@/api/apiError';
import {rejectIfSessionChanged} from '@/api/rejectIfSessionChanged';
import type {Numeric} from '@/domain/flag';
import type {OrderSummary} from '@/domain/order/records';
import {isAcceptance} from '@/domain/order/statusActions';
import {Strings} from '@/languages/strings';
import {readAcceptance} from '@/printing/acceptance';
import {cancelReceipt, initPrinter, prepareReceipt, printAcceptedOrder} from '@/printing/PrintQueue';
import type {PrintJob} from '@/printing/receiptJobs';
import {tapGuard} from '@/utils/tapGuard';
import {withTimeLimit} from '@/utils/withTimeout';

/** The order buttons are disabled meanwhile. */
const LOOK_UP_TIMEOUT_MS = 5000;

/** The owner's lists name the order in `id`. */
export const orderIdOf = (order: OrderSummary) => order.id ?? order.order_id;

const storeIdOf = (order: OrderSummary) => order.vendors?.[0]?.vendor_id ?? order.vendor_id;

/** An order from two of the owner's stores has a row for each. */
export const orderKey = (order: OrderSummary) => `${orderIdOf(order)} ${storeIdOf(order)}`;

export const receiptOf = (order: OrderSummary, storeId: Numeric = storeIdOf(order)): PrintJob => ({
  id: orderIdOf(order),
  order_number: order.order_number,
  vendor_id: storeId,
});

type Options = {storeId?: Numeric; reason?: string};

async function requestStatus(order: OrderSummary, statusId: Numeric, {storeId, reason}: Options) {
  const {status, message, order_status} = await rejectIfSessionChanged(
    Actions.updateOrderStatus({
      order_id: orderIdOf(order),
      vendor_id: storeId ?? storeIdOf(order),
      order_status_option_id: statusId,
      reject_reason: reason,
    }),
  );
  if (status !== 'success')
    throw new ApiError('refused', (typeof message === 'string' && message) || Strings.STATUS_NOT_CHANGED);
  return order_status;
}

/** Accepts the order and prints its receipt, also if it turns out to be accepted although the request failed. */
async function acceptOrder(order: OrderSummary, statusId: Numeric, options: Options) {
  const receipt = receiptOf(order, options.storeId);
  prepareReceipt(receipt);
  const order_status = await requestStatus(order, statusId, options).catch(async (error: unknown) => {
    const kind = error instanceof ApiError ? error.kind : undefined;
    if (kind === 'session') throw error;
    const lookUp = withTimeLimit(LOOK_UP_TIMEOUT_MS, readAcceptance(receipt));
    const answer = await rejectIfSessionChanged(lookUp).catch(() => undefined);
    if (answer?.is === 'accepted') return answer.status;
    if (answer && (answer.is === 'rejected' || kind === 'refused')) cancelReceipt(receipt);
    else void initPrinter(); // asks again, because the back end may still be working on the request
    throw error;
  });
  void printAcceptedOrder(receipt);
  return order_status;
}

/** Resolves with the order's new status, and queues the receipt of an accepted order. */
export async function changeOrderStatus(order: OrderSummary, statusId: Numeric, options: Options = {}) {
  const order_status = await (isAcceptance(statusId) ? acceptOrder : requestStatus)(order, statusId, options);
  tapGuard.begin(); // the button of the next step, or of the next order, appears under the finger
  return order_status;
}
