import {useRef} from 'react';
import {Actions} from '@/actions/actions';
import type {Product} from '@/domain/catalogue/product';
import {rowsOf} from '@/domain/catalogue/rows';
import {toggleWishlist} from '@/models/catalogue/wishlist';
import {useLoadOnFocus} from '@/models/lists/useLoadOnFocus';
import {usePages} from '@/models/lists/usePages';
import {selectAuthToken} from '@/store/selectors';
import {useAppSelector} from '@/store/store';

const PAGE_SIZE = 4;

/** The signed-in user's saved products. For a guest the list is empty and nothing is requested. */
export function useWishlist() {
  const token = useAppSelector(selectAuthToken);
  const pages = usePages<Product>(async page => (token ? loadPage(page) : []), {keyOf: ({id}) => String(id)});
  useLoadOnFocus(pages, token);

  // A removal moves every later product forward by one, so the next page alone would skip a product.
  const hasShifted = useRef(false);
  async function loadMore() {
    if (hasShifted.current) {
      hasShifted.current = false;
      await pages.revalidate();
    }
    await pages.loadMore();
  }

  const {updateRows, reset} = pages;
  async function remove(product: Product) {
    if ((await toggleWishlist(product)) === undefined) return;
    hasShifted.current = true;
    let remaining = 0;
    updateRows(rows => {
      const kept = rows.filter(({id}) => id !== product.id);
      remaining = kept.length;
      return kept;
    });
    // An empty list can't be scrolled to load the products of later pages.
    if (remaining === 0) await reset();
  }

  return {pages: {...pages, loadMore}, remove};
}

async function loadPage(page: number): Promise<Product[]> {
  const {data} = await Actions.getWishlistProducts({limit: PAGE_SIZE, page});
  // An entry outlives a product that the vendor has deleted.
  return rowsOf(data).flatMap(({product, product_id}) =>
    product ? [{...product, inwishlist: {product_id}}] : [],
  );
}
