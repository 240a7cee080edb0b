/*
 * Turns a cart into the replies that the app reads, with the sums taken from a bill at the rate of
 * the request. The short summary is spread into the full reply, so badge and cart screen show the
 * same total. The full reply walks the groups of the bill, one for each vendor, and adds
 * suggestions, tips and possible times. Nothing is stored here; the bill is worked out anew for
 * each use.
 */
import type {Call} from '../engine/route';
import {billOf} from '../world/bill';
import {cartOf} from '../world/cart';
import {variantChoice} from '../world/catalogue';
import {amount, rateOf} from '../world/money';
import {promosFor} from '../world/promos';
import {purseOf} from '../world/purse';
import {nextOpening} from '../world/service';
import {tablesOf} from '../world/tables';
import {productRow} from './product';
import {vendorReply} from './vendor';
import type {Bill, Cart} from '../world/records';

const HOUR = 3_600_000;

/**
 * The rate is put in after the spread call, so the one from the headers wins over any field of
 * that name.
 */
const billFor = (call: Call, cart: Cart): Bill => billOf(cart, {...call, rate: rateOf(call.headers)});

/** What badges and the bar above the tabs read of any reply about the cart. */
export function cartSummary(call: Call, cart = cartOf(call)) {
  // No cart gives a fixed zero in the shape of a normal summary, so readers need no special case.
  if (!cart) return {item_count: 0, total_payable_amount: '0.00'};
  return {
    item_count: cart.lines.reduce((sum, line) => sum + line.quantity, 0),
    total_payable_amount: amount(billFor(call, cart).payable),
  };
}

/** The whole cart, as its screens show it. */
export function cartReply(call: Call, cart: Cart) {
  const {tenant, user, world, now} = call;
  const bill = billFor(call, cart);
  // An empty cart has no first group: the vendor is then undefined, the address empty, and no
  // suggestion matches.
  const vendor = bill.groups[0]?.vendor;
  // The latest opening among these becomes the delay: shops opening at 8 and 11 give 11. The reply
  // checks for an empty list first, as the maximum of nothing is minus infinity and toISOString
  // would throw on it.
  const closed = bill.groups.filter(group => !group.open);
  const laundry = tenant.preferences.business_type === 'laundry';
  // Products of the first vendor that are not yet in the cart. The first six go up as upsell and
  // the next six as cross-sell, so eight products split into six and two.
  const suggestions = world.catalogue.products.filter(
    product => product.vendorId === vendor?.id && !cart.lines.some(line => line.productId === product.id),
  );
  // Order matters: the cart's schedule is spread after the delay dates and replaces fields of the
  // same name. One group out of reach, or closed without taking orders ahead, sets deliver_status
  // to 0, as does a cart without groups.
  return {
    id: cart.id,
    ...cartSummary(call, cart),
    products: bill.groups.map(group => ({
      vendor: vendorReply(call, group.vendor),
      vendor_id: group.vendor.id,
      is_vendor_closed: group.open ? 0 : 1,
      isDeliverable: group.inReach,
      is_promo_code_available: promosFor(group.vendor).length ? 1 : 0,
      couponData: group.promo ? {coupon_id: group.promo.id, name: group.promo.name} : null,
      discount_amount: amount(group.discount),
      deliver_charge: amount(group.deliveryFee),
      payable_amount: amount(group.payable),
      vendor_products: group.items.map(({line, product, variant, extras, unit, total}) => ({
        id: line.id,
        cart_id: cart.id,
        quantity: line.quantity,
        product: productRow(call, product),
        variants: {id: variant.id, sku: variant.sku, price: amount(unit), quantity_price: amount(total)},
        variant_options: variantChoice(product, variant),
        product_addons: extras.map(({set, option}) => ({
          addon_title: set.title,
          option_title: option.title,
          price: option.price,
          multiplier: rateOf(call.headers),
        })),
        cartImg: product.media[0]?.image ?? '',
        scheduled_date_time: line.at,
      })),
    })),
    // Whoever fetches the order or eats there sees where to go.
    address: cart.mode === 'delivery' ? '' : (vendor?.address ?? ''),
    vendor_details: vendor && {
      vendor_address: {id: vendor.id, address: vendor.address},
      ...(cart.mode === 'dine_in' ? {vendor_tables: tablesOf(vendor)} : {}),
    },
    gross_paybale_amount: amount(bill.subTotal),
    wallet_amount: amount(user ? purseOf(world, user).wallet * rateOf(call.headers) : 0),
    wallet_amount_used: amount(bill.wallet),
    loyalty_amount: amount(bill.loyalty),
    total_subscription_discount: amount(bill.membership),
    total_discount_amount: amount(bill.membership),
    total_tax: amount(bill.tax),
    total_service_fee: amount(bill.serviceFee),
    tip: tenant.preferences.tip_before_order ? tipsFor(bill.subTotal) : [],
    deliver_status:
      bill.groups.length &&
      bill.groups.every(group => group.inReach && (group.open || group.vendor.takesPreorders))
        ? 1
        : 0,
    // A closed shop that takes orders ahead can be asked for a time after it has opened.
    delay_date: closed.length
      ? dateText(Math.max(...closed.map(group => nextOpening(group.vendor, now))))
      : null,
    pickup_delay_date: laundry ? dateText(now + 2 * HOUR) : null,
    dropoff_delay_date: laundry ? dateText(now + 26 * HOUR) : null,
    ...cart.schedule,
    upSell_products: suggestions.slice(0, 6).map(product => productRow(call, product)),
    crossSell_products: suggestions.slice(6, 12).map(product => productRow(call, product)),
  };
}

/**
 * A sum of 2000 puts 100, 200 and 300 through the amount formatter.
 */
export const tipsFor = (sum: number) =>
  [5, 10, 15].map(share => ({label: `${share}%`, value: amount((sum * share) / 100)}));

const dateText = (time: number) => new Date(time).toISOString();
