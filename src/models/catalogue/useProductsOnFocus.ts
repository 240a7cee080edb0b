import {useRef} from 'react';
import {useLoadOnFocus} from '@/models/lists/useLoadOnFocus';
import type {usePages} from '@/models/lists/usePages';
import {navigationRef} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {selectAuthToken} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import {countProductWrites, settledProductWrites} from './productWrites';

/** For this long after the user has left a list, its products count as current. */
const FRESH_MS = 5 * 60_000;

/** Changes when the products may have other wishlist flags or quantities in the cart. */
const rowsVersion = () => `${selectAuthToken(AppStore.getState())} ${countProductWrites()}`;

function getOpenProduct(): string | undefined {
  const route = navigationRef.getCurrentRoute();
  return route?.name === 'productDetail'
    ? String((route.params as RouteParams['productDetail']).data.id)
    : undefined;
}

/**
 * `useLoadOnFocus` for products. When the user returns, only one page is refetched: that of the product that was open,
 * or else the first. Soon after leaving, and with nothing changed, none is. A list that shows quantities in the cart
 * passes `reloadCart`, which updates all rows at once.
 */
export function useProductsOnFocus(
  pages: ReturnType<typeof usePages>,
  queryKey?: string,
  reloadCart?: () => Promise<unknown>,
) {
  const left = useRef({at: 0, version: '', product: undefined as string | undefined});
  useOnFocus(() => () => {
    left.current = {at: Date.now(), version: rowsVersion(), product: getOpenProduct()};
  });
  useLoadOnFocus(pages, queryKey, () => {
    const {at, version, product} = left.current;
    const isStale = Date.now() - at > FRESH_MS || (pages.failed && !pages.rows.length);
    const hasChanged = version !== rowsVersion();
    if (isStale || (hasChanged && !reloadCart)) void pages.revalidatePage(product, settledProductWrites());
    if (isStale || hasChanged) void reloadCart?.();
  });
}
