import {useEffect, useId, useState} from 'react';
import {
  filterBody,
  isFiltered,
  isSorted,
  noFilter,
  type FilterGroup,
  type ProductFilterSelection,
} from '@/domain/catalogue/filter';
import {pushRoute} from '@/routing/navigate';

type SelectionListener = (selection: ProductFilterSelection) => void;

/**
 * The mounted lists by id. Route parameters must be plain data, so the filter screen gets an id instead of a callback.
 */
const listeners = new Map<string, SelectionListener>();

export const applyFilter = (listId: string, selection: ProductFilterSelection) =>
  listeners.get(listId)?.(selection);

/** Holds the filter and sort selection of one product list. */
export function useProductFilter(groups: readonly FilterGroup[]) {
  const listId = useId();
  const [selection, setSelection] = useState(noFilter);
  useEffect(() => {
    listeners.set(listId, setSelection);
    return () => void listeners.delete(listId);
  }, [listId]);

  const filtered = isFiltered(selection);
  const sorted = isSorted(selection);
  return {
    selection,
    setSelection,
    isFiltered: filtered,
    isSorted: sorted,
    /** The body of the filtered request, or undefined if the unfiltered request should be used. */
    body: filtered || sorted ? filterBody(groups, selection) : undefined,
    /** Opens the filter screen, by default with all groups. */
    open: (allFilters = groups) => pushRoute('filter', {data: {allFilters, selection, listId}}),
  };
}
