import type {CartDetail} from '@/domain/cart/records';
import type {Numeric} from '@/domain/flag';
import type {OrderSummary} from '@/domain/order/records';
import {cents} from '@/domain/money';
import {paymentPath} from './path';
import type {PaymentOption} from './records';

/** What is to be ordered, as the customer saw it. */
export type Purchase = {
  /** The cart's lines, by their ids. */
  lines: number[];
  /** How many things of each vendor: tells the order that came of it from older ones. */
  goods: Record<string, number>;
  option: PaymentOption;
  addressId: number;
  tip: number;
  /** Its price, in cents. */
  due: number;
};

type Stage =
  /** The provider's page is open: it can be paid at any moment, or never. */
  | {is: 'paying'; pageUrl: string}
  /** That page said that it is paid: only the order is missing. Some providers give an empty id. */
  | {is: 'paid'; transactionId: string}
  /** An order left, or a charge that makes one, and no answer has come. With the payment, if there was one before. */
  | {is: 'sent'; sentAt: number; transactionId?: string};

/**
 * A payment or an order under way. It belongs to one user and one cart, and is written down before anything leaves
 * the phone, so that neither a dead network nor a restart can lead to a second payment or a lost order.
 *
 *     on a page:          paying → paid → sent → an order, or paid again
 *     in cash, by card:                   sent → an order, or nothing
 */
export type Attempt = Purchase & {stage: Stage};

/** Money was taken for which no order is known yet. */
export const isPaid = ({stage}: Pick<Attempt, 'stage'>): boolean =>
  stage.is !== 'paying' && stage.transactionId !== undefined;

/** What a cart costs with a tip, in cents. */
export const dueFor = (cart: Pick<CartDetail, 'total_payable_amount'>, tip: number) =>
  cents(cart.total_payable_amount) + cents(tip);

export const purchaseOf = (
  cart: CartDetail,
  {option, addressId, tip}: Pick<Purchase, 'option' | 'addressId' | 'tip'>,
): Purchase => ({lines: linesOf(cart), goods: goodsOf(cart), option, addressId, tip, due: dueFor(cart, tip)});

export const isEmptyCart = (cart: CartDetail | null | undefined): cart is null | undefined =>
  !cart?.products?.length;

/** Whether a cart still holds what was to be ordered. It may have been changed on another phone. */
export const isUntouched = ({lines, goods}: Purchase, cart: CartDetail | null): cart is CartDetail =>
  cart !== null && JSON.stringify([linesOf(cart), goodsOf(cart)]) === JSON.stringify([lines, goods]);

/** What the customer saw is what will be ordered, at the same price. */
export const isAsSeen = (purchase: Purchase, cart: CartDetail | null): boolean =>
  isUntouched(purchase, cart) && dueFor(cart, purchase.tip) === purchase.due;

/**
 * How much longer the back end may be busy with what was sent, in milliseconds: until then a full cart proves
 * nothing. A bank takes its time; an order alone is quick.
 */
export function patience(option: PaymentOption, sentAt: number, now: number): number {
  const most = paymentPath(option) === 'card' ? 10_000 : 4_000;
  return Math.min(most, Math.max(0, sentAt + most - now));
}

const sum = (counts: (Numeric | undefined)[]) =>
  counts.reduce<number>((total, count) => total + Number(count ?? 0), 0);

const linesOf = ({products = []}: CartDetail): Purchase['lines'] =>
  products.flatMap(group => group.vendor_products.map(line => line.id)).sort((a, b) => a - b);

const goodsOf = ({products = []}: CartDetail): Purchase['goods'] =>
  Object.fromEntries(
    products.map(group => [group.vendor_id, sum(group.vendor_products.map(line => line.quantity))]),
  );

/** The newest of these orders, if it holds what was in the cart. Each vendor's part is a row of its own. */
export function orderMadeOf({goods}: Purchase, rows: readonly OrderSummary[]): OrderSummary | undefined {
  const newest = Math.max(...rows.map(row => row.order_id));
  const parts = rows.filter(row => row.order_id === newest);
  const fits = parts.every(
    part => goods[part.vendor_id] === sum((part.product_details ?? []).map(item => item.qty)),
  );
  return fits && parts.length === Object.keys(goods).length ? parts[0] : undefined;
}
