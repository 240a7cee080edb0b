import {z} from 'zod';
import {done, refused, route, type Call, type Envelope} from '../engine/route';
import {cartOf} from '../world/cart';
import {vendorOf} from '../world/catalogue';
import {promoById, promoRecord, promosFor, type Promo} from '../world/promos';

const id = z.number().int();
const ref = {vendor_id: id, cart_id: id};

export const promoRoutes = [
  route({
    method: 'POST',
    path: '/promo-code/list',
    headers: 'device',
    body: z.strictObject(ref),
    answer: call => list(call, call.body.vendor_id),
  }),

  route({
    method: 'POST',
    path: '/promo-code/vendor_promo_code',
    headers: 'device',
    body: z.strictObject({vendor_id: id}),
    answer: call => list(call, call.body.vendor_id),
  }),

  route({
    method: 'POST',
    path: '/promo-code/verify',
    headers: 'device',
    body: z.strictObject({...ref, coupon_id: id}),
    answer: call => apply(call, call.body.vendor_id, promoById(call.body.coupon_id)),
  }),

  route({
    method: 'POST',
    path: '/promo-code/validate_promo_code',
    headers: 'device',
    body: z.strictObject({...ref, promocode: z.string()}),
    answer(call) {
      const typed = call.body.promocode.trim().toUpperCase();
      const vendor = vendorOf(call.world, call.body.vendor_id);
      return apply(
        call,
        call.body.vendor_id,
        vendor && promosFor(vendor).find(promo => promo.name === typed),
      );
    },
  }),

  route({
    method: 'POST',
    path: '/promo-code/remove',
    headers: 'device',
    body: z.strictObject({...ref, coupon_id: id}),
    answer(call) {
      delete cartOf(call)?.promos[call.body.vendor_id];
      return done(undefined, 'The promo code is removed.');
    },
  }),
];

function list({world, now}: Call, vendorId: number): Envelope {
  const vendor = vendorOf(world, vendorId);
  return done(vendor ? promosFor(vendor).map(promo => promoRecord(promo, now)) : []);
}

function apply(call: Call, vendorId: number, promo: Promo | undefined): Envelope {
  const cart = cartOf(call);
  if (!promo || !cart?.lines.some(line => line.vendorId === vendorId))
    return refused('This promo code does not fit here.');
  cart.promos[vendorId] = promo.id;
  return done(promoRecord(promo, call.now), `${promo.title}: your code is applied.`);
}
