import {Actions} from '@/actions/actions';
import type {Product} from '@/domain/catalogue/product';
import {Strings} from '@/languages/strings';
import {haptics} from '@/platform/haptics';
import {selectSignedIn} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {showError, showSuccess} from '@/utils/feedback/messages';
import {showApiError} from '@/models/requests/showApiError';

type Wished = Product['inwishlist'];

/** The back end turns the mark round at every call: a second tap before the answer would undo the first. */
const underWay = new Set<number>();

/**
 * A tap on a heart. Answers the product's new mark, or `undefined` when nothing changed; a guest is told to sign in.
 * A variant that stands in its product's place is wished for as the product.
 */
export async function toggleWishlist(
  product: Pick<Product, 'id' | 'product_id' | 'inwishlist'>,
): Promise<Wished> {
  const id = product.product_id ?? product.id;
  haptics.play('rigid');
  if (!selectSignedIn(AppStore.getState())) {
    showError(Strings.UNAUTHORIZED_MESSAGE);
    return undefined;
  }
  if (underWay.has(id)) return undefined;
  underWay.add(id);
  try {
    const reply = await Actions.updateProductWishListData([id]);
    showSuccess(reply.message);
    return product.inwishlist ? null : {product_id: id};
  } catch (error) {
    showApiError(error);
    return undefined;
  } finally {
    underWay.delete(id);
  }
}
