/*
 * Builds the cart responses from a bill calculated at the request's exchange rate. The summary
 * stands alone for the badge and is also spread into the full response, so both carry the same
 * count and total. The full response maps each vendor group of the bill to its products and
 * amounts, then adds tips, suggestions and scheduling. Times leave here as local text in the
 * request's zone, which is why the stored schedule is converted too.
 */
import type {RequestContext} from '../engine/route';
import {calculateBill} from '../db/bill';
import {findCart} from '../db/cart';
import {variantOptions} from '../db/catalogue';
import {amount, exchangeRate} from '../db/money';
import {promosFor} from '../db/promos';
import {getWallet} from '../db/wallet';
import {nextOpening} from '../db/availability';
import {dineInTables} from '../db/tables';
import {productRow} from './product';
import {requestTimeZone} from './timeZone';
import {vendorResponse} from './vendor';
import type {Bill, Cart} from '../db/types';

const HOUR_MS = 3_600_000;
/**
 * Spread into a product only when its vendor takes pre-orders; for others the condition is false,
 * and spreading false adds nothing.
 */
const PREPARATION_TIME = {delay_order_hrs: 1, delay_order_min: 30};

/**
 * The rate stands after the spread context so that the one from the headers is used.
 */
const billFor = (context: RequestContext, cart: Cart): Bill =>
  calculateBill(cart, {...context, rate: exchangeRate(context.headers)});

/** The fields of every cart response that the badge and the cart bar read. */
export function cartSummary(context: RequestContext, cart = findCart(context)) {
  // A missing cart still yields both fields, with the total as text like any other amount.
  if (!cart) return {item_count: 0, total_payable_amount: '0.00'};
  return {
    item_count: cart.lines.reduce((sum, line) => sum + line.quantity, 0),
    total_payable_amount: amount(billFor(context, cart).payable),
  };
}

export function cartResponse(context: RequestContext, cart: Cart) {
  const {tenant, user, db, now, headers} = context;
  const bill = billFor(context, cart);
  // Undefined for a cart without groups. The address is then empty, and no product matches for the
  // suggestions.
  const vendor = bill.groups[0]?.vendor;
  // Scheduling must wait for the last of these to open: next openings at 9 and 12 give 12. With
  // none closed the date is null, since the maximum of an empty list would be minus infinity.
  const closed = bill.groups.filter(group => !group.open);
  // For a laundry at 10:00, pickup is offered from 12:00 and drop-off 26 hours from now, a full
  // day after the pickup.
  const isLaundry = tenant.preferences.business_type === 'laundry';
  // Taken out to be converted one by one. An unset time passes through localTime unchanged, so
  // null stays null and does not become a date in 1970.
  const {scheduled_date_time, schedule_pickup, schedule_dropoff} = cart.schedule;
  /** As `2026-06-01 18:00:00`, in the request's time zone. */
  const localTime = (time: number | string | null) =>
    time && new Date(time).toLocaleString('sv', {timeZone: requestTimeZone(headers)});
  // Excludes what is already in the cart. The list is cut into two runs of six, so a ninth product
  // is the third cross-sell and a thirteenth is dropped.
  const suggestions = db.catalogue.products.filter(
    product => product.vendorId === vendor?.id && !cart.lines.some(line => line.productId === product.id),
  );
  // The converted times must stay below the spread schedule: placed above it, they would be
  // overwritten by the stored values. A closed vendor counts as deliverable if it takes
  // pre-orders, but a single undeliverable group, or having no groups, makes deliver_status 0. The
  // wallet balance is multiplied by the rate here, while the bill was already calculated with it.
  return {
    id: cart.id,
    ...cartSummary(context, cart),
    products: bill.groups.map(group => ({
      vendor: vendorResponse(context, group.vendor),
      vendor_id: group.vendor.id,
      is_vendor_closed: group.open ? 0 : 1,
      isDeliverable: group.deliverable,
      is_promo_code_available: promosFor(group.vendor).length ? 1 : 0,
      couponData: group.promo ? {coupon_id: group.promo.id, name: group.promo.name} : null,
      discount_amount: amount(group.discount),
      deliver_charge: amount(group.deliveryFee),
      payable_amount: amount(group.payable),
      vendor_products: group.items.map(({line, product, variant, addons, unit, total}) => ({
        id: line.id,
        cart_id: cart.id,
        quantity: line.quantity,
        product: {...productRow(context, product), ...(group.vendor.takesPreorders && PREPARATION_TIME)},
        variants: {id: variant.id, sku: variant.sku, price: amount(unit), quantity_price: amount(total)},
        variant_options: variantOptions(product, variant),
        product_addons: addons.map(({set, option}) => ({
          addon_title: set.title,
          option_title: option.title,
          price: option.price,
          multiplier: exchangeRate(context.headers),
        })),
        cartImg: product.media[0]?.image ?? '',
        scheduled_date_time: line.scheduledAt,
      })),
    })),
    // Takeaway and dine-in orders show the vendor's address.
    address: cart.mode === 'delivery' ? '' : (vendor?.address ?? ''),
    vendor_details: vendor && {
      vendor_address: {id: vendor.id, address: vendor.address},
      ...(cart.mode === 'dine_in' ? {vendor_tables: dineInTables(vendor)} : {}),
    },
    gross_paybale_amount: amount(bill.subTotal),
    wallet_amount: amount(user ? getWallet(db, user).balance * exchangeRate(context.headers) : 0),
    wallet_amount_used: amount(bill.wallet),
    loyalty_amount: amount(bill.loyalty),
    total_subscription_discount: amount(bill.subscriptionDiscount),
    total_discount_amount: amount(bill.subscriptionDiscount),
    total_tax: amount(bill.tax),
    total_service_fee: amount(bill.serviceFee),
    tip: tenant.preferences.tip_before_order ? tipOptions(bill.subTotal) : [],
    deliver_status:
      bill.groups.length &&
      bill.groups.every(group => group.deliverable && (group.open || group.vendor.takesPreorders))
        ? 1
        : 0,
    // A closed vendor that takes pre-orders can be scheduled from its next opening time.
    delay_date: closed.length
      ? localTime(Math.max(...closed.map(group => nextOpening(group.vendor, now))))
      : null,
    pickup_delay_date: isLaundry ? localTime(now + 2 * HOUR_MS) : null,
    dropoff_delay_date: isLaundry ? localTime(now + 26 * HOUR_MS) : null,
    ...cart.schedule,
    scheduled_date_time: localTime(scheduled_date_time),
    schedule_pickup: localTime(schedule_pickup),
    schedule_dropoff: localTime(schedule_dropoff),
    upSell_products: suggestions.slice(0, 6).map(product => productRow(context, product)),
    crossSell_products: suggestions.slice(6, 12).map(product => productRow(context, product)),
  };
}

/**
 * A caller may pass its own formatter, for example to convert currency. A sum of 2500 hands it
 * 125, 250 and 375.
 */
export const tipOptions = (sum: number, format = amount) =>
  [5, 10, 15].map(percent => ({label: `${percent}%`, value: format((sum * percent) / 100)}));
