import {useEffect, useId, useState} from 'react';
import {
  filterBody,
  isNarrowed,
  isSorted,
  noFilter,
  type FilterGroup,
  type ProductFilterSelection,
} from '@/domain/catalogue/filter';
import {pushRoute} from '@/routing/navigate';

type Answer = (selection: ProductFilterSelection) => void;

/** Lists that can be answered. Route parameters are plain data, so the filter screen is handed a name, not a function. */
const lists = new Map<string, Answer>();

export const answerFilter = (list: string, selection: ProductFilterSelection) => lists.get(list)?.(selection);

/** What a person chose to see of one product list, among the groups that it can be narrowed and sorted by. */
export function useProductFilter(groups: readonly FilterGroup[]) {
  const list = useId();
  const [selection, choose] = useState(noFilter);
  useEffect(() => {
    lists.set(list, choose);
    return () => void lists.delete(list);
  }, [list]);

  const narrowed = isNarrowed(selection);
  const sorted = isSorted(selection);
  return {
    selection,
    choose,
    isNarrowed: narrowed,
    isSorted: sorted,
    /** Of the filtered request; nothing while the plain one is to be sent. */
    body: narrowed || sorted ? filterBody(groups, selection) : undefined,
    /** Opens the filter screen, with all groups unless told otherwise. */
    open: (allFilters = groups) => pushRoute('filter', {data: {allFilters, selection, list}}),
  };
}
