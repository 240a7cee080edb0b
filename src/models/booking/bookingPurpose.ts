import {Actions} from '@/actions/actions';
import {scheduleFields, updatePastTime, type PickUpTime} from '@/domain/booking/pickUpTime';
import type {CreatedOrder, PickupOrderRequest} from '@/domain/booking/records';
import type {OrderDetailParams} from '@/domain/order/routeParams';
import {orderEvidence} from '@/models/payment/orderEvidence';
import {failureOf, unconfirmed, type Purpose} from '@/models/payment/purpose';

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

const createPurpose = (key: BookingKind): Purpose<BookingRequest, CreatedOrder> => ({
  key,
  async finish({request, option}, transaction_id) {
    const now = new Date();
    const schedule = scheduleFields(currentPickUpTime(request, now), now);
    // The user may have selected another method since paying.
    const payment = transaction_id === undefined ? {} : {payment_option_id: option.id, transaction_id};
    const response = await Actions.placeDelievryOrder({...request.body, ...schedule, ...payment});
    if (String(response.status) !== '200') throw failureOf(response);
    if (!response.data?.id) throw unconfirmed();
    return response.data;
  },
  evidence: orderEvidence(([{order_id, order_number, vendor_id, dispatch_traking_url}], {request}) =>
    String(vendor_id) === String(request.body.vendor_id)
      ? {id: order_id, order_number, dispatch_traking_url}
      : undefined,
  ),
});

export const bookingPurposes = {ride: createPurpose('ride'), courier: createPurpose('courier')};
