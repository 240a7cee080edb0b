import {Actions} from '@/actions/actions';
import {ApiError} from '@/api/apiError';
import {rejectIfSessionChanged} from '@/api/rejectIfSessionChanged';
import type {Numeric} from '@/domain/flag';
import type {OrderSummary} from '@/domain/order/records';
import {isAcceptance} from '@/domain/order/statusActions';
import {Strings} from '@/languages/strings';
import {printAcceptedOrder} from '@/printing/PrintQueue';
import {tapGuard} from '@/utils/tapGuard';

/** The owner's lists name the order in `id`. */
export const orderIdOf = (order: OrderSummary) => order.id ?? order.order_id;

const storeIdOf = (order: OrderSummary) => order.vendors?.[0]?.vendor_id ?? order.vendor_id;

/** An order from two of the owner's stores has a row for each. */
export const orderKey = (order: OrderSummary) => `${orderIdOf(order)} ${storeIdOf(order)}`;

/** Resolves with the order's new status, and queues the receipt of an accepted order. */
export async function changeOrderStatus(
  order: OrderSummary,
  statusId: Numeric,
  {storeId, reason}: {storeId?: Numeric; reason?: string} = {},
) {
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
  tapGuard.begin(); // the button of the next step, or of the next order, appears under the finger
  if (isAcceptance(statusId)) void printAcceptedOrder({id: orderIdOf(order)});
  return order_status;
}
