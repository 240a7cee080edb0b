import {Actions, type HeaderOptions} from '@/actions/actions';
import {rejectIfSessionChanged} from '@/api/rejectIfSessionChanged';
import {isEmptyCart} from '@/domain/cart/order';
import type {CartDetail} from '@/domain/cart/records';
import type {AddToCartRequest, CartLineRequest} from '@/domain/cart/requests';
import type {ServiceMode} from '@/domain/home/records';
import {selectServiceMode} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {syncOrderEntries} from './orderEntries';
import {afterPendingUpdates, trackUpdate} from './pendingUpdates';

// All requests that return the cart go through this module, so that the badge always shows the last response and
// never another user's cart.

let sentChanges = 0;
let finishedChanges = 0;

/** How many changes of the cart have been sent since launch. */
export const countCartChanges = () => sentChanges;

/** Call it with every response that has the whole cart, and not only its summary. */
function storeCart(response: {data?: CartDetail | null}) {
  const {data} = response;
  const cart = data && (Number(data.item_count) || !isEmptyCart(data)) ? data : null;
  Actions.cartItemQty(cart ? response : {});
  syncOrderEntries(cart);
}

async function changeCart<Result>(request: Promise<Result>): Promise<Result> {
  sentChanges++;
  const response = await rejectIfSessionChanged(trackUpdate(request));
  finishedChanges++;
  return response;
}

async function readCart(...args: Parameters<typeof Actions.getCartDetail>) {
  const countBefore = finishedChanges;
  const response = await rejectIfSessionChanged(Actions.getCartDetail(...args));
  // A cart that was requested before the last change ended may lack that change.
  if (finishedChanges === countBefore) storeCart(response);
  return response;
}

export const fetchCart = (query?: {type: ServiceMode}, headers?: HeaderOptions) =>
  afterPendingUpdates(() => readCart(query, headers));

/** Reads the cart as a part of a change. `fetchCart` would wait for that change to finish. */
export const readChangedCart = () => readCart({type: selectServiceMode(AppStore.getState())});

/** Reads the cart if the response lacks the item count. */
export async function addCartLine(line: AddToCartRequest) {
  const response = await changeCart(Actions.addProductsToCart(line));
  if ((response.data?.item_count ?? '') !== '') Actions.cartItemQty(response);
  // The product has been added even if this fails.
  else await rejectIfSessionChanged(readChangedCart().catch(() => undefined));
  return response;
}

/** A quantity of 0 removes the line. Resolves with the changed cart, which is read if the response lacks it. */
export async function setCartLineQuantity(line: CartLineRequest, quantity: number) {
  const response = await changeCart(
    quantity > 0 ? Actions.increaseDecreaseItemQty({...line, quantity}) : Actions.removeProductFromCart(line),
  );
  if (!response.data) return {...response, data: (await readChangedCart()).data};
  storeCart(response);
  return response;
}

/** For a cart that the server has emptied: the response need not contain it. */
export function endCart() {
  sentChanges++;
  finishedChanges++;
  storeCart({});
}

export async function clearCart() {
  const response = await changeCart(Actions.clearCart());
  endCart();
  return response;
}
