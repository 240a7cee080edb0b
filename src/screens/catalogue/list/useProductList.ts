import {useState} from 'react';
import {brandGroups, sortGroup, variantGroups} from '@/domain/catalogue/filter';
import {searchScopeOf, type ProductListParams} from '@/domain/catalogue/routeData';
import {Strings} from '@/languages/strings';
import {loadProducts} from '@/models/catalogue/productSource';
import {useFilteredProducts} from '@/models/catalogue/useFilteredProducts';
import {pushRoute} from '@/routing/navigate';
import {selectHomeData} from '@/store/selectors';
import {useAppSelector} from '@/store/store';

/** Loads a product list: paginated, or one section at a time for a vendor that sends its full menu. */
export function useProductList(list: ProductListParams) {
  const brands = useAppSelector(state => selectHomeData(state).brands);
  const [selectedId, selectSection] = useState<number>();
  const {pages, unfilteredPage, ...products} = useFilteredProducts(
    (filter, page) => loadProducts(list, filter, page),
    ({filterData}) => [...brandGroups(brands), sortGroup('most_purcahsed'), ...variantGroups(filterData)],
  );
  const {menu} = unfilteredPage;
  const section = menu?.find(({id}) => id === selectedId) ?? menu?.[0];
  return {
    ...products,
    title: list.name || list.translation?.[0]?.name,
    /** An empty store is still being prepared. A filter may only have left no products. */
    emptyText: products.filter.body ? Strings.NO_DATA_FOUND : Strings.NODATAFOUND,
    /** Opens the search within this list. */
    openSearch: () => pushRoute('SearchProductVendorItem', {data: searchScopeOf(list)}),
    pages: menu ? {...pages, rows: pages.rows.slice(section?.from, section?.to), loadMore: noop} : pages,
    /** The sections of a full menu. Such a list has no pagination and no filter. */
    menu,
    section,
    selectSection,
  };
}

const noop = async () => undefined;
