import {useState} from 'react';
import type {FilterBody, FilterGroup} from '@/domain/catalogue/filter';
import type {Product} from '@/domain/catalogue/product';
import {useLoadOnFocus} from '@/models/lists/useLoadOnFocus';
import {usePages} from '@/models/lists/usePages';
import {createRequestTracker} from '@/utils/requestTracker';
import {useProductFilter} from './useProductFilter';
import {toggleWishlist} from './wishlist';

type Page = {rows: readonly Product[]};

/**
 * A paginated product list with filtering, sorting and wishlist toggling. `meta` is the latest unfiltered page, from
 * which `getGroups` builds the filter groups.
 */
export function useFilteredProducts<Result extends Page>(
  load: (filter: FilterBody | undefined, page: number) => Promise<Result>,
  getGroups: (meta: Partial<Result>) => readonly FilterGroup[],
) {
  const [meta, setMeta] = useState<Partial<Result>>({});
  const filter = useProductFilter(getGroups(meta));
  const [tracker] = useState(createRequestTracker);

  const pages = usePages<Product>(async page => {
    const isLatest = tracker.start();
    const result = await load(filter.body, page);
    if (!filter.body && isLatest()) setMeta(result);
    return result.rows;
  });
  useLoadOnFocus(pages, JSON.stringify(filter.body));

  // Destructured so that `onToggleWishlist` depends only on this stable function and rows don't re-render.
  const {updateRows} = pages;
  async function onToggleWishlist(product: Product) {
    const inwishlist = await toggleWishlist(product);
    if (inwishlist === undefined) return;
    updateRows(rows => rows.map(row => (row.id === product.id ? {...row, inwishlist} : row)));
  }
  return {pages, meta, filter, onToggleWishlist};
}
