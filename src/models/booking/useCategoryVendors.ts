import {useEffect, useEffectEvent, useRef} from 'react';
import {Actions} from '@/actions/actions';
import type {CabVendor} from '@/domain/booking/records';
import type {StopPlace} from '@/domain/booking/stops';
import {rowsOf} from '@/domain/catalogue/rows';
import {useOnFocus} from '@/utils/focus/useOnFocus';

const PAGE = {limit: 5, page: 1};

type Options = {
  categoryId: number | undefined;
  pickUp: StopPlace | undefined;
  /** Asks for the vendors whose service area contains the pick-up. */
  sendsPickUp: boolean;
};

const keyOf = ({categoryId, pickUp, sendsPickUp}: Options) =>
  [categoryId, sendsPickUp && [pickUp?.latitude, pickUp?.longitude]].join();

async function fetchVendors({categoryId, pickUp, sendsPickUp}: Options): Promise<CabVendor[]> {
  if (!categoryId || (sendsPickUp && !pickUp)) return [];
  const values = sendsPickUp ? {latitude: pickUp?.latitude, longitude: pickUp?.longitude} : undefined;
  const {data} = await Actions.getDataByCategoryId([categoryId], PAGE, {values});
  return rowsOf(data?.listData) as CabVendor[];
}

/**
 * Loads a category's vendors in the background, on focus and whenever the request would differ. Returns a function
 * that waits for the vendors of a pick-up, and requests them again if the background request failed.
 */
export function useCategoryVendors(options: Options) {
  const latest = useRef<{key: string; vendors: Promise<CabVendor[]>}>(undefined);

  function getVendors(pickUp: StopPlace | undefined) {
    const current = {...options, pickUp};
    const key = keyOf(current);
    if (latest.current?.key === key) return latest.current.vendors;
    const request = {key, vendors: fetchVendors(current)};
    request.vendors.catch(() => {
      if (latest.current === request) latest.current = undefined;
    });
    latest.current = request;
    return request.vendors;
  }

  useOnFocus(() => {
    void getVendors(options.pickUp);
    return () => void (latest.current = undefined);
  });
  const prefetch = useEffectEvent(() => void getVendors(options.pickUp));
  const key = keyOf(options);
  useEffect(() => prefetch(), [key]);

  return getVendors;
}
