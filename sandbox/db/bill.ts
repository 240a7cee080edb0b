/*
 * Turns a cart into a bill, with prices converted by `cents` at the given rate. Lines are resolved
 * and priced, then grouped by vendor, where promo and delivery fee apply. The group totals are
 * summed, tax and service fee are added, and subscription, loyalty points and wallet are deducted
 * in that order. The deductions are only worked out here; this code changes neither the cart nor
 * the wallet balance.
 */
import {addressCoordinates} from './accounts';
import {resolveLine} from './cart';
import type {Point} from './city';
import {cents} from './money';
import {plans} from './plans';
import {vendorPromo} from './promos';
import {getWallet} from './wallet';
import {deliversTo, isOpen} from './availability';
import type {Bill, Cart, VendorGroup, Tenant, User, Database} from './types';

const TAX_RATE = 0.025;

type BillContext = {
  db: Database;
  tenant: Tenant;
  user: User | undefined;
  rate: number;
  now: number;
  /**
   * Defaults to the user's primary address. Without any known location, every group counts as
   * deliverable.
   */
  destination?: Point;
};

/** Prices a cart. Cart responses and order placement both use this, so their totals always agree. */
export function calculateBill(
  cart: Cart,
  {db, tenant, user, rate, now, destination = primaryLocation(user)}: BillContext,
): Bill {
  const items = cart.lines.map(line => {
    const item = resolveLine(db, line);
    // Extras are part of the unit price, so the quantity multiplies them too: 1200 plus an extra
    // of 150, taken twice, makes 2700.
    const unit =
      cents(item.variant.price, rate) + sum(item.addons.map(({option}) => cents(option.price, rate)));
    return {...item, unit, total: unit * line.quantity};
  });
  // The set keeps the order in which vendors first appear in the cart. It and the filter below
  // compare by identity, so all lines of a vendor must resolve to the same object.
  const vendors = [...new Set(items.map(item => item.vendor))];
  const groups = vendors.map((vendor): VendorGroup => {
    const vendorItems = items.filter(item => item.vendor === vendor);
    const itemTotal = sum(vendorItems.map(item => item.total));
    const deliveryFee = cart.mode === 'delivery' ? cents(vendor.delivery_fee, rate) : 0;
    const promo = vendorPromo(vendor, cart.promos[vendor.id]);
    // The cap keeps a group from going negative: with items of 800 and a fee of 300, a promo worth
    // 1500 takes off only 1100.
    const discount = Math.min(promo?.getDiscount(itemTotal, deliveryFee, rate) ?? 0, itemTotal + deliveryFee);
    return {
      vendor,
      items: vendorItems,
      promo,
      discount,
      deliveryFee,
      payable: itemTotal - discount + deliveryFee,
      open: isOpen(vendor, now),
      deliverable: cart.mode !== 'delivery' || !destination || deliversTo(vendor, destination),
    };
  });

  const subTotal = sum(groups.map(group => group.payable));
  // The tax base includes delivery fees and is already reduced by promos: 2710 gives 67.75,
  // rounded to 68.
  const tax = Math.round(subTotal * TAX_RATE);
  // Only the third design shows a service fee.
  const serviceFee = tenant.preferences.home_page_style === 3 && subTotal > 0 ? cents(0.9, rate) : 0;
  const wallet = user && getWallet(db, user);
  const subscription = wallet?.subscription;
  // A subscription that ends exactly now no longer counts. Guests have no wallet and therefore no
  // plan.
  const plan = plans.find(each => each.id === subscription?.planId && subscription.until > now);

  let payable = subTotal + tax + serviceFee;
  // Each call lowers `payable`, so a later deduction can only take what is left and the result
  // never drops below zero. With 500 left, a wallet of 800 pays 500.
  const deduct = (max: number) => {
    const deducted = Math.min(Math.round(max), payable);
    payable -= deducted;
    return deducted;
  };
  // The percentage applies to the subtotal, not to tax or service fee.
  const subscriptionDiscount = deduct(subTotal * (plan?.discount ?? 0));
  // One loyalty point is worth one cent. Points cover at most 10% of an order.
  const loyalty = deduct(
    wallet ? Math.min((wallet.pointsEarned - wallet.pointsUsed) * rate, subTotal / 10) : 0,
  );
  const walletAmount = deduct((wallet?.balance ?? 0) * rate);
  return {groups, subTotal, tax, serviceFee, subscriptionDiscount, loyalty, wallet: walletAmount, payable};
}

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

function primaryLocation(user: User | undefined): Point | undefined {
  // Yields undefined if no address is marked as primary or if the primary one has no coordinates.
  const primary = user?.addresses.find(address => address.is_primary);
  return primary && addressCoordinates(primary);
}
