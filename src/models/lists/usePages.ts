import {useState} from 'react';
import {showApiError} from '@/models/requests/showApiError';
import {createPager, type LoadPage, type Pages} from './pager';

type Options<Row> = {
  keyOf?: (row: Row) => string;
  /** Called when a page fails. Shows the error by default. */
  onError?: (error: unknown) => void;
};

/** Returns the state and methods of a paginated list. The methods use the `load` of the current render. */
export function usePages<Row>(load: LoadPage<Row>, {keyOf, onError = showApiError}: Options<Row> = {}) {
  const [pages, setPages] = useState<Pages<Row>>({
    rows: [],
    loading: true,
    refreshing: false,
    loadingMore: false,
    failed: false,
  });
  const [pager] = useState(() => createPager<Row>(setPages, {keyOf, onError}));
  return {
    ...pages,
    reset: () => pager.reset(load),
    refresh: () => pager.refresh(load),
    retry: () => pager.retry(load),
    revalidate: () => pager.revalidate(load),
    loadMore: () => pager.loadMore(load),
    poll: () => pager.poll(load),
    updateRows: pager.updateRows,
  };
}
