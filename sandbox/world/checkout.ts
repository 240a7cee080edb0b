/*
 * Takes a cart to an order and, where needed, back again. readyToOrder checks the cart and works
 * out the bill; order takes that result, writes the order down and changes purse, stock and cart.
 * payBack returns one part's share to the purse, and giveBack undoes an unpaid order by way of
 * payBack. Amounts on a bill are in the customer's currency, and dividing by the rate brings them
 * to that of the purse.
 */
import {pointOf} from './accounts';
import {billOf} from './bill';
import {cartOf, emptyCart, openCart} from './cart';
import type {ServiceMode} from './catalogue/records';
import {orderBy} from './orderBook';
import {placeOrder} from './orders';
import {moveMoney, purseOf} from './purse';
import {announceOrder} from './pushes';
import type {Address, Bill, Cart, Order, OrderPart, Payment, Tenant, User, World} from './records';

type Customer = {world: World; tenant: Tenant; user: User; now: number; rate: number};

export type Wish = {addressId?: number; optionId: number; tip: number; mode?: ServiceMode; isGift?: boolean};

export type Ready = {cart: Cart; bill: Bill; address: Address | undefined};

/** What stands in the way of an order, as a sentence for the customer; else all that it needs. */
export function readyToOrder(customer: Customer, wish: Wish): Ready | string {
  const {user, now} = customer;
  // The empty device doesn't matter here, as a user always decides the owner.
  const cart = cartOf({...customer, device: ''});
  if (!cart?.lines.length) return 'Your cart is empty.';
  // The mode is stored before the bill is made, because the address check and the order go by the
  // cart's mode. It stays even if a later check refuses.
  if (wish.mode) cart.mode = wish.mode;
  const address = user.addresses.find(entry => entry.id === wish.addressId);
  if (cart.mode === 'delivery' && !address) return 'Please choose an address.';
  const bill = billOf(cart, {...customer, to: address && pointOf(address)});
  const far = bill.groups.find(group => !group.inReach);
  if (far) return `${far.vendor.name} does not deliver to this address.`;
  // Without a schedule the time is now, which is not later than now, so a closed shop refuses. A
  // missing or unreadable date becomes NaN and refuses likewise; only a later time at a shop that
  // takes preorders gets past.
  const time =
    cart.schedule.schedule_type === 'schedule' ? Date.parse(cart.schedule.scheduled_date_time ?? '') : now;
  const closed = bill.groups.find(group => !group.open && !(group.vendor.takesPreorders && time > now));
  if (closed) return `${closed.vendor.name} is closed at the moment.`;
  return {cart, bill, address};
}

/** Writes the order down, takes wallet and points, and leaves the cart empty. */
export function order(
  customer: Customer,
  wish: Wish,
  {cart, bill, address}: Ready,
  payment?: Payment,
): Order {
  const {world, tenant, user, now, rate} = customer;
  const placed = placeOrder(world, {
    tenantCode: tenant.code,
    userId: user.id,
    placedAt: now,
    mode: cart.mode,
    rate,
    bill,
    tip: wish.tip,
    address: cart.mode === 'delivery' ? address : undefined,
    paymentOptionId: wish.optionId,
    schedule: {...cart.schedule},
    isGift: Boolean(wish.isGift),
    tables: cart.tables,
  });
  // Order and payment point to each other. payBack and giveBack tell a paid order by its
  // transactions.
  if (payment) {
    payment.usedFor = placed.id;
    placed.transactions.push(payment.id);
  }
  const purse = purseOf(world, user);
  // A wallet share of 3000 at rate 1.5 takes 2000 from the purse.
  if (bill.wallet)
    moveMoney(purse, -Math.round(bill.wallet / rate), `Paid for order <b>#${placed.number}</b>`, now);
  purse.pointsUsed += Math.round(bill.loyalty / rate);
  // One point for each hundred of the payable amount after conversion, rounded: 4550 at rate 1
  // earns 46.
  purse.pointsEarned += Math.round(bill.payable / rate / 100);
  for (const {line, product, variant} of bill.groups.flatMap(group => group.items)) {
    // Only counted stock goes down, and it stops at 0 when an article is sold beyond it.
    if (product.has_inventory) variant.quantity = Math.max(0, variant.quantity - line.quantity);
  }
  // The cart is emptied only after the order has taken over its mode, schedule and tables.
  emptyCart(cart);
  announceOrder(world, tenant, placed);
  return placed;
}

/** What was paid for a part that will not come goes to the wallet, and its points can be used again. */
export function payBack({world, now}: Pick<Customer, 'world' | 'now'>, placed: Order, part: OrderPart): void {
  const customer = world.accounts.users.find(user => user.id === placed.userId);
  if (!customer) return;
  const {bill, parts, rate} = placed;
  // A part's share is its portion of the subtotal: 1000 of 4000 is a quarter. When the subtotal is
  // 0, the parts share equally, which also avoids dividing by zero.
  const share = bill.subTotal ? part.group.payable / bill.subTotal : 1 / parts.length;
  const back = (cents: number) => Math.round((cents * share) / rate);
  const purse = purseOf(world, customer);
  purse.pointsUsed -= back(bill.loyalty);
  // Without a transaction only the wallet's amount was paid: a wallet amount of 800 and a share of
  // a quarter return 200 at rate 1.
  const paid = bill.wallet + (placed.transactions.length ? bill.payable + placed.tip : 0);
  if (paid) moveMoney(purse, back(paid), `Refund for order <b>#${placed.number}</b>`, now);
}

/** An order that was never paid goes back into the cart. */
export function giveBack(customer: Customer, number: string): void {
  const {world, tenant, user} = customer;
  const unpaid = orderBy(
    world,
    tenant,
    each => each.number === number && each.userId === user.id && !each.transactions.length,
  );
  // The order is taken out of the books below, so a second call with the same number ends here and
  // pays nothing twice.
  if (!unpaid) return;
  world.books.orders = world.books.orders.filter(each => each !== unpaid);
  for (const part of unpaid.parts) payBack(customer, unpaid, part);
  const cart = openCart({...customer, device: ''});
  // A cart that has been filled in the meantime is left as it is.
  if (!cart.lines.length)
    Object.assign(cart, {
      mode: unpaid.mode,
      schedule: unpaid.schedule,
      lines: unpaid.bill.groups.flatMap(group => group.items.map(item => item.line)),
    });
}
