/*
 * Picks the search request that fits the scope's type and hands back the rows it finds.
 */
import {Actions} from '@/actions/actions';
import type {SearchResult} from '@/domain/catalogue/product';
import type {SearchParams} from '@/domain/catalogue/routeData';

const scopedSearches = {
  Category: Actions.onSearchByCategory,
  Vendor: Actions.onSearchByVendor,
  Brand: Actions.onSearchByBrand,
};

/** Searches within the scope, or everything if there is none. */
export async function fetchSearchResults(
  scope: SearchParams | undefined,
  body: Parameters<typeof Actions.onGlobalSearch>[0],
): Promise<readonly SearchResult[]> {
  const {data} = await (scope ? scopedSearches[scope.type]([scope.id], body) : Actions.onGlobalSearch(body));
  // An answer without data becomes an empty list, while a rejected request still reaches the
  // caller.
  return data ?? [];
}
