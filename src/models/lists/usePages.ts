import {useState} from 'react';
import {showApiError} from '@/models/requests/showApiError';
import {useOnSignIn} from '@/models/requests/useOnSignIn';
import {selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {createPager, initialPages, type LoadPage, type Pages} from './pager';

type Options<Row> = {
  keyOf?: (row: Row) => string;
  /** Called when a page fails. Shows the error by default. */
  onError?: (error: unknown) => void;
  /** The rows belong to the signed-in user. A guest's list is empty. */
  isPersonal?: boolean;
};

/** Returns the state and methods of a paginated list. The methods use the `load` of the current render. */
export function usePages<Row>(
  loadPage: LoadPage<Row>,
  {keyOf, onError = showApiError, isPersonal = false}: Options<Row> = {},
) {
  const isSignedIn = useAppSelector(selectSignedIn);
  const load: LoadPage<Row> = isPersonal && !isSignedIn ? async () => [] : loadPage;
  const [pages, setPages] = useState<Pages<Row>>(initialPages);
  const [pager] = useState(() => createPager<Row>(setPages, {keyOf, onError}));
  useOnSignIn(() => {
    if (isPersonal) void pager.revalidate(load);
  });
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
