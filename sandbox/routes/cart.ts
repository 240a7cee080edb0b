import {z} from 'zod';
import {mode, numeric} from '../engine/check';
import {InvalidRequestError} from '../engine/invalidRequest';
import {success, failure, route, type RequestContext} from '../engine/route';
import {cartResponse, cartSummary} from '../responses/cart';
import {findCart, resolveLine, emptyCart, getOrCreateCart} from '../db/cart';
import {findVendor, variantOptions} from '../db/catalogue';
import {
  validateSingleVendor,
  parseAddons,
  validateAddons,
  validateStock,
  countQuantity,
  requireVariant,
} from '../db/cartValidation';
import {restoreUnpaidOrder} from '../db/checkout';
import {amount, cents, exchangeRate} from '../db/money';
import {dineInTables} from '../db/tables';
import type {Cart, CartLine} from '../db/types';

const lineRef = {cart_id: numeric, cart_product_id: numeric, type: mode.optional()};
const productRef = z.strictObject({cart_id: numeric, product_id: numeric});
const isoDateTime = z.iso.datetime({precision: 3}).nullable();

export const cartRoutes = [
  route({
    method: 'POST',
    path: '/cart/add',
    headers: 'device',
    body: z.strictObject({
      sku: z.string(),
      quantity: z.number().int().min(1),
      product_variant_id: numeric,
      type: mode,
      addon_ids: z.array(numeric).optional(),
      addon_options: z.array(numeric).optional(),
    }),
    handler(context) {
      const {db, body} = context;
      const {product, variant} = requireVariant(context, body.sku, body.product_variant_id);
      const addons = parseAddons(context, product, body.addon_ids ?? [], body.addon_options ?? []);
      const cart = getOrCreateCart(context);
      const error =
        validateSingleVendor(context, cart, product) ??
        validateAddons(product, addons) ??
        validateStock(cart, product, variant, body.quantity);
      if (error) return error;

      const isSameLine = (line: CartLine) =>
        line.variantId === variant.id && String(line.addons) === String(addons);
      let line = cart.lines.find(isSameLine);
      if (line) line.quantity += body.quantity;
      else {
        line = {
          id: db.sales.nextId++,
          vendorId: product.vendorId,
          productId: product.id,
          variantId: variant.id,
          addons,
          quantity: body.quantity,
          scheduledAt: null,
        };
        cart.lines.push(line);
      }
      cart.mode = body.type;
      return success({
        id: cart.id,
        cart_product_id: line.id,
        product_total_qty_in_cart: countQuantity(cart, other => other.productId === product.id),
        ...cartSummary(context, cart),
      });
    },
  }),

  route({
    method: 'GET',
    path: '/cart/list',
    headers: 'device',
    // After a cancelled payment the app forwards the payment page's query, which identifies the unpaid order.
    query: z.strictObject({
      type: mode.optional(),
      status: z.string().optional(),
      order: z.string().optional(),
    }),
    handler(context) {
      const {type, status, order} = context.query;
      if (status === '0' && order && context.user)
        restoreUnpaidOrder({...context, user: context.user, rate: exchangeRate(context.headers)}, order);
      const cart = findCart(context);
      if (!cart?.lines.length) return success();
      if (type) cart.mode = type;
      return success(cartResponse(context, cart));
    },
  }),

  route({
    method: 'POST',
    path: '/cart/updateQuantity',
    headers: 'device',
    body: z.strictObject({...lineRef, quantity: z.number().int().min(1)}),
    handler(context) {
      const found = findLine(context, context.body);
      if (!found) return lineNotFound;
      const {cart, line} = found;
      const {product, variant} = resolveLine(context.db, line);
      const error = validateStock(cart, product, variant, context.body.quantity - line.quantity);
      if (error) return error;
      line.quantity = context.body.quantity;
      return success(cartResponse(context, cart));
    },
  }),

  route({
    method: 'POST',
    path: '/cart/remove',
    headers: 'device',
    body: z.strictObject(lineRef),
    handler(context) {
      const found = findLine(context, context.body);
      if (!found) return lineNotFound;
      const {cart, line} = found;
      cart.lines = cart.lines.filter(other => other !== line);
      if (!cart.lines.length) emptyCart(cart);
      return success({...cartResponse(context, cart), cart_product_id: line.id}, 'Removed from your cart.');
    },
  }),

  route({
    method: 'GET',
    path: '/cart/empty',
    headers: 'device',
    handler(context) {
      const cart = findCart(context);
      if (cart) emptyCart(cart);
      return success(undefined, 'Your cart is empty.');
    },
  }),

  route({
    method: 'POST',
    path: '/cart/product/lastAdded',
    headers: 'device',
    body: productRef,
    handler(context) {
      const line = findCart(context)?.lines.findLast(each => each.productId === context.body.product_id);
      return success(line && {id: line.id, cart_id: context.body.cart_id, quantity: line.quantity});
    },
  }),

  route({
    method: 'POST',
    path: '/cart/product/variant/different-addons',
    headers: 'device',
    body: productRef,
    handler(context) {
      const cart = findCart(context);
      const lines = cart?.lines.filter(line => line.productId === context.body.product_id) ?? [];
      const rate = exchangeRate(context.headers);
      return success(
        lines.map(line => {
          const {product, variant, addons} = resolveLine(context.db, line);
          const sets = [...new Set(addons.map(addon => addon.set))];
          return {
            id: line.id,
            cart_id: cart!.id,
            quantity: line.quantity,
            product: {id: product.id, title: product.title, translation_title: product.title},
            pvariant: {
              id: variant.id,
              price: amount(cents(variant.price, rate)),
              options: variantOptions(product, variant),
            },
            addon_set: sets.map(set => ({
              addon_set_translation_title: set.title,
              options: addons
                .filter(addon => addon.set === set)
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
    // `schedule_dt` is in the user's local time.
    body: z.strictObject({
      task_type: z.literal('later'),
      schedule_dt: z.string().regex(/^\d{4}-\d\d-\d\d \d\d:\d\d$/),
      cart_product_id: numeric,
    }),
    handler(context) {
      const line = findCart(context)?.lines.find(each => each.id === context.body.cart_product_id);
      if (!line) return lineNotFound;
      line.scheduledAt = context.body.schedule_dt;
      return success();
    },
  }),

  route({
    method: 'POST',
    path: '/cart/schedule/update',
    headers: 'base',
    body: z.union([
      z.strictObject({
        task_type: z.enum(['now', 'schedule']),
        schedule_dt: isoDateTime,
        comment_for_vendor: z.string().optional(),
      }),
      z.strictObject({
        comment_for_pickup_driver: z.string().nullable(),
        comment_for_dropoff_driver: z.string().nullable(),
        comment_for_vendor: z.string().nullable(),
        schedule_pickup: isoDateTime,
        schedule_dropoff: isoDateTime,
      }),
    ]),
    handler(context) {
      const cart = findCart(context);
      // This request has no device header, so a guest's cart cannot be found. The app sends it for guests
      // anyway.
      if (!cart) return success();
      if ('task_type' in context.body) {
        const {task_type: type, schedule_dt: time, ...comment} = context.body;
        if (time && Date.parse(time) < context.now)
          return failure('Please choose a time that is still to come.');
        Object.assign(cart.schedule, comment, {
          schedule_type: type,
          scheduled_date_time: type === 'schedule' ? time : null,
        });
      } else {
        const {schedule_pickup: pickup, schedule_dropoff: dropoff} = context.body;
        if (pickup && dropoff && dropoff <= pickup)
          return failure('The drop-off has to be after the pick-up.');
        Object.assign(cart.schedule, context.body);
      }
      return success();
    },
  }),

  route({
    method: 'POST',
    path: '/add/vendorTable/cart',
    headers: 'code',
    body: z.strictObject({vendor_id: numeric, table: numeric}),
    handler(context) {
      const vendor = findVendor(context.db, context.body.vendor_id);
      const table = vendor && dineInTables(vendor).find(each => each.id === context.body.table);
      if (!table) throw new InvalidRequestError('this vendor has no such table');
      const cart = findCart(context);
      if (cart) cart.tables[vendor.id] = table.id;
      return success();
    },
  }),

  route({
    method: 'POST',
    path: '/checkIsolateSingleVendor',
    headers: 'device',
    // Without an id, every vendor in the cart counts as another one.
    body: z.strictObject({vendor_id: numeric.optional()}),
    handler(context) {
      const others = (findCart(context)?.lines ?? [])
        .map(line => findVendor(context.db, line.vendorId)!)
        .filter(vendor => vendor.id !== context.body.vendor_id);
      const singleVendorOnly = [findVendor(context.db, context.body.vendor_id ?? 0), ...others].some(
        vendor => vendor?.singleVendorOnly,
      );
      return {
        ...success(),
        isSingleVendorEnabled: singleVendorOnly ? 1 : 0,
        otherVendorExists: others.length ? 1 : 0,
      };
    },
  }),
];

const lineNotFound = failure('This is no longer in your cart.');

function findLine(
  context: RequestContext,
  ref: {cart_id: number; cart_product_id: number},
): {cart: Cart; line: CartLine} | undefined {
  const cart = findCart(context);
  const line = cart?.lines.find(each => each.id === ref.cart_product_id);
  return cart && line && cart.id === ref.cart_id ? {cart, line} : undefined;
}
