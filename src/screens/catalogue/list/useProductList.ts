import {useState} from 'react';
import {brandGroups, sortGroup, variantGroups} from '@/domain/catalogue/filter';
import type {ProductListParams} from '@/domain/catalogue/routeData';
import {loadProducts} from '@/models/catalogue/productSource';
import {useFilteredProducts} from '@/models/catalogue/useFilteredProducts';
import {selectHomeData} from '@/store/selectors';
import {useAppSelector} from '@/store/store';

/** The products of one list, in pages or, for a vendor that sends its menu whole, one heading at a time. */
export function useProductList(list: ProductListParams) {
  const brands = useAppSelector(state => selectHomeData(state).brands);
  const [chosen, openPart] = useState<number>();
  const {pages, head, ...products} = useFilteredProducts(
    (filter, page) => loadProducts(list, filter, page),
    ({filterData}) => [...brandGroups(brands), sortGroup('most_purcahsed'), ...variantGroups(filterData)],
  );
  const {menu} = head;
  const part = menu?.find(({id}) => id === chosen) ?? menu?.[0];
  return {
    ...products,
    pages: menu ? {...pages, rows: pages.rows.slice(part?.from, part?.to), more: stay} : pages,
    /** Headings to choose among. Such a list has neither pages nor filter. */
    menu,
    part,
    openPart,
  };
}

const stay = async () => undefined;
