import {useEffect, useEffectEvent} from 'react';
import {Actions, type HeaderOptions} from '@/actions/actions';
import {requireData} from '@/api/apiError';
import type {Brand} from '@/domain/catalogue/product';
import {rowsOf} from '@/domain/catalogue/rows';
import type {Vendor} from '@/domain/catalogue/vendor';
import {usePages} from '@/models/lists/usePages';
import {selectHomeQueryKey, selectServiceMode} from '@/store/selectors';
import {useAppSelector} from '@/store/store';

const PAGE_SIZE = 5;

type Options = HeaderOptions & {
  /** False leaves the service mode out of the query. */
  sendsMode?: boolean;
};

/**
 * Loads the vendors or brands of a home category. The back end filters by position only if `groups` has `place`;
 * by default `code` alone is sent.
 */
export function useCategoryRows<Row extends Vendor | Brand>(
  id: number,
  {sendsMode = true, ...headers}: Options = {},
) {
  const type = useAppSelector(selectServiceMode);
  const queryKey = useAppSelector(state => selectHomeQueryKey(state, type));
  const pages = usePages<Row>(async page => {
    const query = {limit: PAGE_SIZE, page, type: sendsMode ? type : undefined};
    const {data} = await Actions.getDataByCategoryId([id], query, headers);
    return rowsOf(requireData(data).listData) as Row[];
  });
  const reset = useEffectEvent(() => void pages.reset());
  useEffect(() => reset(), [id, queryKey]);
  return pages;
}
