import {useEffect, useEffectEvent} from 'react';
import {Actions} from '@/actions/actions';
import type {Brand} from '@/domain/catalogue/product';
import {rowsOf} from '@/domain/catalogue/rows';
import type {Vendor} from '@/domain/catalogue/vendor';
import {selectHomeQueryKey, selectServiceMode} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {usePages} from '@/models/lists/usePages';

const PAGE = 5;

/** What a home category lists, vendors or brands, for the place and the mode of the home page. */
export function useCategoryRows<Row extends Vendor | Brand>(id: number) {
  const type = useAppSelector(selectServiceMode);
  const question = useAppSelector(state => selectHomeQueryKey(state, type));
  const pages = usePages<Row>(async page => {
    const {data} = await Actions.getDataByCategoryId([id], {limit: PAGE, page, type});
    return rowsOf(data.listData) as Row[];
  });
  const ask = useEffectEvent(() => void pages.reset());
  useEffect(() => ask(), [id, question]);
  return pages;
}
