import {sortGroup, variantGroups} from '@/domain/catalogue/filter';
import {
  loadCollection,
  type CollectionOptions,
  type CollectionOwner,
  type CollectionPage,
} from './collectionSource';
import {useFilteredProducts} from './useFilteredProducts';

export type CollectionModel = ReturnType<typeof useCollection>;

type Options = CollectionOptions & {
  /** For a list that shows quantities in the cart. `loadPage` runs around every page request. */
  cart?: {
    loadPage: (load: () => Promise<CollectionPage>) => Promise<CollectionPage>;
    reload: () => Promise<unknown>;
  };
};

/** The products of one brand or celebrity. `params` may hold as little as the id. */
export function useCollection(params: CollectionOwner, {cart, ...options}: Options) {
  const sort = sortGroup('most_purchased');
  const {unfilteredPage, ...products} = useFilteredProducts(
    (filter, page) => {
      const load = () => loadCollection(options, params.id, filter, page);
      return cart ? cart.loadPage(load) : load();
    },
    ({filterVariant}) => [sort, ...variantGroups(filterVariant ?? [])],
    cart?.reload,
  );
  return {
    ...products,
    /** True until the first response or failure. Later loads keep the banner and the sort bar on screen. */
    isLoading: products.pages.loading && !unfilteredPage.rows && !products.filter.body,
    title: displayName(params) || displayName(unfilteredPage.owner),
    /** The route's record, completed by the response. */
    owner: {...params, ...unfilteredPage.owner},
    sort,
    /** Sorting has its own sheet, so the filter screen only gets the variant groups. */
    openFilter: () => products.filter.open(variantGroups(unfilteredPage.filterVariant ?? [])),
  };
}

const displayName = (owner: CollectionOwner | null | undefined) =>
  owner?.name || owner?.translation?.[0]?.title;
