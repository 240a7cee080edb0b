import {ApiError} from '@/api/apiError';
import type {AddToCartRequest} from '@/domain/cart/requests';
import {showApiError} from '@/models/requests/showApiError';
import {selectServiceMode} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {addCartLine} from './cartRequests';
import {offerToClearCart} from './offerToClearCart';

export type AddResponse = Awaited<ReturnType<typeof addCartLine>>;

/**
 * Adds a product, and offers to clear the cart if it conflicts. Resolves with undefined if the product was not
 * added; the error has then been shown. `setBusy` covers the request, not the dialog.
 */
export async function addToCart(
  product: Omit<AddToCartRequest, 'type'>,
  setBusy: (isBusy: boolean) => void,
  onCartCleared?: () => void,
): Promise<AddResponse | undefined> {
  setBusy(true);
  try {
    const response = await addCartLine({...product, type: selectServiceMode(AppStore.getState())});
    setBusy(false);
    return response;
  } catch (error) {
    setBusy(false);
    if (!(error instanceof ApiError) || error.kind !== 'cartConflict') {
      showApiError(error);
      return undefined;
    }
    if (!(await offerToClearCart(error.message))) return undefined;
    onCartCleared?.();
    return addToCart(product, setBusy, onCartCleared);
  }
}
