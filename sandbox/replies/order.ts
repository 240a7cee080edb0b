/*
 * Shapes orders for the app, as one list row for each shop or as a full reply with its vendor
 * parts. Both take status, dates and tracking link from the same helpers, so list and detail
 * agree. Language and time zone come from the request's headers, and amounts are converted from
 * the order's own rate to that of the request. The full reply adds the dispatcher's view for
 * deliveries. Status is worked out from the time of the call and not read from a stored field.
 */
import {Complaint} from '../engine/complaint';
import {stepIcons, stepsTaken} from '../world/driver';
import {languages} from '../world/languages';
import {
  ACCEPTED,
  DELIVERED,
  ON_THE_WAY,
  PLACED,
  PROCESSING,
  REJECTED,
  WAY,
  isOver,
  statusOf,
} from '../world/orders';
import {optionById} from '../world/payments';
import {ORIGIN} from '../world/picture';
import {tablesOf} from '../world/tables';
import {tenantCode} from '../world/tenants';
import {tipsFor} from './cart';
import {dispatchReply} from './dispatch';
import {goods, money, orderLine, type Asked} from './orderLine';
import type {Order, OrderPart} from '../world/records';

/** Statuses in the languages that tenants offer first; others get English, as from many a back end. */
const TITLES: Record<string, Record<number, string>> = {
  en: {
    [PLACED]: 'Placed',
    [ACCEPTED]: 'Accepted',
    [REJECTED]: 'Rejected',
    [PROCESSING]: 'Processing',
    [ON_THE_WAY]: 'Out For Delivery',
    [DELIVERED]: 'Delivered',
  },
  de: {
    [PLACED]: 'Aufgegeben',
    [ACCEPTED]: 'Angenommen',
    [REJECTED]: 'Zurückgewiesen',
    [PROCESSING]: 'In Arbeit',
    [ON_THE_WAY]: 'Unterwegs',
    [DELIVERED]: 'Abgegeben',
  },
  ar: {
    [PLACED]: 'تم الطلب',
    [ACCEPTED]: 'مقبول',
    [REJECTED]: 'مرفوض',
    [PROCESSING]: 'قيد التحضير',
    [ON_THE_WAY]: 'في الطريق',
    [DELIVERED]: 'تم التسليم',
  },
};

/**
 * The header holds the id of a language, not its code, and is compared as text. A missing or
 * unknown id gives English.
 */
const languageOf = (headers: Headers) =>
  languages.find(language => String(language.id) === headers.get('language'))?.sort_code ?? 'en';

/**
 * Two fallbacks meet here: an unknown language is already en, and a known one without a table of
 * titles also takes the English table. A new status needs a title in every table, or its title is
 * undefined in the language that lacks it.
 */
function status({headers}: Asked, id: number) {
  return {id, title: (TITLES[languageOf(headers)] ?? TITLES.en!)[id]!};
}

export function statusReply(call: Asked, part: OrderPart) {
  // Taken from the call's clock, so the same part can move on between two requests.
  const current = statusOf(part, call.now);
  // The last status has no successor and yields null. A status absent from WAY would have index -1
  // and so get the first step as its next; the check for REJECTED below keeps a rejected part from
  // being promised any step.
  const next = WAY[WAY.indexOf(current) + 1];
  return {
    current_status: status(call, current),
    upcoming_status: current === REJECTED || !next ? null : status(call, next),
  };
}

/** Date and time as a person reads them, on the customer's own clock. */
function dateText({headers}: Asked, time: number): string {
  // An empty time zone header falls back just as a missing one does; a zone name that the runtime
  // does not know throws a RangeError. The h23 cycle writes midnight as 00 and not 24.
  return new Date(time).toLocaleString(languageOf(headers), {
    timeZone: headers.get('timezone') || 'Europe/Zurich',
    day: 'numeric',
    month: 'short',
    hour: '2-digit',
    minute: '2-digit',
    hourCycle: 'h23',
  });
}

/**
 * The stored date counts only when the type says schedule; otherwise it is ignored, even if one is
 * set.
 */
const scheduledFor = (order: Order) =>
  order.schedule.schedule_type === 'schedule' ? order.schedule.scheduled_date_time : null;

/**
 * Judged by the first part alone, so an order needs at least one part, and that one decides for
 * all.
 */
const isService = (order: Order) => order.parts[0]!.group.vendor.kind === 'household';

/** What is delivered can be followed on a page of the dispatcher's. The first tenant sends its handymen without him. */
export const trackingUrl = (order: Order, origin = ORIGIN) =>
  order.mode === 'delivery' && !(isService(order) && order.tenantCode === tenantCode(1))
    ? `${origin}/pages/order/${order.id}`
    : '';

/** One row for each shop of an order. */
export function orderRow(call: Asked, order: Order, part: OrderPart) {
  const {vendor} = part.group;
  const customer = call.world.accounts.users.find(user => user.id === order.userId);
  const scheduled = scheduledFor(order);
  // The row of a single shop shows the whole bill with both tips: 3000 with tips of 200 and 100
  // gives 3300. With several shops each row shows only its own share, and the tips appear in none.
  const show = money(call, order);
  return {
    id: order.id,
    order_id: order.id,
    order_number: order.number,
    vendor_id: vendor.id,
    vendor: {id: vendor.id, name: vendor.name, logo: vendor.logo},
    vendors: [{vendor_id: vendor.id}],
    date_time: dateText(call, order.placedAt),
    product_details: part.lines.map(({item}) => ({
      title: item.product.title,
      qty: item.line.quantity,
      category_type: categoryType(order, part),
      image_path: item.product.media[0]?.image.path ?? null,
    })),
    payment_option_title: optionById(order.paymentOptionId)?.title ?? '',
    payable_amount: show(
      order.parts.length === 1 ? order.bill.payable + order.tip + order.laterTip : part.group.payable,
    ),
    order_status: statusReply(call, part),
    ETA: isOver(part, call.now) || !Number.isFinite(part.steps[4]) ? '' : dateText(call, part.steps[4]),
    scheduled_date_time: scheduled ? dateText(call, Date.parse(scheduled)) : '',
    dispatch_traking_url: trackingUrl(order),
    luxury_option_name: {delivery: 'Delivery', takeaway: 'Takeaway', dine_in: 'Dine-In'}[order.mode],
    user_name: customer?.name ?? '',
    user_image: customer?.picture ?? null,
  };
}

/** Rides and services at home are followed on a screen of their own. */
const categoryType = (order: Order, part: OrderPart) =>
  order.ride ? 'Pickup/Delivery' : part.group.vendor.kind === 'household' ? 'On Demand Service' : 'Vendor';

/** An order with all its shops, or with one of them. What it costs is always said of the whole. */
export function orderReply(call: Asked, order: Order, vendorId?: number) {
  // Without a vendor id all parts stay. The id narrows only the vendors and the dispatcher's data,
  // not the sums.
  const shown = order.parts.filter(part => vendorId === undefined || part.group.vendor.id === vendorId);
  // Besides refusing a foreign vendor, this guarantees the first shown part that the reply reads
  // below.
  if (!shown.length) throw new Complaint(`nothing of order ${order.id} came from vendor ${vendorId}`);
  const {bill, address} = order;
  const show = money(call, order);
  // Adds over all parts of the order, not just the shown ones, and converts once at the end. The
  // second argument is the starting value: discounts of 300 and 200 with a membership of 100 give
  // 600.
  const sum = (of: (part: OrderPart) => number, more = 0) =>
    show(order.parts.reduce((total, part) => total + of(part), more));
  const option = optionById(order.paymentOptionId);
  const tip = order.tip + order.laterTip;
  // The dispatcher's data follows the first shown part only, and is null for takeaway, dine-in and
  // a rejected part.
  return {
    id: order.id,
    order_number: order.number,
    created_date: dateText(call, order.placedAt),
    scheduled_date_time: scheduledFor(order) ?? '',
    user_name: call.world.accounts.users.find(user => user.id === order.userId)?.name ?? '',
    address: address
      ? {
          id: address.id,
          house_number: address.house_number || null,
          address: address.address,
          pincode: address.pincode,
          latitude: address.latitude,
          longitude: address.longitude,
        }
      : null,
    payment_option: {title: option?.title ?? '', title_lng: option?.title_lng ?? ''},
    comment_for_vendor: order.schedule.comment_for_vendor,
    total_amount: sum(part => goods(part)),
    total_delivery_fee: sum(part => part.group.deliveryFee),
    total_discount: sum(part => part.group.discount, bill.membership),
    wallet_amount_used: show(bill.wallet),
    total_service_fee: show(bill.serviceFee),
    taxable_amount: show(bill.tax),
    loyalty_amount_saved: show(bill.loyalty),
    tip_amount: show(tip),
    payable_amount: show(bill.payable + tip),
    tip: tipsFor(bill.subTotal),
    vendors: shown.map(part => vendorPart(call, order, part)),
    order_data:
      order.mode === 'delivery' && !shown[0]!.rejected ? dispatchReply(call, order, shown[0]!) : null,
  };
}

/**
 * One shop's share of the order. Its payable amount is the group's own, without tips, unlike the
 * total of the full reply.
 */
function vendorPart(call: Asked, order: Order, part: OrderPart) {
  const {vendor, discount, deliveryFee, payable} = part.group;
  const show = money(call, order);
  const scheduled = scheduledFor(order);
  // No match leaves the table undefined, and the four table fields below turn into null or empty
  // text. The arrival time is likewise left blank once the part is over or while its fifth step
  // has no finite time, as an invalid date would be printed otherwise.
  const table = tablesOf(vendor).find(each => each.id === part.tableId);
  return {
    order_id: order.id,
    order_number: order.number,
    vendor_id: vendor.id,
    vendor_name: vendor.name,
    vendor: {
      id: vendor.id,
      name: vendor.name,
      phone_no: vendor.phone_no,
      banner: vendor.banner,
      logo: vendor.logo,
    },
    products: part.lines.map(line => orderLine(call, order, part, line)),
    order_status: statusReply(call, part),
    dispatch_traking_url: trackingUrl(order),
    vendor_dispatcher_status: stepsTaken(order, part, call.now).map(text => ({
      status_data: {driver_status: text},
    })),
    vendor_dispatcher_status_count: stepIcons.length,
    dispatcher_status_icons: stepIcons,
    ETA: isOver(part, call.now) || !Number.isFinite(part.steps[4]) ? '' : dateText(call, part.steps[4]),
    scheduled_date_time: scheduled ? dateText(call, Date.parse(scheduled)) : '',
    discount_amount: show(discount),
    delivery_fee: show(deliveryFee),
    payable_amount: show(payable),
    vendor_dinein_table_id: table?.id ?? null,
    dineInTableName: table ? String(table.table_number) : '',
    dineInTableCategory: table?.category.title ?? '',
    dineInTableCapacity: table?.seating_number ?? '',
  };
}
