/*
 * Prices a cart in integer cents of the requested currency. Lines are priced first, then grouped
 * by vendor with promo and delivery fee; tax and service fee are added to the sum of the groups.
 * Membership, loyalty points and wallet then reduce what is left, in that order. Nothing is
 * written to the cart or the purse here.
 */
import {pointOf} from './accounts';
import {chosen} from './cart';
import type {Point} from './city';
import {cents} from './money';
import {plans} from './plans';
import {promoById} from './promos';
import {purseOf} from './purse';
import {delivers, isOpen} from './service';
import type {Bill, Cart, Group, Tenant, User, World} from './records';

const TAX = 0.025;

export type BillFor = {
  world: World;
  tenant: Tenant;
  user: User | undefined;
  rate: number;
  now: number;
  to?: Point;
};

/** The one place where a cart is priced: every reply about it and the order that is placed read this. */
export function billOf(cart: Cart, {world, tenant, user, rate, now, to = homeOf(user)}: BillFor): Bill {
  const items = cart.lines.map(line => {
    const item = chosen(world, line);
    const unit =
      cents(item.variant.price, rate) + sum(item.extras.map(({option}) => cents(option.price, rate)));
    return {...item, unit, total: unit * line.quantity};
  });
  // Vendors are compared by identity and keep the order in which they first appear in the cart.
  const vendors = [...new Set(items.map(item => item.vendor))];
  const groups = vendors.map((vendor): Group => {
    const own = items.filter(item => item.vendor === vendor);
    const goods = sum(own.map(item => item.total));
    const deliveryFee = cart.mode === 'delivery' ? cents(vendor.delivery_fee, rate) : 0;
    const promo = promoById(cart.promos[vendor.id] ?? 0);
    // The cap keeps a group from going below zero: goods of 1000 with a fee of 300 lose at most
    // 1300.
    const discount = Math.min(promo?.takes(goods, deliveryFee, rate) ?? 0, goods + deliveryFee);
    return {
      vendor,
      items: own,
      promo,
      discount,
      deliveryFee,
      payable: goods - discount + deliveryFee,
      open: isOpen(vendor, now),
      inReach: cart.mode !== 'delivery' || !to || delivers(vendor, to),
    };
  });

  const subTotal = sum(groups.map(group => group.payable));
  // Based on the amount after promos but before membership, points and wallet: 4000 gives 100.
  const tax = Math.round(subTotal * TAX);
  // Only the third design has a line for it.
  const serviceFee = tenant.preferences.home_page_style === 3 && subTotal > 0 ? cents(0.9, rate) : 0;
  const purse = user && purseOf(world, user);
  const plan = plans.find(each => each.id === purse?.membership?.planId);

  let payable = subTotal + tax + serviceFee;
  // Each deduction is capped by what is still to pay, so the order of the calls decides who pays.
  // With 4100 due, a membership taking 400 and points taking 300 leave 3400 for the wallet.
  const take = (most: number) => {
    const taken = Math.min(Math.round(most), payable);
    payable -= taken;
    return taken;
  };
  const membership = take(subTotal * (plan?.discount ?? 0));
  // A point is worth a cent, and pays for a tenth of an order at most.
  const loyalty = take(purse ? Math.min((purse.pointsEarned - purse.pointsUsed) * rate, subTotal / 10) : 0);
  const wallet = take((purse?.wallet ?? 0) * rate);
  return {groups, subTotal, tax, serviceFee, membership, loyalty, wallet, payable};
}

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

/**
 * Without a primary address that has coordinates this is undefined, and `billOf` then treats every
 * vendor as in reach.
 */
function homeOf(user: User | undefined): Point | undefined {
  const home = user?.addresses.find(address => address.is_primary);
  return home && pointOf(home);
}
