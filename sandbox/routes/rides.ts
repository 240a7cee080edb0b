import {z} from 'zod';
import {numeric} from '../engine/check';
import {Complaint} from '../engine/complaint';
import {done, refused, route, type Call} from '../engine/route';
import {trackingUrl} from '../replies/order';
import {unscheduled} from '../world/cart';
import {productOf, vendorOf, type Product, type Vendor} from '../world/catalogue';
import {fareOf} from '../world/catalogue/fare';
import {amount, cents, rateOf} from '../world/money';
import {placeOrder} from '../world/orders';
import {openPayment, paymentById} from '../world/payments';
import {promoById, promoRecord, promosFor, type Promo} from '../world/promos';
import type {Bill, Schedule} from '../world/records';

const CASH = 1;

const id = z.number().int();
const vehicle = {vendor_id: id, product_id: id, amount: numeric};

const task = z.strictObject({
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
    body: z.strictObject(vehicle),
    answer(call) {
      const vendor = vendorOf(call.world, call.body.vendor_id);
      return done(
        vendor
          ? promosFor(vendor)
              .filter(promo => discount(call, promo, call.body.amount) > 0)
              .map(promo => promoRecord(promo, call.now))
          : [],
      );
    },
  }),

  route({
    method: 'POST',
    path: '/pickup-delivery/promo-code/verify',
    headers: 'device',
    body: z.strictObject({...vehicle, coupon_id: id}),
    answer(call) {
      const promo = promoById(call.body.coupon_id);
      const off = promo ? discount(call, promo, call.body.amount) : 0;
      return promo && off
        ? done(
            {...promoRecord(promo, call.now), new_amount: amount(off)},
            `${promo.title}: your code is applied.`,
          )
        : refused('This promo code does not fit here.');
    },
  }),

  route({
    method: 'POST',
    path: '/pickup-delivery/create-order',
    headers: 'base',
    signedIn: true,
    body: z.strictObject({
      task_type: z.enum(['now', 'schedule', '']),
      schedule_time: z.string(),
      recipient_phone: z.string(),
      recipient_email: z.string(),
      task_description: z.string(),
      amount: numeric,
      payment_method: z.literal(1).optional(),
      payment_option_id: id.optional(),
      vendor_id: id,
      product_id: id,
      currency_id: numeric,
      tasks: z.array(task).min(2).max(6),
      images_array: z.array(z.unknown()).optional(),
      user_product_order_form: z
        .array(z.strictObject({question: z.string(), answer: z.string()}).nullable())
        .optional(),
      coupon_id: id.optional(),
      order_time_zone: z.string().min(1),
      transaction_id: z.string().optional(),
    }),
    answer(call) {
      const {world, tenant, user, body, now} = call;
      const rate = rateOf(call.headers);
      const tasks = body.tasks.map(each => ({...each, pre_address: each.pre_address ?? ''}));
      const {product, vendor} = vehicleOf(call, body);
      const fare = cents(fareOf(product, tasks), rate);
      if (cents(body.amount) !== fare) {
        throw new Complaint(`amount says ${body.amount}, but the ride costs ${fare / 100}`);
      }
      if (String(body.currency_id) !== call.headers.get('currency')) {
        throw new Complaint('currency_id is not the currency of the request');
      }
      const optionId = body.payment_option_id ?? body.payment_method ?? CASH;
      if (optionId !== CASH && !body.transaction_id) {
        throw new Complaint('this payment method needs a payment before the ride');
      }
      if (body.transaction_id && paymentById(world, body.transaction_id)) {
        return refused('This payment was used already.');
      }

      const promo = promoById(body.coupon_id ?? 0);
      const order = placeOrder(world, {
        tenantCode: tenant.code,
        userId: user!.id,
        placedAt: now,
        mode: 'delivery',
        rate,
        bill: rideBill(vendor, product, fare, promo ? discount(call, promo, body.amount) : 0),
        tip: 0,
        address: undefined,
        paymentOptionId: optionId,
        schedule: scheduleOf(body, now),
        isGift: false,
        ride: {
          tasks,
          note: body.task_description,
          answers: JSON.stringify((body.user_product_order_form ?? []).filter(Boolean)),
        },
      });
      if (body.transaction_id) {
        const fields = {
          tenantCode: tenant.code,
          userId: user!.id,
          optionId,
          amount: order.bill.payable,
          rate,
        };
        const payment = openPayment(world, {...fields, purpose: 'cart'}, body.transaction_id);
        Object.assign(payment, {state: 'paid', usedFor: order.id});
        order.transactions.push(payment.id);
      }
      const data = {id: order.id, order_number: order.number, dispatch_traking_url: trackingUrl(order)};
      return {status: 200, message: 'Your ride is booked.', data};
    },
  }),
];

function vehicleOf({world}: Call, ids: {product_id: number; vendor_id: number}) {
  const product = productOf(world, ids.product_id);
  const vendor = vendorOf(world, ids.vendor_id);
  if (!product || !vendor || product.vendorId !== vendor.id)
    throw new Complaint('this vendor has no such vehicle');
  return {product, vendor};
}

/** A ride is an order of one article, so that lists, details and the shop's desk need to know nothing new. */
function rideBill(vendor: Vendor, product: Product, fare: number, discount: number): Bill {
  const variant = product.variant[0]!;
  const line = {
    id: 0,
    vendorId: vendor.id,
    productId: product.id,
    variantId: variant.id,
    extras: [],
    quantity: 1,
    at: null,
  };
  const item = {line, vendor, product, variant, extras: [], unit: fare, total: fare};
  const payable = fare - discount;
  const group = {
    vendor,
    items: [item],
    promo: undefined,
    discount,
    deliveryFee: 0,
    payable,
    open: true,
    inReach: true,
  };
  return {
    groups: [group],
    subTotal: payable,
    tax: 0,
    serviceFee: 0,
    membership: 0,
    loyalty: 0,
    wallet: 0,
    payable,
  };
}

function scheduleOf(body: {task_type: string; schedule_time: string}, now: number): Schedule {
  const time = body.task_type === 'now' ? NaN : Date.parse(body.schedule_time);
  if (!(time > now)) return unscheduled;
  return {...unscheduled, schedule_type: 'schedule', scheduled_date_time: new Date(time).toISOString()};
}

const discount = ({headers}: Call, promo: Promo, fare: number) =>
  promo.takes(cents(fare), 0, rateOf(headers));
