import {useEffect, useEffectEvent} from 'react';
import {Actions} from '@/actions/actions';
import type {Product} from '@/domain/catalogue/product';
import {rowsOf} from '@/domain/catalogue/rows';
import {useProductsOnFocus} from '@/models/catalogue/useProductsOnFocus';
import {useOnWishlistChange} from '@/models/catalogue/wishlist';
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
    if (!products.length) void pages.loadMore();
  });
  useEffect(() => loadNextIfEmpty(), [pages.rows]);

  useOnWishlistChange(({id, inwishlist}) => {
    if (inwishlist) void pages.revalidate();
    else pages.updateRows(rows => rows.filter(entry => Number(entry.product_id) !== id));
  });
  return {...pages, rows: products};
}

async function loadPage(page: number): Promise<Entry[]> {
  const {data} = await Actions.getWishlistProducts({limit: PAGE_SIZE, page});
  return rowsOf(data).map(({product, product_id}) => ({
    product_id,
    product: product && {...product, inwishlist: {product_id}},
  }));
}
