import type {Payment, World} from './records';

export type PaymentOption = {id: number; code: string; title: string; title_lng: string; off_site: 0 | 1};

const option = (id: number, code: string, title: string, off_site: 0 | 1): PaymentOption => ({
  id,
  code,
  title,
  title_lng: title,
  off_site,
});

const CASH = option(1, 'cod', 'Cash On Delivery', 0);
const HOSTED = option(3, 'checkout', 'Online payment', 1);
const CARD = option(4, 'stripe', 'Credit/Debit Card', 0);
const SHEET = option(10, 'razorpay', 'Razorpay', 0);

/** Their pages collect the money after the order has been placed. */
const PAY_LATER = [
  option(6, 'payfast', 'Payfast', 1),
  option(7, 'mobbex', 'Mobbex', 1),
  option(8, 'yoco', 'Yoco', 1),
  option(9, 'paylink', 'Paylink', 1),
  option(12, 'simplify', 'Simplify', 1),
  option(13, 'square', 'Square', 1),
];

/** The third design's cart knows every gateway, the others know cash, card and the hosted page. */
export const cartOptions = (design: number) =>
  design === 3 ? [CASH, CARD, HOSTED, SHEET, ...PAY_LATER] : [CASH, CARD, HOSTED];
export const rideOptions = [CASH, SHEET];
export const walletOptions = [CARD, HOSTED, SHEET];
export const planOptions = [CARD, HOSTED];

const all = [CASH, CARD, HOSTED, SHEET, ...PAY_LATER];
export const optionById = (id: number) => all.find(each => each.id === id);
export const paysLater = (id: number) => PAY_LATER.some(each => each.id === id);

export function openPayment(
  world: World,
  fields: Omit<Payment, 'id' | 'state' | 'usedFor' | 'at'>,
  id = `pay_${world.books.nextId++}`,
): Payment {
  const payment: Payment = {...fields, id, state: 'open', usedFor: null, at: world.now()};
  world.books.payments.push(payment);
  return payment;
}

export const paymentById = (world: World, id: string) =>
  world.books.payments.find(payment => payment.id === id);

/**
 * The outcome of a card lies in its token: `tok_declined…` is refused, `tok_slow…` takes three seconds, any other
 * is charged at once. A token pays once.
 */
export async function charge(
  world: World,
  token: string,
  fields: Omit<Payment, 'id' | 'state' | 'usedFor' | 'at'>,
): Promise<Payment | string> {
  if (paymentById(world, token)) return 'This card entry was used already. Please enter your card again.';
  const payment = openPayment(world, fields, token);
  if (token.startsWith('tok_slow')) await new Promise(resolve => setTimeout(resolve, 3000));
  payment.state = token.startsWith('tok_declined') ? 'refused' : 'paid';
  return payment.state === 'paid' ? payment : 'Your card was declined. Please try another one.';
}

export type Discrepancy = {transaction?: string; order?: number; why: string};

/** Every online payment for a cart must have exactly one order, and every order that was to be paid online its payment. */
export function auditPayments({books}: World): Discrepancy[] {
  const found: Discrepancy[] = [];
  for (const payment of books.payments) {
    if (payment.purpose !== 'cart' || payment.state !== 'paid') continue;
    const orders = books.orders.filter(order => order.transactions.includes(payment.id));
    if (orders.length !== 1) found.push({transaction: payment.id, why: `paid for ${orders.length} orders`});
  }
  for (const order of books.orders) {
    const due = order.bill.payable + order.tip;
    const paid = books.payments.filter(
      payment => order.transactions.includes(payment.id) && payment.state === 'paid',
    );
    const sum = paid.reduce((total, payment) => total + payment.amount, 0);
    if (
      order.paymentOptionId !== CASH.id &&
      due > 0 &&
      sum !== due &&
      !order.parts.every(part => part.rejected)
    ) {
      found.push({order: order.id, why: `costs ${due} cents, ${sum} were paid`});
    }
  }
  return found;
}
