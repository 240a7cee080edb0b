import {useSyncExternalStore} from 'react';
import type {CartDetail, LaundryDetails} from '@/domain/cart/records';
import type {Tip} from '@/domain/cart/tip';
import {selectSignedIn} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {GUEST} from '@/store/userKey';
import {createUserValue} from '@/store/userValue';

/** What the user has entered for an order. Where a field is missing, they have entered nothing. */
export type OrderEntries = {
  tip?: Tip;
  isGift?: boolean;
  note?: string;
  laundry?: Partial<LaundryDetails>;
  /** The dine-in table that was last sent to the server. */
  tableId?: number;
};

type Cart = Pick<CartDetail, 'id'>;

/**
 * The entries belong to one cart. They survive whatever it survives, such as a restart or an expired session, and end
 * with it. They are read through the functions below.
 */
export const orderEntries = createUserValue<OrderEntries & {cartId: Cart['id']}>('orderEntries');

const noEntries: OrderEntries = {};

export function getOrderEntries(cart: Cart | null | undefined): OrderEntries {
  const entries = orderEntries.get();
  return entries && String(entries.cartId) === String(cart?.id) ? entries : noEntries; // ids may be text
}

export const useOrderEntries = (cart: Cart | null | undefined) =>
  useSyncExternalStore(orderEntries.subscribe, () => getOrderEntries(cart));

export const changeOrderEntries = (cart: Cart, changes: OrderEntries) =>
  orderEntries.set({...getOrderEntries(cart), ...changes, cartId: cart.id});

/** Call it with the server's cart, or with null if that is empty. */
export function syncOrderEntries(cart: Cart | null) {
  const guestEntries = orderEntries.get(GUEST);
  if (guestEntries && selectSignedIn(AppStore.getState())) {
    if (cart) changeOrderEntries(cart, guestEntries); // a guest's cart is now the user's, perhaps with another id
    orderEntries.set(undefined, GUEST);
  }
  if (!cart) orderEntries.set(undefined);
}
