/*
 * Turns stored orders into the rows of the order list and into the order detail. Both paths work
 * out the status and arrival time from a part and `context.now`, so nothing here changes the
 * order. `orderRow` handles one part, whereas `orderResponse` picks the parts to show, totals the
 * whole order and calls `vendorPart` for each part shown. Amounts go through the order's
 * formatter, and most times are written in the request's language and zone.
 */
import {InvalidRequestError} from '../engine/invalidRequest';
import {stepIcons, completedSteps} from '../db/driver';
import {requestLanguage} from '../db/languages';
import {
  ACCEPTED,
  DELIVERED,
  ON_THE_WAY,
  PLACED,
  PROCESSING,
  REJECTED,
  STATUS_SEQUENCE,
  isFinished,
  orderStatus,
} from '../db/orders';
import {paymentOptionById} from '../db/payments';
import {ORIGIN} from '../db/imageRef';
import {dineInTables} from '../db/tables';
import {tenantCode} from '../db/tenants';
import {tipOptions} from './cart';
import {dispatchResponse} from './dispatch';
import {itemTotal, amountFormatter, orderLine, type OrderContext} from './orderLine';
import {requestTimeZone} from './timeZone';
import type {Order, OrderPart} from '../db/types';

/** Status titles in a few languages. The others fall back to English, as real back ends often do. */
const STATUS_TITLES: Record<string, Record<number, string>> = {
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
 * Empty once the part is finished or while no finite delivery time exists. Without the finite
 * check, `toLocaleString` would put the text "Invalid Date" on the screen.
 */
const arrivalTime = (context: OrderContext, part: OrderPart) =>
  isFinished(part, context.now) || !Number.isFinite(part.steps.delivered)
    ? ''
    : formatDateTime(context, part.steps.delivered);

/**
 * The fallback to English works per language, not per title. A new status therefore needs an entry
 * in each language table, or its title is undefined there.
 */
function status({headers}: OrderContext, id: number) {
  return {id, title: (STATUS_TITLES[requestLanguage(headers)] ?? STATUS_TITLES.en!)[id]!};
}

/**
 * Pairs the current status with the one that follows it in `STATUS_SEQUENCE`, both with a title in
 * the request's language.
 */
export function statusResponse(context: OrderContext, part: OrderPart) {
  const current = orderStatus(part, context.now);
  // After the last status the index runs past the end, so `next` is undefined and the upcoming
  // status becomes null. A status that is not in the sequence gives index -1 and thus the first
  // entry, which is why a rejected part is tested for separately below.
  const next = STATUS_SEQUENCE[STATUS_SEQUENCE.indexOf(current) + 1];
  return {
    current_status: status(context, current),
    upcoming_status: current === REJECTED || !next ? null : status(context, next),
  };
}

/** Formats a date and time in the request's language and time zone. */
function formatDateTime({headers}: OrderContext, time: number): string {
  // With `h23`, midnight reads 00 and never 24, and no language switches to AM and PM. In the
  // default zone Europe/Zurich, 12:30 UTC reads 13:30 in winter.
  return new Date(time).toLocaleString(requestLanguage(headers), {
    timeZone: requestTimeZone(headers),
    day: 'numeric',
    month: 'short',
    hour: '2-digit',
    minute: '2-digit',
    hourCycle: 'h23',
  });
}

/**
 * Returns the stored text unformatted, or null for an order that is not scheduled. `orderRow` and
 * `vendorPart` parse and format it, but `orderResponse` passes it on as it is.
 */
const scheduledFor = (order: Order) =>
  order.schedule.schedule_type === 'schedule' ? order.schedule.scheduled_date_time : null;

/**
 * The first part speaks for the whole order, so an order must have at least one part.
 */
const isService = (order: Order) => order.parts[0]!.group.vendor.kind === 'household';

/**
 * Returns the URL of the dispatcher's tracking page, or '' if there is none. Only deliveries have one, and
 * tenant 1 does not use the dispatcher for home services.
 */
export const trackingUrl = (order: Order, origin = ORIGIN) =>
  order.mode === 'delivery' && !(isService(order) && order.tenantCode === tenantCode(1))
    ? `${origin}/pages/order/${order.id}`
    : '';

/** Builds a row of an order list. An order has one row per vendor. */
export function orderRow(context: OrderContext, order: Order, part: OrderPart) {
  // The caller chooses the part. Vendor, products, status and arrival time come from it, while id,
  // number, customer and dates come from the order and repeat in each of its rows.
  const {vendor} = part.group;
  // The user may be missing from the accounts. The row then has an empty name and a null picture.
  const customer = context.db.accounts.users.find(user => user.id === order.userId);
  const scheduled = scheduledFor(order);
  const format = amountFormatter(context, order);
  // With a single part, the payable amount is the full bill plus both tips: 2000 + 200 + 100 gives
  // 2300. With several parts, each row shows only its own group's amount, because bill and tips
  // belong to the order and would otherwise be counted once per row.
  return {
    id: order.id,
    order_id: order.id,
    order_number: order.number,
    vendor_id: vendor.id,
    vendor: {id: vendor.id, name: vendor.name, logo: vendor.logo},
    vendors: [{vendor_id: vendor.id}],
    date_time: formatDateTime(context, order.placedAt),
    created_at: new Date(order.placedAt).toISOString(),
    order_item_count: part.lines.length,
    product_details: part.lines.map(({item}) => ({
      title: item.product.title,
      qty: item.line.quantity,
      category_type: categoryType(order, part),
      image_path: item.product.media[0]?.image.path ?? null,
    })),
    payment_option_title: paymentOptionById(order.paymentOptionId)?.title ?? '',
    payable_amount: format(
      order.parts.length === 1 ? order.bill.payable + order.tip + order.tipAfterOrder : part.group.payable,
    ),
    order_status: statusResponse(context, part),
    ETA: arrivalTime(context, part),
    scheduled_date_time: scheduled ? formatDateTime(context, Date.parse(scheduled)) : '',
    dispatch_traking_url: trackingUrl(order),
    luxury_option_name: {delivery: 'Delivery', takeaway: 'Takeaway', dine_in: 'Dine-In'}[order.mode],
    user_name: customer?.name ?? '',
    user_image: customer?.avatar ?? null,
  };
}

/** The app tracks rides and home services on a separate screen, selected by this value. */
const categoryType = (order: Order, part: OrderPart) =>
  order.ride ? 'Pickup/Delivery' : part.group.vendor.kind === 'household' ? 'On Demand Service' : 'Vendor';

/** Builds the order detail for all vendors or only for `vendorId`. Totals always cover the whole order. */
export function orderResponse(context: OrderContext, order: Order, vendorId?: number) {
  // Without `vendorId` all parts stay. The filter decides only which vendors are listed and which
  // part is tracked.
  const parts = order.parts.filter(part => vendorId === undefined || part.group.vendor.id === vendorId);
  // Later code reads `parts[0]`, so an empty selection has to stop here.
  if (!parts.length)
    throw new InvalidRequestError(`nothing of order ${order.id} came from vendor ${vendorId}`);
  const {bill, address} = order;
  const format = amountFormatter(context, order);
  // Adds one amount over all parts of the order, not just the filtered ones, and formats the
  // result once at the end. `initial` is for an amount that exists once per order: part discounts
  // of 300 and 200 with a subscription discount of 100 give 600.
  const sum = (getAmount: (part: OrderPart) => number, initial = 0) =>
    format(order.parts.reduce((total, part) => total + getAmount(part), initial));
  const option = paymentOptionById(order.paymentOptionId);
  // A tip can be given with the order and again afterwards. `bill.payable` contains neither, so
  // the sum is added to it below.
  const tip = order.tip + order.tipAfterOrder;
  // Tracking data is built for the first selected part only, and only for a delivery that this
  // vendor has not rejected. Otherwise `order_data` is null.
  return {
    id: order.id,
    order_number: order.number,
    created_date: formatDateTime(context, order.placedAt),
    scheduled_date_time: scheduledFor(order) ?? '',
    user_name: context.db.accounts.users.find(user => user.id === order.userId)?.name ?? '',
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
    total_amount: sum(part => itemTotal(part)),
    total_delivery_fee: sum(part => part.group.deliveryFee),
    total_discount: sum(part => part.group.discount, bill.subscriptionDiscount),
    wallet_amount_used: format(bill.wallet),
    total_service_fee: format(bill.serviceFee),
    taxable_amount: format(bill.tax),
    loyalty_amount_saved: format(bill.loyalty),
    tip_amount: format(tip),
    payable_amount: format(bill.payable + tip),
    tip: tipOptions(bill.subTotal, format),
    vendors: parts.map(part => vendorPart(context, order, part)),
    order_data:
      order.mode === 'delivery' && !parts[0]!.rejected ? dispatchResponse(context, order, parts[0]!) : null,
  };
}

/**
 * Builds one vendor's section of the order detail. The amounts come from the part's own group, so
 * tips and order-wide charges such as the service fee are not listed here.
 */
function vendorPart(context: OrderContext, order: Order, part: OrderPart) {
  const {vendor, discount, deliveryFee, payable} = part.group;
  const format = amountFormatter(context, order);
  const scheduled = scheduledFor(order);
  // A part without a matching table gives undefined. The id is then null and the other table
  // fields are empty strings.
  const table = dineInTables(vendor).find(each => each.id === part.tableId);
  // `vendor_dispatcher_status` grows with time because it lists only the steps completed by `now`.
  // The count and the icons cover the full set of steps from the start.
  return {
    order_id: order.id,
    vendor_id: vendor.id,
    vendor_name: vendor.name,
    vendor: {
      id: vendor.id,
      name: vendor.name,
      phone_no: vendor.phone_no,
      banner: vendor.banner,
      logo: vendor.logo,
    },
    products: part.lines.map(line => orderLine(context, order, part, line)),
    order_status: statusResponse(context, part),
    dispatch_traking_url: trackingUrl(order),
    vendor_dispatcher_status: completedSteps(order, part, context.now).map(text => ({
      status_data: {driver_status: text},
    })),
    vendor_dispatcher_status_count: stepIcons.length,
    dispatcher_status_icons: stepIcons,
    ETA: arrivalTime(context, part),
    scheduled_date_time: scheduled ? formatDateTime(context, Date.parse(scheduled)) : '',
    discount_amount: format(discount),
    delivery_fee: format(deliveryFee),
    payable_amount: format(payable),
    vendor_dinein_table_id: table?.id ?? null,
    dineInTableName: table ? String(table.table_number) : '',
    dineInTableCategory: table?.category.title ?? '',
    dineInTableCapacity: table?.seating_number ?? '',
  };
}
