import {z} from 'zod';
import {numeric} from '../engine/check';
import {page, pageOf} from '../engine/page';
import {done, refused, route, type Call} from '../engine/route';
import {orderRow, statusReply} from '../replies/order';
import {productRow} from '../replies/product';
import {variantChoice} from '../world/catalogue';
import {payBack} from '../world/checkout';
import {amount, rateOf} from '../world/money';
import {orderBy, ordersAt} from '../world/orderBook';
import {isOver, moveOn, PLACED, statusOf, WAY} from '../world/orders';
import {ownedBy} from '../world/owners';
import type {OrderPart} from '../world/records';

/** Empty until a shop is chosen. */
const chosenShop = z.union([numeric, z.literal('')]);

/** The card in a shop's list and the one in the prompt name the same answers differently. */
const ACCEPTS = [2, 7];
const REJECTS = [3, 8];

export const storeRoutes = [
  route({
    method: 'GET',
    path: '/my_pending_orders',
    headers: 'base',
    signedIn: true,
    query: z.strictObject(page),
    answer(call) {
      const waiting = ordersAt(
        call.world,
        call.tenant,
        shopsOf(call).map(shop => shop.id),
      ).filter(({part}) => statusOf(part, call.now) === PLACED);
      return done({
        order_list: {data: pageOf(waiting, call.query).map(({order, part}) => orderRow(call, order, part))},
      });
    },
  }),

  route({
    method: 'GET',
    path: '/mystore',
    headers: 'base',
    signedIn: true,
    query: z.strictObject({...page, selected_vendor_id: chosenShop}),
    answer(call) {
      const shop = chosen(call, call.query.selected_vendor_id);
      const orders = shop ? ordersAt(call.world, call.tenant, [shop.id]) : [];
      return done({
        order_list: {data: pageOf(orders, call.query).map(({order, part}) => orderRow(call, order, part))},
        vendor_list: shopList(call, shop?.id),
      });
    },
  }),

  route({
    method: 'GET',
    path: '/mystore/product/list',
    headers: 'base',
    signedIn: true,
    query: z.strictObject({...page, selected_category_id: chosenShop, selected_vendor_id: chosenShop}),
    answer(call) {
      const shop = chosen(call, call.query.selected_vendor_id);
      const heading =
        shop?.menu.find(category => category.id === call.query.selected_category_id) ?? shop?.menu[0];
      const products = call.world.catalogue.products.filter(
        product => product.menuCategoryId === heading?.id,
      );
      return done({
        vendor_list: shopList(call, shop?.id),
        category_list:
          shop?.menu.map(category => ({
            id: category.id,
            title: category.name,
            is_selected: category === heading ? 1 : 0,
          })) ?? [],
        products: {data: pageOf(products, call.query).map(product => productRow(call, product))},
      });
    },
  }),

  route({
    method: 'POST',
    path: '/update/order/status',
    headers: 'base',
    signedIn: true,
    body: z.strictObject({
      order_id: numeric,
      vendor_id: numeric,
      order_status_option_id: numeric,
      reject_reason: z.string().optional(),
    }),
    answer(call) {
      const {
        order_id: orderId,
        vendor_id: shopId,
        order_status_option_id: wish,
        reject_reason: reason = '',
      } = call.body;
      const order = orderBy(call.world, call.tenant, each => each.id === orderId);
      const part = order?.parts.find(each => each.group.vendor.id === shopId);
      if (!order || !part || !shopsOf(call).some(shop => shop.id === shopId))
        return refused('This order came to another shop.');
      if (isOver(part, call.now)) return refused('This order is over.');
      const current = statusOf(part, call.now);
      if (REJECTS.includes(wish)) {
        part.rejected = {at: call.now, reason};
        payBack(call, order, part);
      } else if ((current === PLACED && ACCEPTS.includes(wish)) || wish === WAY[WAY.indexOf(current) + 1])
        moveOn(part, call.now);
      else return refused('This order has moved on. Please refresh the list.');
      return {status: 'success', message: 'The order is updated.', order_status: statusReply(call, part)};
    },
  }),

  route({
    method: 'POST',
    path: '/store/revenue',
    headers: 'base',
    signedIn: true,
    body: z.strictObject({type: z.enum(['weekly', 'monthly', 'yearly', '']), vendor_id: chosenShop}),
    answer(call) {
      const shop = chosen(call, call.body.vendor_id);
      const orders = shop ? ordersAt(call.world, call.tenant, [shop.id]) : [];
      const spans = spansOf(call.body.type || 'weekly', call.now);
      const inside = spans.map(({from, to}) =>
        orders.filter(({order, part}) => order.placedAt >= from && order.placedAt < to && !part.rejected),
      );
      return done({
        dates: spans.map(span => span.label),
        revenue: inside.map(some =>
          amount(
            some.reduce(
              (sum, {order, part}) => sum + (part.group.payable * rateOf(call.headers)) / order.rate,
              0,
            ),
          ),
        ),
        sales: inside.map(some => some.length),
      });
    },
  }),

  route({
    method: 'GET',
    path: '/order/orderDetails_for_notification/:id',
    headers: 'code',
    also: ['currency', 'language'],
    signedIn: true,
    answer(call) {
      const order = orderBy(call.world, call.tenant, each => each.id === Number(call.params.id));
      if (!order) return refused('We can’t find this order.');
      const customer = call.world.accounts.users.find(user => user.id === order.userId);
      const {bill} = order;
      const total = (of: (part: OrderPart) => number) =>
        amount(order.parts.reduce((sum, part) => sum + of(part), 0));
      return done({
        id: order.id,
        order_number: order.number,
        created_at: new Date(order.placedAt).toISOString(),
        scheduled_date_time: order.schedule.scheduled_date_time,
        user: {name: customer?.name ?? ''},
        address: {address: order.address?.address ?? ''},
        admin_profile: {logo: call.tenant.logo},
        vendors: order.parts.map(part => ({
          vendor_id: part.group.vendor.id,
          auto_accept_order: 0,
          products: part.group.items.map(({line, product, variant, extras, total: price}) => ({
            product_name: product.title,
            quantity: line.quantity,
            price: amount(price),
            pvariant: {
              title: variantChoice(product, variant)
                .map(choice => choice.option)
                .join(', '),
            },
            addon: extras.map(({option}) => ({option: {title: option.title}})),
          })),
        })),
        item_count: order.parts
          .flatMap(part => part.lines)
          .reduce((sum, line) => sum + line.item.line.quantity, 0),
        total_delivery_fee: total(part => part.group.deliveryFee),
        total_discount: total(part => part.group.discount),
        loyalty_amount_saved: amount(bill.loyalty),
        taxable_amount: amount(bill.tax),
        payable_amount: amount(bill.payable + order.tip),
      });
    },
  }),
];

const shopsOf = ({world, user}: Call) => ownedBy(world, user);

const chosen = (call: Call, id: number | '') =>
  shopsOf(call).find(shop => shop.id === id) ?? shopsOf(call)[0];

const shopList = (call: Call, selected: number | undefined) =>
  shopsOf(call).map(({id, name, logo}) => ({id, name, logo, is_selected: id === selected ? 1 : 0}));

/** Seven days, four weeks or twelve months; the last one holds today. */
function spansOf(type: 'weekly' | 'monthly' | 'yearly', now: number) {
  const today = new Date(now);
  const [year, month, day] = [today.getUTCFullYear(), today.getUTCMonth(), today.getUTCDate()];
  const spans = {
    weekly: {count: 7, start: (i: number) => Date.UTC(year, month, day - 6 + i), format: {weekday: 'short'}},
    monthly: {
      count: 4,
      start: (i: number) => Date.UTC(year, month, day - 27 + 7 * i),
      format: {day: 'numeric', month: 'short'},
    },
    yearly: {count: 12, start: (i: number) => Date.UTC(year, month - 11 + i, 1), format: {month: 'short'}},
  } as const;
  const {count, start, format} = spans[type];
  return Array.from({length: count}, (_, i) => ({
    label: new Date(start(i)).toLocaleDateString('en', {...format, timeZone: 'UTC'}),
    from: start(i),
    to: start(i + 1),
  }));
}
