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

export const addCartLine = (line: AddToCartRequest) => syncBadge(Actions.addProductsToCart(line));

const removeCartLine = (line: CartLineRequest) => syncBadge(Actions.removeProductFromCart(line));

/** A quantity of 0 removes the line. */
export const setCartLineQuantity = (line: CartLineRequest, quantity: number) =>
  quantity > 0 ? syncBadge(Actions.increaseDecreaseItemQty({...line, quantity})) : removeCartLine(line);

export const clearCart = () => syncBadge(Actions.clearCart());

/** For a placed order: the server has emptied the cart, but its response does not contain it. */
export const resetCartBadge = () => Actions.cartItemQty({});
