import type {CartDetail} from '@/domain/cart/records';
import type {Numeric} from '@/domain/flag';
import {cents} from '@/domain/money';
import type {OrderSummary} from '@/domain/order/records';
import {paymentPath} from './path';
import type {PaymentOption} from './records';

/** A snapshot of the cart and the checkout choices as the customer saw them. */
export type Purchase = {
  /** Cart line ids. */
  lines: number[];
  /** Total quantity per vendor id, used to recognise the resulting order in the order list. */
  goods: Record<string, number>;
  option: PaymentOption;
  addressId: number;
  tip: number;
  /** Amount to pay, in cents. */
  due: number;
};

type Stage =
  /** The hosted payment page is open. It may be paid at any time, or never. */
  | {is: 'paying'; pageUrl: string}
  /** The page reported success and the order has yet to be placed. Some providers return an empty id. */
  | {is: 'paid'; transactionId: string}
  /** The order or card charge was sent and has no response yet. `transactionId` is set if a page was paid before. */
  | {is: 'sent'; sentAt: number; transactionId?: string};

/**
 * A pending payment or order of one user. It is persisted before each request is sent, so that neither a network
 * failure nor a restart can cause a second payment or a lost order.
 *
 *     hosted page:   paying → paid → sent → placed, or back to paid
 *     cash or card:                  sent → placed, or cleared
 */
export type Attempt = Purchase & {stage: Stage};

/** True if the customer has paid and no order is confirmed yet. */
export const isPaid = ({stage}: Pick<Attempt, 'stage'>): boolean =>
  stage.is !== 'paying' && stage.transactionId !== undefined;

export const centsDue = (cart: Pick<CartDetail, 'total_payable_amount'>, tip: number) =>
  cents(cart.total_payable_amount) + cents(tip);

export const purchaseOf = (
  cart: CartDetail,
  {option, addressId, tip}: Pick<Purchase, 'option' | 'addressId' | 'tip'>,
): Purchase => ({
  lines: lineIdsOf(cart),
  goods: quantitiesByVendor(cart),
  option,
  addressId,
  tip,
  due: centsDue(cart, tip),
});

export const isEmptyCart = (cart: CartDetail | null | undefined): cart is null | undefined =>
  !cart?.products?.length;

/** False if the cart was changed since the snapshot, for example on another device. */
export const hasSameItems = ({lines, goods}: Purchase, cart: CartDetail | null): cart is CartDetail =>
  cart !== null &&
  JSON.stringify([lineIdsOf(cart), quantitiesByVendor(cart)]) === JSON.stringify([lines, goods]);

export const hasSameItemsAndPrice = (purchase: Purchase, cart: CartDetail | null): boolean =>
  hasSameItems(purchase, cart) && centsDue(cart, purchase.tip) === purchase.due;

/**
 * Returns how long the server may still be processing a sent request. Until then, a full cart does not prove that
 * the order failed. Card charges take longer than plain orders.
 */
export function remainingProcessingMs(option: PaymentOption, sentAt: number, now: number): number {
  const limit = paymentPath(option) === 'card' ? 10_000 : 4_000;
  return Math.min(limit, Math.max(0, sentAt + limit - now));
}

const sum = (counts: (Numeric | undefined)[]) =>
  counts.reduce<number>((total, count) => total + Number(count ?? 0), 0);

const lineIdsOf = ({products}: CartDetail): Purchase['lines'] =>
  (products ?? []).flatMap(group => (group.vendor_products ?? []).map(line => line.id)).sort((a, b) => a - b);

const quantitiesByVendor = ({products}: CartDetail): Purchase['goods'] =>
  Object.fromEntries(
    (products ?? []).map(group => [
      group.vendor_id,
      sum((group.vendor_products ?? []).map(line => line.quantity)),
    ]),
  );

/** Returns the newest order if its vendors and quantities match the purchase. An order has one row per vendor. */
export function findMatchingOrder(
  {goods}: Purchase,
  rows: readonly OrderSummary[],
): OrderSummary | undefined {
  const newest = Math.max(...rows.map(row => row.order_id));
  const parts = rows.filter(row => Number(row.order_id) === newest);
  const matches = parts.every(
    part => goods[part.vendor_id] === sum((part.product_details ?? []).map(item => item.qty)),
  );
  return matches && parts.length === Object.keys(goods).length ? parts[0] : undefined;
}
