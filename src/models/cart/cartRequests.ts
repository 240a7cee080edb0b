import {Actions, type HeaderOptions} from '@/actions/actions';
import type {CartCountSummary} from '@/domain/cart/records';
import type {AddToCartRequest, CartLineRequest} from '@/domain/cart/requests';
import type {ServiceMode} from '@/domain/home/records';
import {rejectIfSessionChanged} from '@/models/requests/rejectIfSessionChanged';
import {afterPendingUpdates} from './pendingUpdates';

// All requests that return the cart go through this module, so that the badge always shows the last response and
// never another user's cart.

async function syncBadge<Result extends CartCountSummary>(request: Promise<Result>): Promise<Result> {
  const response = await rejectIfSessionChanged(request);
  Actions.cartItemQty(response);
  return response;
}

export const fetchCart = (query?: {type: ServiceMode}, headers?: HeaderOptions) =>
  afterPendingUpdates(() => syncBadge(Actions.getCartDetail(query, headers)));

/** Reads the cart if the response lacks the item count. Not with `fetchCart`, which waits for adds in progress. */
export async function addCartLine(line: AddToCartRequest) {
  const response = await rejectIfSessionChanged(Actions.addProductsToCart(line));
  if ((response.data?.item_count ?? '') !== '') Actions.cartItemQty(response);
  else {
    const cart = syncBadge(Actions.getCartDetail({type: line.type}));
    await rejectIfSessionChanged(cart.catch(() => undefined)); // the product has been added even if this fails
  }
  return response;
}

const removeCartLine = (line: CartLineRequest) => syncBadge(Actions.removeProductFromCart(line));

/** A quantity of 0 removes the line. */
export const setCartLineQuantity = (line: CartLineRequest, quantity: number) =>
  quantity > 0 ? syncBadge(Actions.increaseDecreaseItemQty({...line, quantity})) : removeCartLine(line);

/** For a cart that the server has emptied: the response need not contain it. */
export const resetCartBadge = () => Actions.cartItemQty({});

export async function clearCart() {
  const response = await rejectIfSessionChanged(Actions.clearCart());
  resetCartBadge();
  return response;
}
