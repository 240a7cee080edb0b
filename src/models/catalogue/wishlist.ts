import {useEffect, useEffectEvent} from 'react';
import {Actions} from '@/actions/actions';
import {rejectIfSessionChanged} from '@/api/rejectIfSessionChanged';
import type {Product} from '@/domain/catalogue/product';
import {Strings} from '@/languages/strings';
import {showApiError} from '@/models/requests/showApiError';
import {playHapticEffect} from '@/platform/haptics';
import {selectSignedIn} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {showError, showSuccess} from '@/utils/feedback/messages';
import {createObservable} from '@/utils/observable';

type Saveable = Pick<Product, 'id' | 'product_id' | 'inwishlist'>;
type WishlistChange = {id: number; inwishlist: Product['inwishlist']};

/** The back end saves products, not variants: a variant's heart is its parent's. */
const savedId = ({product_id, id}: Saveable) => Number(product_id ?? id);

/** Product ids with a request in flight. The endpoint toggles, so a second request would undo the first. */
const pendingIds = new Set<number>();
const lastChange = createObservable<WishlistChange | undefined>(undefined);

/** Runs `callback` after any screen has added a product to the wishlist or removed it. */
export function useOnWishlistChange(callback: (change: WishlistChange) => void) {
  const run = useEffectEvent(callback);
  useEffect(() => lastChange.subscribe(() => run(lastChange.get()!)), []);
}

/** Returns the product with its new heart, or unchanged if the change was to another one. */
export const withWishlistChange = <Row extends Saveable>(product: Row, change: WishlistChange): Row =>
  savedId(product) === change.id ? {...product, inwishlist: change.inwishlist} : product;

/** The next tap toggles what the server has, so the heart must show that. */
async function refreshHeart(id: number) {
  const {data} = await rejectIfSessionChanged(Actions.getProductDetailByProductId([id]));
  if (data?.products) lastChange.set({id, inwishlist: data.products.inwishlist});
}

/** Adds a product to the wishlist or removes it, and updates all open screens. Guests get a sign-in message. */
export async function toggleWishlist(product: Saveable) {
  const id = savedId(product);
  playHapticEffect('rigid');
  if (!selectSignedIn(AppStore.getState())) return showError(Strings.UNAUTHORIZED_MESSAGE);
  if (pendingIds.has(id)) return;
  pendingIds.add(id);
  try {
    const {message} = await rejectIfSessionChanged(Actions.updateProductWishListData([id]));
    showSuccess(message);
    lastChange.set({id, inwishlist: product.inwishlist ? null : {product_id: id}});
  } catch (error) {
    showApiError(error);
    await refreshHeart(id).catch(() => undefined); // only the response may have been lost
  } finally {
    pendingIds.delete(id);
  }
}
