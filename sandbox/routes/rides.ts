/*
 * Offers promos for a ride and books it. The list, verify and booking routes all value a promo
 * through promoDiscount, so they agree on what it is worth for a given fare. Booking works out the
 * fare itself, rejects a request that contradicts it, then redeems the payment and only after that
 * places the order. Contradictory input throws an InvalidRequestError, while a promo that doesn't
 * fit or a payment that can't be redeemed returns a failure with a message.
 */
import {z} from 'zod';
import {numeric} from '../engine/check';
import {InvalidRequestError} from '../engine/invalidRequest';
import {success, failure, route, type RequestContext} from '../engine/route';
import {trackingUrl} from '../responses/order';
import {unscheduled} from '../db/cart';
import {findProduct, findVendor} from '../db/catalogue';
import {calculateFare} from '../db/catalogue/fare';
import {amount, cents, exchangeRate} from '../db/money';
import {placeOrder} from '../db/orders';
import {CASH, redeemPayment, rideOptions} from '../db/payments';
import {promoResponse, promosFor, vendorPromo, type Promo} from '../db/promos';
import {rideBill} from '../db/rides';
import type {Schedule} from '../db/types';

/**
 * Takes whole JSON numbers only: the string "5" is rejected.
 */
const id = z.number().int();
const vehicleFields = {vendor_id: id, product_id: id, amount: numeric};

const taskSchema = z.strictObject({
  task_type_id: z.literal([1, 2]),
  latitude: numeric,
  longitude: numeric,
  address: z.string().min(1),
  pre_address: z.string().optional(),
  post_code: z.string().optional(),
  short_name: z.string().optional(),
});

export const rideRoutes = [
  route({
    method: 'POST',
    path: '/pickup-delivery/promo-code/list',
    headers: 'device',
    body: z.strictObject(vehicleFields),
    handler(context) {
      const vendor = findVendor(context.db, context.body.vendor_id);
      // Promos that give nothing on this fare are left out, and an unknown vendor gets an empty
      // list instead of an error.
      return success(
        vendor
          ? promosFor(vendor)
              .filter(promo => promoDiscount(context, promo, context.body.amount) > 0)
              .map(promo => promoResponse(promo, context.now))
          : [],
      );
    },
  }),

  route({
    method: 'POST',
    path: '/pickup-delivery/promo-code/verify',
    headers: 'device',
    body: z.strictObject({...vehicleFields, coupon_id: id}),
    handler(context) {
      const vendor = findVendor(context.db, context.body.vendor_id);
      const promo = vendor && vendorPromo(vendor, context.body.coupon_id);
      const discount = promo ? promoDiscount(context, promo, context.body.amount) : 0;
      // A promo worth 0 on this fare is turned down just like an unknown one. `new_amount` carries
      // the discount, not the fare that remains.
      return promo && discount
        ? success(
            {...promoResponse(promo, context.now), new_amount: amount(discount)},
            `${promo.title}: your code is applied.`,
          )
        : failure('This promo code does not fit here.');
    },
  }),

  route({
    method: 'POST',
    path: '/pickup-delivery/create-order',
    headers: 'base',
    requiresAuth: true,
    body: z.strictObject({
      task_type: z.enum(['now', 'schedule', '']),
      schedule_time: z.string().regex(/^(\d{4}-\d\d-\d\d (\d\d:\d\d|\d\d?:\d\d [AP]M))?$/),
      recipient_phone: z.string(),
      recipient_email: z.string(),
      task_description: z.string(),
      amount: numeric,
      payment_method: z.literal(1).optional(),
      payment_option_id: id.optional(),
      vendor_id: id,
      product_id: id,
      currency_id: numeric,
      tasks: z.array(taskSchema).min(2).max(6),
      images_array: z.array(z.unknown()).optional(),
      user_product_order_form: z
        .array(z.strictObject({question: z.string(), answer: z.string()}).nullable())
        .optional(),
      coupon_id: id.optional(),
      order_time_zone: z.string().min(1),
      transaction_id: z.string().optional(),
    }),
    handler(context) {
      const {db, tenant, user, body, now} = context;
      const rate = exchangeRate(context.headers);
      // A missing `pre_address` becomes '', so the tasks stored with the order always have a
      // string there.
      const tasks = body.tasks.map(each => ({...each, pre_address: each.pre_address ?? ''}));
      const {product, vendor} = requireVehicle(context, body);
      const fare = cents(calculateFare(product, tasks), rate);
      // The fare is computed from the vehicle and the stops, and the amount sent must equal it in
      // cents of the request's currency: a fare of 1250 is reported as 12.5. Once this has passed,
      // `body.amount` can stand for the fare in promoDiscount below.
      if (cents(body.amount) !== fare) {
        throw new InvalidRequestError(`amount says ${body.amount}, but the ride costs ${fare / 100}`);
      }
      if (String(body.currency_id) !== context.headers.get('currency')) {
        throw new InvalidRequestError('currency_id is not the currency of the request');
      }
      // `payment_option_id` wins if both fields are sent.
      const optionId = body.payment_option_id ?? body.payment_method;
      // The test for undefined tells the type checker that `optionId` is a number from here on.
      if (!rideOptions.some(option => option.id === optionId) || optionId === undefined)
        throw new InvalidRequestError('the order needs one of the payment methods for rides');

      // A coupon that was sent must belong to this vendor. If it does but is worth nothing on this
      // fare, the ride is booked at the full price.
      const promo = vendorPromo(vendor, body.coupon_id);
      if (body.coupon_id !== undefined && !promo)
        throw new InvalidRequestError(`${vendor.name} does not accept the coupon ${body.coupon_id}`);
      const bill = rideBill(vendor, product, fare, promo ? promoDiscount(context, promo, body.amount) : 0);
      // Cash needs no payment in advance, and neither does a ride whose discount brings the bill
      // down to 0. The check below works both ways: a missing `transaction_id` is an error, and so
      // is a needless one.
      const isPrepaid = optionId !== CASH.id && bill.payable > 0;
      if (isPrepaid !== (body.transaction_id !== undefined))
        throw new InvalidRequestError(
          'transaction_id must be sent if, and only if, the ride is paid in advance',
        );
      // This is false if nothing is due in advance, a string with the reason if the payment can't
      // be redeemed, and otherwise the payment. The string must be returned before placeOrder
      // runs, or a failed payment would leave an order behind.
      const payment =
        isPrepaid &&
        redeemPayment(context, body.transaction_id, {purpose: 'cart', optionId, amount: bill.payable});
      if (typeof payment === 'string') return failure(payment);

      // The order keeps the request's rate beside the bill. The form may contain null entries,
      // which are dropped before the answers are stored as JSON text.
      const order = placeOrder(db, {
        tenantCode: tenant.code,
        userId: user!.id,
        placedAt: now,
        mode: 'delivery',
        rate,
        bill,
        tip: 0,
        address: undefined,
        paymentOptionId: optionId,
        schedule: parseSchedule(body, now),
        isGift: false,
        ride: {
          tasks,
          note: body.task_description,
          answers: JSON.stringify((body.user_product_order_form ?? []).filter(Boolean)),
        },
      });
      // Payment and order point to each other, which has to wait until the order has an id.
      if (payment) {
        payment.usedFor = order.id;
        order.transactions.push(payment.id);
      }
      const data = {
        id: order.id,
        order_number: order.number,
        dispatch_traking_url: trackingUrl(order, context.origin),
      };
      return {status: 200, message: 'Your ride is booked.', data};
    },
  }),
];

function requireVehicle({db}: RequestContext, ids: {product_id: number; vendor_id: number}) {
  const product = findProduct(db, ids.product_id);
  const vendor = findVendor(db, ids.vendor_id);
  // A vehicle of another vendor is treated like a missing one, so callers get a product and a
  // vendor that belong together.
  if (!product || !vendor || product.vendorId !== vendor.id)
    throw new InvalidRequestError('this vendor has no such vehicle');
  return {product, vendor};
}

/** `schedule_time` is a wall-clock time in `order_time_zone`. */
function parseSchedule(
  body: {task_type: string; schedule_time: string; order_time_zone: string},
  now: number,
): Schedule {
  // Reads the wall-clock time as if it were UTC, as a first step; the zone's offset is taken off
  // below. Text that is no date gives NaN and so an unscheduled ride.
  const asUtc = Date.parse(`${body.schedule_time} UTC`);
  if (body.task_type === 'now' || Number.isNaN(asUtc)) return unscheduled;
  // The Swedish locale prints dates as "2025-07-01 14:00:00", which Date.parse can read back. For
  // 12:00 in Zurich in July, `asUtc` is 12:00 UTC, which Zurich clocks show as 14:00; the offset
  // is two hours and the ride is due at 10:00 UTC.
  const offset =
    Date.parse(`${new Date(asUtc).toLocaleString('sv', {timeZone: body.order_time_zone})} UTC`) - asUtc;
  const time = asUtc - offset;
  // A time that has passed, or is exactly now, means a ride without a schedule.
  if (!(time > now)) return unscheduled;
  return {...unscheduled, schedule_type: 'schedule', scheduled_date_time: new Date(time).toISOString()};
}

/**
 * Expects the fare in whole currency units, as in `body.amount`, and converts it to cents itself;
 * passing cents would make it a hundred times too high. The result is in cents.
 */
const promoDiscount = ({headers}: RequestContext, promo: Promo, fare: number) =>
  promo.getDiscount(cents(fare), 0, exchangeRate(headers));
