import {z} from 'zod';
import {numeric} from '../engine/check';
import {Complaint} from '../engine/complaint';
import {done, refused, route, type Call} from '../engine/route';
import {trackingUrl} from '../replies/order';
import {unscheduled} from '../world/cart';
import {productOf, vendorOf} from '../world/catalogue';
import {fareOf} from '../world/catalogue/fare';
import {amount, cents, rateOf} from '../world/money';
import {placeOrder} from '../world/orders';
import {openPayment, paymentById} from '../world/payments';
import {promoById, promoRecord, promosFor, type Promo} from '../world/promos';
import type {Bill} from '../world/records';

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
      const product = productOf(world, body.product_id);
      const vendor = vendorOf(world, body.vendor_id);
      if (!product || !vendor || product.vendorId !== vendor.id)
        throw new Complaint('this vendor has no such vehicle');
      if (String(body.currency_id) !== call.headers.get('currency'))
        throw new Complaint('currency_id is not the currency of the request');
      const rate = rateOf(call.headers);
      const tasks = body.tasks.map(each => ({...each, pre_address: each.pre_address ?? ''}));
      const fare = cents(fareOf(product, tasks), rate);
      if (cents(body.amount) !== fare)
        throw new Complaint(`amount says ${body.amount}, but the ride costs ${fare / 100}`);

      const optionId = body.payment_option_id ?? body.payment_method ?? 1;
      if (optionId === 10 && !body.transaction_id)
        throw new Complaint('this payment method needs a payment before the ride');
      if (body.transaction_id && paymentById(world, body.transaction_id))
        return refused('This payment was used already.');

      const promo = promoById(body.coupon_id ?? 0);
      const off = promo ? discount(call, promo, body.amount) : 0;
      const item = {
        line: {
          id: 0,
          vendorId: vendor.id,
          productId: product.id,
          variantId: product.variant[0]!.id,
          extras: [],
          quantity: 1,
          at: null,
        },
        vendor,
        product,
        variant: product.variant[0]!,
        extras: [],
        unit: fare,
        total: fare,
      };
      const payable = fare - off;
      const bill: Bill = {
        groups: [
          {vendor, items: [item], promo, discount: off, deliveryFee: 0, payable, open: true, inReach: true},
        ],
        subTotal: payable,
        tax: 0,
        serviceFee: 0,
        membership: 0,
        loyalty: 0,
        wallet: 0,
        payable,
      };
      const time = body.task_type === 'now' ? NaN : Date.parse(body.schedule_time);
      const schedule =
        time > now
          ? {
              ...unscheduled,
              schedule_type: 'schedule' as const,
              scheduled_date_time: new Date(time).toISOString(),
            }
          : unscheduled;
      const order = placeOrder(world, {
        tenantCode: tenant.code,
        userId: user!.id,
        placedAt: now,
        mode: 'delivery',
        rate,
        bill,
        tip: 0,
        address: undefined,
        paymentOptionId: optionId,
        schedule,
        isGift: false,
        ride: {
          tasks,
          note: body.task_description,
          answers: JSON.stringify((body.user_product_order_form ?? []).filter(Boolean)),
        },
      });
      if (body.transaction_id) {
        // The checkout sheet takes the whole fare; it does not know of promo codes.
        const payment = openPayment(
          world,
          {tenantCode: tenant.code, userId: user!.id, optionId, purpose: 'cart', amount: payable, rate},
          body.transaction_id,
        );
        Object.assign(payment, {state: 'paid', usedFor: order.id});
        order.transactions.push(payment.id);
      }
      return {
        status: 200,
        message: 'Your ride is booked.',
        data: {id: order.id, order_number: order.number, dispatch_traking_url: trackingUrl(order)},
      };
    },
  }),
];

const discount = ({headers}: Call, promo: Promo, fare: number) =>
  promo.takes(cents(fare), 0, rateOf(headers));
