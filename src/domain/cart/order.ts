import type {Numeric} from '@/domain/flag';
import {cents} from '@/domain/money';
import type {OrderSummary} from '@/domain/order/records';
import type {CartDetail, CartLine} from './records';
import type {PlaceOrderRequest} from './requests';

/** The cart and the checkout choices as the customer saw them. */
export type CartOrder = {
  /** Total quantity per vendor id, which is all that the order list shows of an order's contents. */
  goods: Record<string, number>;
  addressId: number;
  tip: number;
  /** The `amount` of a charge or page request. */
  amount: Numeric;
  /** Further fields of the order request. */
  fields?: Pick<PlaceOrderRequest, 'type' | 'is_gift'>;
};

export const isEmptyCart = (cart: CartDetail | null | undefined): cart is null | undefined =>
  !cart?.products?.length;

export const centsDue = (cart: Pick<CartDetail, 'total_payable_amount'>, tip: number) =>
  cents(cart.total_payable_amount) + cents(tip);

const sum = (counts: (Numeric | null | undefined)[]) =>
  counts.reduce<number>((total, count) => total + Number(count ?? 0), 0);

export const goodsOfCart = ({products}: CartDetail): CartOrder['goods'] =>
  Object.fromEntries(
    (products ?? []).map(group => [
      group.vendor_id,
      sum((group.vendor_products ?? []).map(line => line.quantity)),
    ]),
  );

/** `rows` are the order list's rows of one order, one per vendor. */
export const goodsOfOrder = (rows: readonly OrderSummary[]): CartOrder['goods'] =>
  Object.fromEntries(
    rows.map(row => [row.vendor_id, sum((row.product_details ?? []).map(item => item.qty))]),
  );

export const isSameGoods = (a: CartOrder['goods'], b: CartOrder['goods']) =>
  Object.keys({...a, ...b}).every(vendorId => a[vendorId] === b[vendorId]);

/** The lines of all vendors. */
export const cartLines = (cart: CartDetail | null | undefined): CartLine[] =>
  (cart?.products ?? []).flatMap(group => group.vendor_products ?? []);

const lineIds = (cart: CartDetail) =>
  cartLines(cart)
    .map(line => String(line.id))
    .sort();

/** False if the cart's lines or price have changed, for example on another device. */
export const isSameCart = (seen: CartDetail, current: CartDetail | null | undefined): boolean =>
  !isEmptyCart(current) &&
  centsDue(seen, 0) === centsDue(current, 0) &&
  lineIds(seen).join() === lineIds(current).join() &&
  isSameGoods(goodsOfCart(seen), goodsOfCart(current));
