import {useEffect, useEffectEvent} from 'react';
import {Actions} from '@/actions/actions';
import type {Brand} from '@/domain/catalogue/product';
import {rowsOf} from '@/domain/catalogue/rows';
import type {Vendor} from '@/domain/catalogue/vendor';
import {usePages} from '@/models/lists/usePages';
import {selectHomeQueryKey, selectServiceMode} from '@/store/selectors';
import {useAppSelector} from '@/store/store';

const PAGE_SIZE = 5;

/** Loads the vendors or brands of a home category, for the current location and service mode. */
export function useCategoryRows<Row extends Vendor | Brand>(id: number) {
  const type = useAppSelector(selectServiceMode);
  const queryKey = useAppSelector(state => selectHomeQueryKey(state, type));
  const pages = usePages<Row>(async page => {
    const {data} = await Actions.getDataByCategoryId([id], {limit: PAGE_SIZE, page, type});
    return rowsOf(data.listData) as Row[];
  });
  const reset = useEffectEvent(() => void pages.reset());
  useEffect(() => reset(), [id, queryKey]);
  return pages;
}
