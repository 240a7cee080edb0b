import {exchangeRate} from './money';
import type {Payment, Database, Tenant, User} from './types';

type PaymentOption = {id: number; code: string; title: string; title_lng: string; off_site: 0 | 1};

const option = (id: number, code: string, title: string, off_site: 0 | 1): PaymentOption => ({
  id,
  code,
  title,
  title_lng: title,
  off_site,
});

export const CASH = option(1, 'cod', 'Cash On Delivery', 0);
const HOSTED = option(3, 'checkout', 'Online payment', 1);
export const CARD = option(4, 'stripe', 'Credit/Debit Card', 0);
export const CHECKOUT_SHEET = {...option(10, 'razorpay', 'Razorpay', 0), title_lng: ''};

/** Gateways whose hosted page collects the payment after the order has been placed. */
const PAY_LATER = [
  option(6, 'payfast', 'Payfast', 1),
  option(7, 'mobbex', 'Mobbex', 1),
  option(8, 'yoco', 'Yoco', 1),
  option(9, 'paylink', 'Paylink', 1),
  option(12, 'simplify', 'Simplify', 1),
  option(13, 'square', 'Square', 1),
];

/** The third design's cart supports every gateway; the others only cash, card and the hosted page. */
export const cartOptions = (design: number) =>
  design === 3 ? [CASH, CARD, HOSTED, CHECKOUT_SHEET, ...PAY_LATER] : [CASH, CARD, HOSTED];
export const rideOptions = [CASH, CHECKOUT_SHEET];
export const walletOptions = [CARD, HOSTED, CHECKOUT_SHEET];
export const planOptions = [CARD, HOSTED];

const ALL_OPTIONS = [CASH, CARD, HOSTED, CHECKOUT_SHEET, ...PAY_LATER];
export const paymentOptionById = (id: number) => ALL_OPTIONS.find(each => each.id === id);
export const isPayLater = (id: number) => PAY_LATER.some(each => each.id === id);

type NewPayment = Omit<Payment, 'id' | 'state' | 'createdAt' | 'usedFor'>;

export function createPayment(db: Database, fields: NewPayment, id = `pay_${db.sales.nextId++}`): Payment {
  const payment: Payment = {...fields, id, state: 'open', createdAt: db.now(), usedFor: null};
  db.sales.payments.push(payment);
  return payment;
}

export const paymentById = (db: Database, id: string) => db.sales.payments.find(payment => payment.id === id);

/**
 * Charges a card token and returns the payment or an error message. `tok_declined…` is declined, `tok_slow…`
 * takes three seconds, and any other token succeeds at once. A token can be used only once.
 */
export async function charge(db: Database, token: string, fields: NewPayment): Promise<Payment | string> {
  if (paymentById(db, token)) return 'This card entry was used already. Please enter your card again.';
  const payment = createPayment(db, fields, token);
  if (token.startsWith('tok_slow')) await new Promise(resolve => setTimeout(resolve, 3000));
  payment.state = token.startsWith('tok_declined') ? 'refused' : 'paid';
  return payment.state === 'paid' ? payment : 'Your card was declined. Please try another one.';
}

type PayerContext = {db: Database; tenant: Tenant; user: User | undefined; headers: Headers};

export const payerOf = ({tenant, user, headers}: PayerContext) => ({
  tenantCode: tenant.code,
  userId: user!.id,
  rate: exchangeRate(headers),
});

/** The checkout sheet takes the money itself. The app's fake sheet says how much in the id: `sheet_1290_…`. */
const SHEET_ID = /^sheet_(\d+)_/;

/**
 * Returns the payment with this transaction id if it can pay for what costs `due.amount`, or else an error
 * message. The caller sets `usedFor`.
 */
export function redeemPayment(
  context: PayerContext,
  id: string | undefined,
  due: Pick<Payment, 'purpose' | 'optionId' | 'amount' | 'planSlug'>,
): Payment | string {
  const payer = payerOf(context);
  let payment = id ? paymentById(context.db, id) : undefined;
  const sheetCents = id && SHEET_ID.exec(id)?.[1];
  if (!payment && sheetCents) {
    payment = createPayment(context.db, {...payer, ...due, amount: Number(sheetCents)}, id);
    payment.state = 'paid';
  }
  if (payment?.state !== 'paid' || payment.userId !== payer.userId || payment.purpose !== due.purpose)
    return 'We have not received this payment.';
  if (payment.usedFor !== null) return 'This payment was used already.';
  if (payment.planSlug !== due.planSlug) return 'This payment is for another plan.';
  if (payment.amount !== due.amount || payment.rate !== payer.rate)
    return 'This payment does not match the amount due.';
  return payment;
}

type Discrepancy = {transaction?: string; order?: number; why: string};

/**
 * Lists violations of two rules: every paid cart payment belongs to exactly one order, and every order with
 * an online payment method is paid in full.
 */
export function auditPayments({sales}: Database): Discrepancy[] {
  const discrepancies: Discrepancy[] = [];
  for (const payment of sales.payments) {
    if (payment.purpose !== 'cart' || payment.state !== 'paid') continue;
    const orders = sales.orders.filter(order => order.transactions.includes(payment.id));
    if (orders.length !== 1)
      discrepancies.push({transaction: payment.id, why: `paid for ${orders.length} orders`});
  }
  for (const order of sales.orders) {
    const due = order.bill.payable + order.tip;
    const paid = sales.payments.filter(
      payment => order.transactions.includes(payment.id) && payment.state === 'paid',
    );
    const sum = paid.reduce((total, payment) => total + payment.amount, 0);
    if (
      order.paymentOptionId !== CASH.id &&
      due > 0 &&
      sum !== due &&
      !order.parts.every(part => part.rejected)
    ) {
      discrepancies.push({order: order.id, why: `costs ${due} cents, ${sum} were paid`});
    }
  }
  return discrepancies;
}
