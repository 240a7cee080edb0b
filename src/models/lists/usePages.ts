import {useState} from 'react';
import {createPager, type LoadPage, type Pages} from './pager';
import {showApiError} from '@/models/requests/showApiError';

/** A paged list for a screen. `load` is the screen's question of this moment. */
export function usePages<Row>(load: LoadPage<Row>, {keyOf}: {keyOf?: (row: Row) => string} = {}) {
  const [pages, setPages] = useState<Pages<Row>>({
    rows: [],
    first: true,
    refreshing: false,
    loadingMore: false,
    failed: false,
  });
  const [pager] = useState(() => createPager<Row>(setPages, {keyOf, onError: showApiError}));
  return {
    ...pages,
    reset: () => pager.reset(load),
    refresh: () => pager.refresh(load),
    update: () => pager.update(load),
    more: () => pager.more(load),
    poll: () => pager.poll(load),
    change: pager.change,
  };
}
