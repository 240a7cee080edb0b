import {z} from 'zod';
import {numeric} from '../engine/check';
import {success, failure, route, type RequestContext, type Envelope} from '../engine/route';
import {findCart} from '../db/cart';
import {findVendor} from '../db/catalogue';
import {promoById, promoResponse, promosFor, type Promo} from '../db/promos';

/** An id comes back as it was sent, and untidy responses send ids as text. */
const id = numeric;
const cartFields = {vendor_id: id, cart_id: id};

export const promoRoutes = [
  route({
    method: 'POST',
    path: '/promo-code/list',
    headers: 'device',
    body: z.strictObject(cartFields),
    handler: context => listPromos(context, context.body.vendor_id),
  }),

  route({
    method: 'POST',
    path: '/promo-code/vendor_promo_code',
    headers: 'device',
    body: z.strictObject({vendor_id: numeric}),
    handler: context => listPromos(context, context.body.vendor_id),
  }),

  route({
    method: 'POST',
    path: '/promo-code/verify',
    headers: 'device',
    body: z.strictObject({...cartFields, coupon_id: id}),
    handler: context => applyPromo(context, context.body.vendor_id, promoById(context.body.coupon_id)),
  }),

  route({
    method: 'POST',
    path: '/promo-code/validate_promo_code',
    headers: 'device',
    body: z.strictObject({...cartFields, promocode: z.string()}),
    handler(context) {
      const code = context.body.promocode.trim().toUpperCase();
      const vendor = findVendor(context.db, context.body.vendor_id);
      return applyPromo(
        context,
        context.body.vendor_id,
        vendor && promosFor(vendor).find(promo => promo.name === code),
      );
    },
  }),

  route({
    method: 'POST',
    path: '/promo-code/remove',
    headers: 'device',
    body: z.strictObject({...cartFields, coupon_id: id}),
    handler(context) {
      delete findCart(context)?.promos[context.body.vendor_id];
      return success(undefined, 'The promo code is removed.');
    },
  }),
];

function listPromos({db, now}: RequestContext, vendorId: number): Envelope {
  const vendor = findVendor(db, vendorId);
  return success(vendor ? promosFor(vendor).map(promo => promoResponse(promo, now)) : []);
}

function applyPromo(context: RequestContext, vendorId: number, promo: Promo | undefined): Envelope {
  const cart = findCart(context);
  if (!promo || !cart?.lines.some(line => line.vendorId === vendorId))
    return failure('This promo code does not fit here.');
  cart.promos[vendorId] = promo.id;
  return success(promoResponse(promo, context.now), `${promo.title}: your code is applied.`);
}
