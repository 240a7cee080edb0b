import {z} from 'zod';
import {mode} from '../engine/check';
import {Complaint} from '../engine/complaint';
import {done, refused, route, type Call} from '../engine/route';
import {cartReply, cartSummary} from '../replies/cart';
import {cartOf, chosen, emptyCart, openCart} from '../world/cart';
import {vendorOf, variantChoice} from '../world/catalogue';
import {conflict, extrasOf, lackOfExtras, lackOfStock, quantityOf, sold} from '../world/cartChecks';
import {giveBack} from '../world/checkout';
import {amount, cents, rateOf} from '../world/money';
import {tablesOf} from '../world/tables';
import type {Cart, CartLine} from '../world/records';

const id = z.number().int();
const lineRef = {cart_id: id, cart_product_id: id, type: mode.optional()};
const productRef = z.strictObject({cart_id: id, product_id: id});
const when = z.iso.datetime({precision: 3}).nullable();

export const cartRoutes = [
  route({
    method: 'POST',
    path: '/cart/add',
    headers: 'device',
    body: z.strictObject({
      sku: z.string(),
      quantity: z.number().int().min(1),
      product_variant_id: id,
      type: mode,
      addon_ids: z.array(id).optional(),
      addon_options: z.array(id).optional(),
    }),
    answer(call) {
      const {world, body} = call;
      const {product, variant} = sold(call, body.sku, body.product_variant_id);
      const extras = extrasOf(call, product, body.addon_ids ?? [], body.addon_options ?? []);
      const cart = openCart(call);
      const lack =
        conflict(call, cart, product) ??
        lackOfExtras(product, extras) ??
        lackOfStock(cart, product, variant, body.quantity);
      if (lack) return lack;

      const same = (line: CartLine) =>
        line.variantId === variant.id && String(line.extras) === String(extras);
      let line = cart.lines.find(same);
      if (line) line.quantity += body.quantity;
      else {
        line = {
          id: world.books.nextId++,
          vendorId: product.vendorId,
          productId: product.id,
          variantId: variant.id,
          extras,
          quantity: body.quantity,
          at: null,
        };
        cart.lines.push(line);
      }
      cart.mode = body.type;
      return done({
        id: cart.id,
        cart_product_id: line.id,
        product_total_qty_in_cart: quantityOf(cart, other => other.productId === product.id),
        ...cartSummary(call, cart),
      });
    },
  }),

  route({
    method: 'GET',
    path: '/cart/list',
    headers: 'device',
    // A payment page that was left hands over its own query: the order that nobody paid.
    query: z.strictObject({
      type: mode.optional(),
      status: z.string().optional(),
      order: z.string().optional(),
    }),
    answer(call) {
      const {type, status, order} = call.query;
      if (status === '0' && order && call.user)
        giveBack({...call, user: call.user, rate: rateOf(call.headers)}, order);
      const cart = cartOf(call);
      if (!cart?.lines.length) return done();
      if (type) cart.mode = type;
      return done(cartReply(call, cart));
    },
  }),

  route({
    method: 'POST',
    path: '/cart/updateQuantity',
    headers: 'device',
    body: z.strictObject({...lineRef, quantity: z.number().int().min(1)}),
    answer(call) {
      const found = lineOf(call, call.body);
      if (!found) return gone;
      const {cart, line} = found;
      const {product, variant} = chosen(call.world, line);
      const lack = lackOfStock(cart, product, variant, call.body.quantity - line.quantity);
      if (lack) return lack;
      line.quantity = call.body.quantity;
      return done(cartReply(call, cart));
    },
  }),

  route({
    method: 'POST',
    path: '/cart/remove',
    headers: 'device',
    body: z.strictObject(lineRef),
    answer(call) {
      const found = lineOf(call, call.body);
      if (!found) return gone;
      const {cart, line} = found;
      cart.lines = cart.lines.filter(other => other !== line);
      if (!cart.lines.length) emptyCart(cart);
      return done({...cartReply(call, cart), cart_product_id: line.id}, 'Removed from your cart.');
    },
  }),

  route({
    method: 'GET',
    path: '/cart/empty',
    headers: 'device',
    answer(call) {
      const cart = cartOf(call);
      if (cart) emptyCart(cart);
      return done(undefined, 'Your cart is empty.');
    },
  }),

  route({
    method: 'POST',
    path: '/cart/product/lastAdded',
    headers: 'device',
    body: productRef,
    answer(call) {
      const line = cartOf(call)?.lines.findLast(each => each.productId === call.body.product_id);
      return done(line && {id: line.id, cart_id: call.body.cart_id, quantity: line.quantity});
    },
  }),

  route({
    method: 'POST',
    path: '/cart/product/variant/different-addons',
    headers: 'device',
    body: productRef,
    answer(call) {
      const cart = cartOf(call);
      const lines = cart?.lines.filter(line => line.productId === call.body.product_id) ?? [];
      const rate = rateOf(call.headers);
      return done(
        lines.map(line => {
          const {product, variant, extras} = chosen(call.world, line);
          const sets = [...new Set(extras.map(extra => extra.set))];
          return {
            id: line.id,
            cart_id: cart!.id,
            quantity: line.quantity,
            product: {id: product.id, title: product.title, translation_title: product.title},
            pvariant: {
              id: variant.id,
              price: amount(cents(variant.price, rate)),
              options: variantChoice(product, variant),
            },
            addon_set: sets.map(set => ({
              addon_set_translation_title: set.title,
              options: extras
                .filter(extra => extra.set === set)
                .map(({option}) => ({option_translation_title: option.title})),
            })),
          };
        }),
      );
    },
  }),

  route({
    method: 'POST',
    path: '/cart/product-schedule/update',
    headers: 'device',
    // Day and time on the customer's own clock.
    body: z.strictObject({
      task_type: z.literal('later'),
      schedule_dt: z.string().regex(/^\d{4}-\d\d-\d\d \d\d:\d\d$/),
      cart_product_id: id,
    }),
    answer(call) {
      const line = cartOf(call)?.lines.find(each => each.id === call.body.cart_product_id);
      if (!line) return gone;
      line.at = call.body.schedule_dt;
      return done();
    },
  }),

  route({
    method: 'POST',
    path: '/cart/schedule/update',
    headers: 'base',
    body: z.union([
      z.strictObject({
        task_type: z.enum(['now', 'schedule']),
        schedule_dt: when,
        comment_for_vendor: z.string().optional(),
      }),
      z.strictObject({
        comment_for_pickup_driver: z.string(),
        comment_for_dropoff_driver: z.string(),
        comment_for_vendor: z.string(),
        schedule_pickup: when,
        schedule_dropoff: when,
      }),
    ]),
    answer(call) {
      const cart = cartOf(call);
      // The call does not name the device, so a guest's cart cannot be found; the app asks all the same.
      if (!cart) return done();
      if ('task_type' in call.body) {
        const {task_type: type, schedule_dt: time, ...comment} = call.body;
        if (time && Date.parse(time) < call.now)
          return refused('Please choose a time that is still to come.');
        Object.assign(cart.schedule, comment, {
          schedule_type: type,
          scheduled_date_time: type === 'schedule' ? time : null,
        });
      } else Object.assign(cart.schedule, call.body);
      return done();
    },
  }),

  route({
    method: 'POST',
    path: '/add/vendorTable/cart',
    headers: 'code',
    body: z.strictObject({vendor_id: id, table: id}),
    answer(call) {
      const vendor = vendorOf(call.world, call.body.vendor_id);
      const table = vendor && tablesOf(vendor).find(each => each.id === call.body.table);
      if (!table) throw new Complaint('this vendor has no such table');
      const cart = cartOf(call);
      if (cart) cart.tables[vendor.id] = table.id;
      return done();
    },
  }),

  route({
    method: 'POST',
    path: '/checkIsolateSingleVendor',
    headers: 'device',
    body: z.strictObject({vendor_id: id}),
    answer(call) {
      const others = (cartOf(call)?.lines ?? [])
        .map(line => vendorOf(call.world, line.vendorId)!)
        .filter(vendor => vendor.id !== call.body.vendor_id);
      const alone = [vendorOf(call.world, call.body.vendor_id), ...others].some(vendor => vendor?.sellsAlone);
      return {...done(), isSingleVendorEnabled: alone ? 1 : 0, otherVendorExists: others.length ? 1 : 0};
    },
  }),
];

const gone = refused('This is no longer in your cart.');

function lineOf(
  call: Call,
  ref: {cart_id: number; cart_product_id: number},
): {cart: Cart; line: CartLine} | undefined {
  const cart = cartOf(call);
  const line = cart?.lines.find(each => each.id === ref.cart_product_id);
  return cart && line && cart.id === ref.cart_id ? {cart, line} : undefined;
}
