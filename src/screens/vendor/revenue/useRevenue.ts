import {useEffect, useEffectEvent, useState} from 'react';
import {Actions} from '@/actions/actions';
import type {RevenuePeriod} from '@/domain/order/store';
import {useOnSignIn} from '@/models/requests/useOnSignIn';
import {useRequest} from '@/models/requests/useRequest';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useOwnedStore} from '../useOwnedStore';
import {revenuePoints} from './chartData';

export function useRevenue() {
  const owned = useOwnedStore('Revenue');
  /** Without a period the back end chooses one. */
  const [period, setPeriod] = useState<RevenuePeriod | ''>('');
  const currency = useAppSelector(selectCurrency)?.id;
  const query = [period, owned.storeId, currency].join();

  // The revenue response doesn't name the stores, so they come with the first page of orders.
  const stores = useRequest(
    async () => {
      const page = {limit: 10, page: 1, selected_vendor_id: owned.storeId};
      const {data} = await Actions._getListOfVendorOrders(page, {groups: ['base']});
      owned.receiveStores(data?.vendor_list);
    },
    {key: `${period} ${owned.pickedId}`},
  );

  // Not keyed by the query, so that a failure keeps the last chart.
  const revenue = useRequest(
    async () => {
      const {data} = await Actions.getRevenueData({type: period, vendor_id: owned.storeId});
      return {query, points: revenuePoints(data)};
    },
    {manual: true},
  );
  const reload = useEffectEvent(() => void revenue.reload());
  useEffect(() => reload(), [query]);
  useOnSignIn(() => void revenue.reload());

  return {
    owned,
    period,
    togglePeriod: (tapped: RevenuePeriod) => setPeriod(tapped === period ? '' : tapped),
    points: revenue.data?.points,
    /** True until `points` are those of the current period, store and currency. */
    isStale: revenue.data?.query !== query,
    hasFailed: revenue.hasFailed || stores.hasFailed,
    retry: () => void Promise.all([stores.reload(), revenue.reload()]),
  };
}
