/*
 * Lets shop owners follow and handle the orders that reach their shops, browse their products and
 * see their revenue. An order consists of parts, each tied to a vendor, and status, rejection and
 * revenue belong to a part and not to the whole order. Every route consults ownedStores, directly
 * or through selectedStore, to learn which shops the user has. A part's status is worked out for a
 * given time, which is why `context.now` is passed along with it.
 */
import {z} from 'zod';
import {numeric} from '../engine/check';
import {pageQuery, paginate} from '../engine/pagination';
import {success, failure, route, type RequestContext} from '../engine/route';
import {orderRow, statusResponse} from '../responses/order';
import {productRow} from '../responses/product';
import {variantOptions} from '../db/catalogue';
import {refundPart} from '../db/checkout';
import {amount, exchangeRate} from '../db/money';
import {findOrder, vendorOrders} from '../db/orderQueries';
import {isFinished, advanceStatus, PLACED, orderStatus, STATUS_SEQUENCE} from '../db/orders';
import {vendorsOwnedBy} from '../db/owners';
import type {OrderPart} from '../db/types';

/** An id, or '' while nothing is selected. */
const optionalId = z.union([numeric, z.literal('')]);

/** The order list and the new-order prompt send different status ids for the same action. */
const ACCEPT_STATUS_IDS = [2, 7];
/**
 * As with accepting, both ids mean the same action.
 */
const REJECT_STATUS_IDS = [3, 8];

export const storeRoutes = [
  route({
    method: 'GET',
    path: '/my_pending_orders',
    headers: 'base',
    extraHeaders: ['timezone'],
    requiresAuth: true,
    query: z.strictObject(pageQuery),
    handler(context) {
      // The status filter has to run before paging, or a page could come out short while more
      // pending orders follow.
      const pending = vendorOrders(
        context.db,
        context.tenant,
        ownedStores(context).map(store => store.id),
      ).filter(({part}) => orderStatus(part, context.now) === PLACED);
      return success({
        order_list: {
          data: paginate(pending, context.query).map(({order, part}) => orderRow(context, order, part)),
        },
      });
    },
  }),

  route({
    method: 'GET',
    path: '/mystore',
    headers: 'base',
    requiresAuth: true,
    query: z.strictObject({...pageQuery, selected_vendor_id: optionalId}),
    handler(context) {
      // A user without shops has no store here and gets empty lists, not an error.
      const store = selectedStore(context, context.query.selected_vendor_id);
      const orders = store ? vendorOrders(context.db, context.tenant, [store.id]) : [];
      return success({
        order_list: {
          data: paginate(orders, context.query).map(({order, part}) => orderRow(context, order, part)),
        },
        vendor_list: storeList(context, store?.id),
      });
    },
  }),

  route({
    method: 'GET',
    path: '/mystore/product/list',
    headers: 'base',
    requiresAuth: true,
    query: z.strictObject({...pageQuery, selected_category_id: optionalId, selected_vendor_id: optionalId}),
    handler(context) {
      const store = selectedStore(context, context.query.selected_vendor_id);
      // While no section is selected, or the id isn't in this store's menu, the first section is
      // shown.
      const section =
        store?.menu.find(category => category.id === context.query.selected_category_id) ?? store?.menu[0];
      const products = context.db.catalogue.products.filter(
        product => product.menuCategoryId === section?.id,
      );
      // The section in use is flagged even if it was the fallback, so the screen can highlight
      // what it shows. Comparing the objects themselves works because `section` comes from this
      // same menu.
      return success({
        vendor_list: storeList(context, store?.id),
        category_list:
          store?.menu.map(category => ({
            id: category.id,
            title: category.name,
            is_selected: category === section ? 1 : 0,
          })) ?? [],
        products: {data: paginate(products, context.query).map(product => productRow(context, product))},
      });
    },
  }),

  route({
    method: 'POST',
    path: '/update/order/status',
    headers: 'base',
    requiresAuth: true,
    body: z.strictObject({
      order_id: numeric,
      vendor_id: numeric,
      order_status_option_id: numeric,
      reject_reason: z.string().optional(),
    }),
    handler(context) {
      const {
        order_id: orderId,
        vendor_id: vendorId,
        order_status_option_id: requestedStatus,
        reject_reason: reason = '',
      } = context.body;
      const order = findOrder(context.db, context.tenant, each => each.id === orderId);
      // An order can hold parts for several vendors, and only the part of the vendor named in the
      // request is changed. The ownership check below uses the same `vendor_id`, so owning one
      // shop in the order gives no control over another's part.
      const part = order?.parts.find(each => each.group.vendor.id === vendorId);
      if (!order || !part || !ownedStores(context).some(store => store.id === vendorId))
        return failure('This order came to another shop.');
      // This must come before the rejection below, so that a part that is over isn't refunded.
      if (isFinished(part, context.now)) return failure('This order is over.');
      // An unfinished part can be rejected at any status. Otherwise a part that is still PLACED
      // takes either accept id, and any other request must name the entry right after `current` in
      // STATUS_SEQUENCE. A list that is out of date therefore can't skip or repeat a step and is
      // asked to refresh. After the last entry the lookup gives undefined, which equals no
      // requested id.
      const current = orderStatus(part, context.now);
      if (REJECT_STATUS_IDS.includes(requestedStatus)) {
        part.rejected = {at: context.now, reason};
        refundPart(context, order, part);
      } else if (
        (current === PLACED && ACCEPT_STATUS_IDS.includes(requestedStatus)) ||
        requestedStatus === STATUS_SEQUENCE[STATUS_SEQUENCE.indexOf(current) + 1]
      )
        advanceStatus(part, context.now);
      else return {status: 'error', message: 'This order has moved on. Please refresh the list.'};
      // The reply is built after the change, so it is based on the updated part.
      return {
        status: 'success',
        message: 'The order is updated.',
        order_status: statusResponse(context, part),
      };
    },
  }),

  route({
    method: 'POST',
    path: '/store/revenue',
    headers: 'base',
    requiresAuth: true,
    body: z.strictObject({type: z.enum(['weekly', 'monthly', 'yearly', '']), vendor_id: optionalId}),
    handler(context) {
      const store = selectedStore(context, context.body.vendor_id);
      const orders = store ? vendorOrders(context.db, context.tenant, [store.id]) : [];
      // An empty type, sent before a period is chosen, means weekly.
      const periods = revenuePeriods(context.body.type || 'weekly', context.now);
      // Each period includes its start but not its end, so an order placed exactly at midnight
      // counts once, in the later period. Rejected parts are missing from both the revenue and the
      // sales.
      const ordersByPeriod = periods.map(({from, to}) =>
        orders.filter(({order, part}) => order.placedAt >= from && order.placedAt < to && !part.rejected),
      );
      // Each part's payable amount is divided by the order's rate and multiplied by the request's,
      // so orders in different currencies can be added up: 1100 cents at a rate of 1.1 count as
      // 1000 for a viewer at rate 1. The three lists run parallel, with one entry per period.
      return success({
        dates: periods.map(period => period.label),
        revenue: ordersByPeriod.map(periodOrders =>
          amount(
            periodOrders.reduce(
              (sum, {order, part}) => sum + (part.group.payable * exchangeRate(context.headers)) / order.rate,
              0,
            ),
          ),
        ),
        sales: ordersByPeriod.map(periodOrders => periodOrders.length),
      });
    },
  }),

  route({
    method: 'GET',
    path: '/order/orderDetails_for_notification/:id',
    headers: 'code',
    extraHeaders: ['currency', 'language'],
    requiresAuth: true,
    handler(context) {
      const order = findOrder(context.db, context.tenant, each => each.id === Number(context.params.id));
      // `includes` compares the vendor objects themselves and not their ids, so an order's parts
      // must refer to the same objects that ownedStores returns. An unknown order fails here as
      // well.
      if (!order?.parts.some(part => ownedStores(context).includes(part.group.vendor)))
        return failure('We can’t find this order.');
      const customer = context.db.accounts.users.find(user => user.id === order.userId);
      const {bill} = order;
      // Adds up one amount over all parts of the order and formats only the sum.
      const total = (getAmount: (part: OrderPart) => number) =>
        amount(order.parts.reduce((sum, part) => sum + getAmount(part), 0));
      // The fees and discounts are summed from the parts, while loyalty, tax and the payable
      // amount come from the order's bill. The tip is kept outside the bill and is added at the
      // end. `item_count` counts pieces, not lines: quantities of 2 and 3 give 5.
      return success({
        id: order.id,
        order_number: order.number,
        created_at: new Date(order.placedAt).toISOString(),
        scheduled_date_time: order.schedule.scheduled_date_time,
        user: {name: customer?.name ?? ''},
        address: order.address ? {address: order.address.address} : null,
        admin_profile: {logo: context.tenant.logo},
        vendors: order.parts.map(part => ({
          vendor_id: part.group.vendor.id,
          auto_accept_order: part.isAutoAccepted ? 1 : 0,
          products: part.group.items.map(({line, product, variant, addons, unit: price}) => ({
            product_name: product.title,
            quantity: line.quantity,
            price: amount(price),
            pvariant: {
              title: variantOptions(product, variant)
                .map(choice => choice.option)
                .join(', '),
            },
            addon: addons.map(({option}) => ({option: {title: option.title}})),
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

const ownedStores = ({db, user}: RequestContext) => vendorsOwnedBy(db, user);

/**
 * An empty id, or one of a shop the user doesn't own, falls back to the first owned shop. The
 * result is undefined only if there is none.
 */
const selectedStore = (context: RequestContext, id: number | '') =>
  ownedStores(context).find(store => store.id === id) ?? ownedStores(context)[0];

/**
 * Callers pass the id of the store actually shown, so a fallback is flagged as selected too.
 */
const storeList = (context: RequestContext, selected: number | undefined) =>
  ownedStores(context).map(({id, name, logo}) => ({id, name, logo, is_selected: id === selected ? 1 : 0}));

/** Returns the chart's periods: seven days, four weeks or twelve months. The last one includes today. */
function revenuePeriods(type: 'weekly' | 'monthly' | 'yearly', now: number) {
  const today = new Date(now);
  // The periods follow the calendar in UTC. Date.UTC accepts days and months out of range and
  // carries them over: on 3 March 2025 the week starts at day -3, which is 25 February, and the
  // year starts at month -9, which is April 2024.
  const [year, month, day] = [today.getUTCFullYear(), today.getUTCMonth(), today.getUTCDate()];
  const periods = {
    weekly: {count: 7, start: (i: number) => Date.UTC(year, month, day - 6 + i), format: {weekday: 'short'}},
    monthly: {
      count: 4,
      // On the 28th the weeks start on the 1st, 8th, 15th and 22nd, and the last one ends as the
      // 29th begins, so today is covered in full.
      start: (i: number) => Date.UTC(year, month, day - 27 + 7 * i),
      format: {day: 'numeric', month: 'short'},
    },
    yearly: {count: 12, start: (i: number) => Date.UTC(year, month - 11 + i, 1), format: {month: 'short'}},
  } as const;
  const {count, start, format} = periods[type];
  // Each period ends where the next one starts, which leaves no gap or overlap. The labels need
  // the UTC time zone as well, or a server west of it would show the day before.
  return Array.from({length: count}, (_, i) => ({
    label: new Date(start(i)).toLocaleDateString('en', {...format, timeZone: 'UTC'}),
    from: start(i),
    to: start(i + 1),
  }));
}
