import {Actions} from '@/actions/actions';
import {rejectIfSessionChanged} from '@/api/rejectIfSessionChanged';
import {scheduleFields, updatePastTime, type PickUpTime} from '@/domain/booking/pickUpTime';
import type {CreatedOrder, PickupOrderRequest} from '@/domain/booking/records';
import type {OrderDetailParams} from '@/domain/order/routeParams';
import type {Payment} from '@/domain/payment/attempt';
import {Strings} from '@/languages/strings';
import {orderEvidence} from '@/models/payment/orderEvidence';
import {failureOf, unconfirmed, type Purpose} from '@/models/payment/purpose';
import {attemptSlot} from '@/store/attempt';
import {showAlert} from '@/utils/feedback/dialogs';

export type BookingKind = 'ride' | 'courier';

export type BookingRequest = {
  body: PickupOrderRequest;
  /** The chosen pick-up time in milliseconds. */
  pickUpAt?: number;
  /** Params for the tracking screen, which may open only after a restart. */
  tracking: Pick<OrderDetailParams, 'fromCab' | 'pickup_taxi'>;
};

/** The pick-up time to order now. An order that was paid for may be sent long after the time that was chosen. */
export function currentPickUpTime({body, pickUpAt}: BookingRequest, now: Date): PickUpTime {
  const date = pickUpAt === undefined ? undefined : new Date(pickUpAt);
  return updatePastTime({type: body.task_type, date}, now);
}

/** Finds a new order of the booked vendor, other than `known`. */
const newOrder = (known?: CreatedOrder) =>
  orderEvidence<BookingRequest, CreatedOrder>(
    ([{order_id, order_number, vendor_id, dispatch_traking_url}], {request}) =>
      String(vendor_id) === String(request.body.vendor_id) && String(order_id) !== String(known?.id)
        ? {id: order_id, order_number, dispatch_traking_url}
        : undefined,
  );

/**
 * Android and browsers send a request again if a reused connection closes before the response. The back end then
 * creates a second order, and only the user can say which of the two to cancel.
 */
async function warnOfCopy(key: BookingKind, payment: Payment<BookingRequest>, order: CreatedOrder) {
  const baseline = attemptSlot(key).get()?.baseline;
  if (baseline === undefined) return;
  const copy = await rejectIfSessionChanged(newOrder(order).find(payment, baseline));
  if (!copy) return;
  const numbers = [order, copy].flatMap(({order_number}) => order_number ?? []).map(number => `#${number}`);
  showAlert('', `${Strings.BOOKED_TWICE}\n\n${numbers.join(', ')}`, [{text: Strings.OK}]);
}

const createPurpose = (key: BookingKind): Purpose<BookingRequest, CreatedOrder> => ({
  key,
  async finish(payment, transaction_id) {
    const {request, option} = payment;
    const now = new Date();
    const schedule = scheduleFields(currentPickUpTime(request, now), now);
    // The user may have selected another method since paying.
    const paid = transaction_id === undefined ? {} : {payment_option_id: option.id, transaction_id};
    const response = await Actions.placeDelievryOrder({...request.body, ...schedule, ...paid});
    if (String(response.status) !== '200') throw failureOf(response);
    if (!response.data?.id) throw unconfirmed();
    warnOfCopy(key, payment, response.data).catch(() => undefined);
    return response.data;
  },
  evidence: newOrder(),
});

export const bookingPurposes = {ride: createPurpose('ride'), courier: createPurpose('courier')};
