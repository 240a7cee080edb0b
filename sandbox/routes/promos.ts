/*
 * Lists a vendor's promos and puts one on the caller's cart or takes it off. Both list routes go
 * through listPromos, and both apply routes through applyPromo, where they differ only in the test
 * that picks the promo: by id, or by the typed name. The chosen promo is stored as an id in the
 * cart's `promos` under the vendor's id, so a cart holds at most one promo per vendor and a second
 * one replaces the first.
 */
import {z} from 'zod';
import {numeric} from '../engine/check';
import {success, failure, route, type RequestContext, type Envelope} from '../engine/route';
import {findCart} from '../db/cart';
import {findVendor} from '../db/catalogue';
import {promoResponse, promosFor, type Promo} from '../db/promos';

const cartFields = {vendor_id: numeric, cart_id: numeric};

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
    body: z.strictObject({...cartFields, coupon_id: numeric}),
    handler: context => applyPromo(context, promo => promo.id === context.body.coupon_id),
  }),

  route({
    method: 'POST',
    path: '/promo-code/validate_promo_code',
    headers: 'device',
    body: z.strictObject({...cartFields, promocode: z.string()}),
    handler(context) {
      // Typed codes are trimmed and upper-cased, so " save10 " is looked up as "SAVE10". A promo's
      // name must be in upper case to be found this way.
      const code = context.body.promocode.trim().toUpperCase();
      return applyPromo(context, promo => promo.name === code);
    },
  }),

  route({
    method: 'POST',
    path: '/promo-code/remove',
    headers: 'device',
    body: z.strictObject({...cartFields, coupon_id: numeric}),
    handler(context) {
      // Deleting a missing key does nothing, so removing a code twice, or without a cart, still
      // succeeds.
      delete findCart(context)?.promos[context.body.vendor_id];
      return success(undefined, 'The promo code is removed.');
    },
  }),
];

function listPromos({db, now}: RequestContext, vendorId: number): Envelope {
  const vendor = findVendor(db, vendorId);
  return success(vendor ? promosFor(vendor).map(promo => promoResponse(promo, now)) : []);
}

/** Applies the promo that matches, if the vendor accepts it and has products in this cart. */
function applyPromo(
  context: RequestContext<{vendor_id: number; cart_id: number}>,
  matches: (promo: Promo) => boolean,
): Envelope {
  const {vendor_id: vendorId, cart_id: cartId} = context.body;
  const cart = findCart(context);
  const vendor = findVendor(context.db, vendorId);
  const promo = vendor && promosFor(vendor).find(matches);
  // A missing cart gives undefined here, which never equals the numeric `cart_id`, so `cart` is
  // certain to exist below.
  if (!promo || cart?.id !== cartId || !cart.lines.some(line => line.vendorId === vendorId))
    return failure('This promo code does not fit here.');
  cart.promos[vendorId] = promo.id;
  return success(promoResponse(promo, context.now), `${promo.title}: your code is applied.`);
}
