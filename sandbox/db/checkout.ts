/*
 * Checks a cart, turns it into a placed order, and reverses the wallet and loyalty effects when a
 * part is refunded or an unpaid order is withdrawn. The cart, bill and address from `prepareOrder`
 * go straight into `completeCheckout`, which doesn't check them again, so the cart must not change
 * in between. Bill amounts are divided by the order's exchange rate before they reach the wallet.
 */
import {addressCoordinates} from './accounts';
import {calculateBill} from './bill';
import {findCart, emptyCart, getOrCreateCart} from './cart';
import {validateStock} from './cartValidation';
import type {ServiceMode} from './catalogue/types';
import {findOrder} from './orderQueries';
import {placeOrder} from './orders';
import {isPayLater} from './payments';
import {addWalletTransaction, getWallet} from './wallet';
import {notifyVendorOwner} from './pushes';
import type {Address, Bill, Cart, Order, OrderPart, Payment, Tenant, User, Database} from './types';

type CheckoutContext = {db: Database; tenant: Tenant; user: User; now: number; rate: number};

export type CheckoutInput = {
  addressId?: number;
  optionId: number;
  tip: number;
  mode?: ServiceMode;
  isGift?: boolean;
};

type PreparedOrder = {cart: Cart; bill: Bill; address: Address | undefined};

/** Validates the cart and returns everything needed to place the order, or an error message for the user. */
export function prepareOrder(context: CheckoutContext, input: CheckoutInput): PreparedOrder | string {
  const {user, now} = context;
  const cart = findCart({...context, device: ''});
  if (!cart?.lines.length) return 'Your cart is empty.';
  // Must come before the address check, which reads the mode, and before the bill is calculated
  // from the cart.
  if (input.mode) cart.mode = input.mode;
  const address = user.addresses.find(saved => saved.id === input.addressId);
  if (cart.mode === 'delivery' && !address) return 'Please choose an address.';
  const bill = calculateBill(cart, {...context, destination: address && addressCoordinates(address)});
  const undeliverable = bill.groups.find(group => !group.deliverable);
  if (undeliverable) return `${undeliverable.vendor.name} does not deliver to this address.`;
  // An unparseable date gives NaN. As `NaN > now` is false, a closed vendor is then refused even
  // if it takes preorders.
  const time =
    cart.schedule.schedule_type === 'schedule' ? Date.parse(cart.schedule.scheduled_date_time ?? '') : now;
  const closed = bill.groups.find(group => !group.open && !(group.vendor.takesPreorders && time > now));
  if (closed) return `${closed.vendor.name} is closed at the moment.`;
  const short = bill.groups
    .flatMap(group => group.items)
    .find(({product, variant}) => validateStock(cart, product, variant, 0));
  if (short) return 'Something in your cart has sold out in the meantime.';
  return {cart, bill, address};
}

/** Places the order, updates wallet, loyalty points and stock, and empties the cart. */
export function completeCheckout(
  context: CheckoutContext,
  input: CheckoutInput,
  {cart, bill, address}: PreparedOrder,
  payment?: Payment,
): Order {
  const {db, tenant, user, now, rate} = context;
  const placed = placeOrder(db, {
    tenantCode: tenant.code,
    userId: user.id,
    placedAt: now,
    mode: cart.mode,
    rate,
    bill,
    tip: input.tip,
    address: cart.mode === 'delivery' ? address : undefined,
    paymentOptionId: input.optionId,
    schedule: {...cart.schedule},
    isGift: Boolean(input.isGift),
    tables: cart.tables,
  });
  // Links payment and order in both directions. A non-empty `transactions` is what later tells
  // `refundPart` and `restoreUnpaidOrder` that the order was paid.
  if (payment) {
    payment.usedFor = placed.id;
    placed.transactions.push(payment.id);
  }
  const wallet = getWallet(db, user);
  // The amount is negative because money leaves the wallet. At a rate of 2, a wallet share of 500
  // debits 250.
  if (bill.wallet)
    addWalletTransaction(
      wallet,
      -Math.round(bill.wallet / rate),
      `Paid for order <b>#${placed.number}</b>`,
      now,
    );
  wallet.pointsUsed += Math.round(bill.loyalty / rate);
  // One point per 100 units paid after conversion: 2550 at a rate of 1 earns 26 points, because
  // 25.5 rounds up.
  wallet.pointsEarned += Math.round(bill.payable / rate / 100);
  for (const {line, product, variant} of bill.groups.flatMap(group => group.items)) {
    // Runs once per cart line, so two lines with the same variant both reduce its stock, which
    // stops at zero.
    if (product.has_inventory) variant.quantity = Math.max(0, variant.quantity - line.quantity);
  }
  emptyCart(cart);
  notifyVendorOwner(db, tenant, placed);
  return placed;
}

/** Refunds a rejected or cancelled part of an order to the wallet and restores its loyalty points. */
export function refundPart(
  {db, now}: Pick<CheckoutContext, 'db' | 'now'>,
  placed: Order,
  part: OrderPart,
): void {
  const customer = db.accounts.users.find(user => user.id === placed.userId);
  if (!customer) return;
  const {bill, parts, rate} = placed;
  // A part worth 3000 in a subtotal of 4000 gets 0.75 of everything. With a subtotal of zero the
  // parts share equally, which avoids dividing by zero.
  const share = bill.subTotal ? part.group.payable / bill.subTotal : 1 / parts.length;
  const prorate = (cents: number) => Math.round((cents * share) / rate);
  const wallet = getWallet(db, customer);
  wallet.pointsUsed -= prorate(bill.loyalty);
  // Wallet money was taken when the order was placed, but the payable amount and tip count only if
  // a transaction exists. With 500 from the wallet, 3000 payable, a tip of 200, a share of 0.75
  // and a rate of 1, the refund is 2775.
  const paid = bill.wallet + (placed.transactions.length ? bill.payable + placed.tip : 0);
  if (paid) addWalletTransaction(wallet, prorate(paid), `Refund for order <b>#${placed.number}</b>`, now);
}

/** Deletes an order whose payment page was left unpaid, and puts its lines back into the cart, if that is empty. */
export function restoreUnpaidOrder(context: CheckoutContext, number: string): void {
  const {db, tenant, user} = context;
  // All four conditions matter: they keep other users' orders and orders with a recorded payment
  // from being deleted.
  const unpaid = findOrder(
    db,
    tenant,
    each =>
      each.number === number &&
      each.userId === user.id &&
      isPayLater(each.paymentOptionId) &&
      !each.transactions.length,
  );
  if (!unpaid) return;
  db.sales.orders = db.sales.orders.filter(each => each !== unpaid);
  // The order has no transactions, so this returns only wallet money and loyalty points.
  for (const part of unpaid.parts) refundPart(context, unpaid, part);
  const cart = getOrCreateCart({...context, device: ''});
  if (!cart.lines.length)
    Object.assign(cart, {
      mode: unpaid.mode,
      schedule: unpaid.schedule,
      lines: unpaid.bill.groups.flatMap(group => group.items.map(item => item.line)),
    });
}
