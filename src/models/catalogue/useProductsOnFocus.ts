import {useRef} from 'react';
import {getAuthToken} from '@/api/rejectIfSessionChanged';
import {countCartChanges} from '@/models/cart/cartRequests';
import {useLoadOnFocus} from '@/models/lists/useLoadOnFocus';
import type {usePages} from '@/models/lists/usePages';
import {useOnFocus} from '@/utils/focus/useOnFocus';

/** For this long after the user has left a list, its products count as current. */
const FRESH_MS = 5 * 60_000;

/**
 * `useLoadOnFocus` for products, which stay as they are if the same user returns soon. A list that shows quantities in
 * the cart passes `reloadCart`.
 */
export function useProductsOnFocus(
  pages: ReturnType<typeof usePages>,
  queryKey?: string,
  reloadCart?: () => Promise<unknown>,
) {
  const left = useRef({at: 0, token: getAuthToken(), cartChanges: 0});
  useOnFocus(() => () => {
    left.current = {at: Date.now(), token: getAuthToken(), cartChanges: countCartChanges()};
  });
  useLoadOnFocus(pages, queryKey, () => {
    const {at, token, cartChanges} = left.current;
    const isStale =
      Date.now() - at > FRESH_MS || token !== getAuthToken() || (pages.failed && !pages.rows.length);
    if (isStale) void pages.revalidate();
    if (isStale || cartChanges !== countCartChanges()) void reloadCart?.();
  });
}
