import {useState} from 'react';
import type {FilterBody, FilterGroup} from '@/domain/catalogue/filter';
import type {Product} from '@/domain/catalogue/product';
import {usePages} from '@/models/lists/usePages';
import {createRequestTracker} from '@/utils/requestTracker';
import {useProductFilter} from './useProductFilter';
import {useProductsOnFocus} from './useProductsOnFocus';
import {useOnWishlistChange, withWishlistChange} from './wishlist';

type Page = {rows: readonly Product[]};

/**
 * A paginated product list with filtering and sorting. `unfilteredPage` is the latest unfiltered page, from which
 * `getGroups` builds the filter groups.
 */
export function useFilteredProducts<Result extends Page>(
  load: (filter: FilterBody | undefined, page: number) => Promise<Result>,
  getGroups: (unfilteredPage: Partial<Result>) => readonly FilterGroup[],
  reloadCart?: () => Promise<unknown>,
) {
  const [unfilteredPage, setUnfilteredPage] = useState<Partial<Result>>({});
  const filter = useProductFilter(getGroups(unfilteredPage));
  const [tracker] = useState(createRequestTracker);

  async function loadPage(page: number) {
    const isLatest = tracker.start();
    const result = await load(filter.body, page);
    if (!filter.body && isLatest()) setUnfilteredPage(result);
    return result.rows;
  }
  const pages = usePages(loadPage, {keyOf: product => String(product.id)});
  useProductsOnFocus(pages, JSON.stringify(filter.body), reloadCart);
  useOnWishlistChange(change => pages.updateRows(rows => rows.map(row => withWishlistChange(row, change))));
  return {pages, unfilteredPage, filter};
}
