import {Actions} from '@/actions/actions';
import type {Product} from '@/domain/catalogue/product';
import {Strings} from '@/languages/strings';
import {showApiError} from '@/models/requests/showApiError';
import {playHapticEffect} from '@/platform/haptics';
import {selectSignedIn} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {showError, showSuccess} from '@/utils/feedback/messages';
import {recordProductWrite} from './productWrites';

type WishlistState = Product['inwishlist'];

/** Product ids with a request in flight. The endpoint toggles, so a second request would undo the first. */
const pendingIds = new Set<number>();

/**
 * Adds a product to the wishlist or removes it. Returns its new `inwishlist` value, or undefined if nothing changed.
 * Guests get a sign-in message. For a variant, its parent product is toggled.
 */
export async function toggleWishlist(
  product: Pick<Product, 'id' | 'product_id' | 'inwishlist'>,
): Promise<WishlistState> {
  const id = product.product_id ?? product.id;
  playHapticEffect('rigid');
  if (!selectSignedIn(AppStore.getState())) {
    showError(Strings.UNAUTHORIZED_MESSAGE);
    return undefined;
  }
  if (pendingIds.has(id)) return undefined;
  pendingIds.add(id);
  const request = Actions.updateProductWishListData([id]);
  recordProductWrite(request);
  try {
    const response = await request;
    showSuccess(response.message);
    return product.inwishlist ? null : {product_id: id};
  } catch (error) {
    showApiError(error);
    return undefined;
  } finally {
    pendingIds.delete(id);
  }
}
