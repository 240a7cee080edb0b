/*
 * Turns a booking into the body of the order request. The vehicle supplies the fare, vendor and
 * product, `scheduleFields` supplies the type and time, and the screen's own fields are merged in.
 * Missing contact details and description become empty strings, while other missing fields stay
 * undefined.
 */
import type {PromoCode} from '@/domain/cart/records';
import type {OrderTask} from '@/domain/place/records';
import {scheduleFields, type PickUpTime} from './pickUpTime';
import type {PickupOrderRequest, VehicleOption} from './records';

/** The fields that differ between the booking screens. */
export type OrderFields = Partial<
  Pick<
    PickupOrderRequest,
    | 'recipient_phone'
    | 'recipient_email'
    | 'task_description'
    | 'payment_method'
    | 'payment_option_id'
    | 'images_array'
    | 'user_product_order_form'
  >
>;

type Booking = {
  vehicle: VehicleOption;
  tasks: OrderTask[];
  time: PickUpTime;
  /**
   * Only its id is sent; `amount` stays the undiscounted fare.
   */
  coupon?: PromoCode;
  fields: OrderFields;
};

/**
 * `schedule_time` carries no offset, so `timeZone` travels with it. `now` stands in when no date
 * was chosen.
 */
type Context = {currencyId: number | undefined; timeZone: string; now: Date};

export const orderRequest = (
  {vehicle, tasks, time, coupon, fields}: Booking,
  {currencyId, timeZone, now}: Context,
): PickupOrderRequest => ({
  ...scheduleFields(time, now),
  recipient_phone: fields.recipient_phone ?? '',
  recipient_email: fields.recipient_email ?? '',
  task_description: fields.task_description ?? '',
  amount: vehicle.tags_price ?? 0,
  payment_method: fields.payment_method,
  payment_option_id: fields.payment_option_id,
  vendor_id: vehicle.vendor_id,
  product_id: vehicle.id,
  currency_id: currencyId,
  tasks,
  images_array: fields.images_array,
  user_product_order_form: fields.user_product_order_form,
  coupon_id: coupon?.id,
  order_time_zone: timeZone,
});
