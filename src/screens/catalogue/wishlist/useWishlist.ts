import {useEffect, useEffectEvent} from 'react';
import {Actions} from '@/actions/actions';
import type {Product} from '@/domain/catalogue/product';
import {rowsOf} from '@/domain/catalogue/rows';
import {useProductsOnFocus} from '@/models/catalogue/useProductsOnFocus';
import {toggleWishlist} from '@/models/catalogue/wishlist';
import {usePages} from '@/models/lists/usePages';

const PAGE_SIZE = 4;

/** An entry outlives a product that the vendor has deleted. */
type Entry = {product_id: number; product?: Product | null};

/** The signed-in user's saved products. For a guest the list is empty and nothing is requested. */
export function useWishlist() {
  const pages = usePages<Entry>(loadPage, {keyOf: entry => String(entry.product_id), isPersonal: true});
  useProductsOnFocus(pages);
  const products = pages.rows.flatMap(({product}) => product ?? []);

  // An empty list can't be scrolled to load the products of later pages.
  const loadNextIfEmpty = useEffectEvent(() => {
    if (pages.rows.length && !products.length) void pages.loadMore();
  });
  useEffect(() => loadNextIfEmpty(), [pages.rows]);

  const {updateRows, reset} = pages;
  async function remove(product: Product) {
    if ((await toggleWishlist(product)) === undefined) return;
    let remaining = 0;
    updateRows(rows => {
      const kept = rows.filter(entry => entry.product?.id !== product.id);
      remaining = kept.length;
      return kept;
    });
    if (remaining === 0) await reset(); // later pages may have more products
  }

  return {pages: {...pages, rows: products}, remove};
}

async function loadPage(page: number): Promise<Entry[]> {
  const {data} = await Actions.getWishlistProducts({limit: PAGE_SIZE, page});
  return rowsOf(data).map(({product, product_id}) => ({
    product_id,
    product: product && {...product, inwishlist: {product_id}},
  }));
}
