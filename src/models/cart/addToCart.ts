import {Actions} from '@/actions/actions';
import {ApiError} from '@/api/failure';
import type {AddToCartRequest} from '@/domain/cart/requests';
import {selectServiceMode} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {offerToClearCart} from './clearCart';
import {showApiError} from '@/models/requests/showApiError';

type Added = Awaited<ReturnType<typeof Actions.addProductsToCart>>;

/**
 * The one road into the cart. Answers the cart's reply, or nothing when the product did not get in: the person has
 * then been told why. `busy` is on while the back end works, not while the person is asked something.
 */
export async function addToCart(
  product: Omit<AddToCartRequest, 'type'>,
  busy: (on: boolean) => void,
): Promise<Added | undefined> {
  busy(true);
  try {
    const reply = await Actions.addProductsToCart({...product, type: selectServiceMode(AppStore.getState())});
    Actions.cartItemQty(reply);
    busy(false);
    return reply;
  } catch (error) {
    busy(false);
    if (!(error instanceof ApiError) || error.kind !== 'cartConflict') {
      showApiError(error);
      return undefined;
    }
    return (await offerToClearCart(error.message)) ? addToCart(product, busy) : undefined;
  }
}
