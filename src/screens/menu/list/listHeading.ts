/*
 * Combines the route parameters with the loaded record, so that a list has a heading even before
 * its record arrives.
 */
import {searchScopeOf, type ProductListParams} from '@/domain/catalogue/routeData';
import type {ListedCategory, Vendor} from '@/domain/catalogue/vendor';

export type ListHeading = ReturnType<typeof listHeading>;

/** Returns what the headers show about a list. `record` is its vendor or category, once loaded. */
export function listHeading(
  params: ProductListParams,
  record: Partial<Vendor & ListedCategory> | null | undefined,
  listedId: number,
) {
  // The empty object stands in for a missing record: each field is then undefined and the
  // fallbacks below apply.
  const {name, translation, categoriesList, banner, icon, share_link} = record ?? {};
  // Names from the route win over the record's, so a title taken from them doesn't change on
  // loading.
  return {
    title: params.name || params.categoryInfo?.name || translation?.[0]?.name || name || '',
    subtitle: categoriesList,
    picture: banner?.image_path ? banner : icon,
    searchScope: searchScopeOf({...params, id: listedId}),
    shareLink: share_link ? `${share_link}?data=${encodeURIComponent(JSON.stringify(params))}` : undefined,
  };
}
