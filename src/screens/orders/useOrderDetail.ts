import {useState} from 'react';
import {Actions} from '@/actions/actions';
import {starsFor, withRating} from '@/domain/order/rating';
import type {OrderRecord, OrderVendorProduct} from '@/domain/order/records';
import type {OrderDetailParams} from '@/domain/order/routeData';
import {driverOf, trackingDetailUrl} from '@/domain/order/tracking';
import {Strings} from '@/languages/strings';
import {showApiError} from '@/models/requests/showApiError';
import type {Point} from '@/platform/position/types';
import {selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {createRequestTracker} from '@/utils/requestTracker';
import {useFocusPoll} from '@/utils/focus/useFocusPoll';

/** One order, as it is now, for as long as somebody looks at it. */
export function useOrderDetail({orderId, selectedVendor, orderDetail}: OrderDetailParams) {
  const isSignedIn = useAppSelector(selectSignedIn);
  const [order, setOrder] = useState<OrderRecord>();
  const [driver, setDriver] = useState<Point>();
  const [hasFailed, setFailed] = useState(false);
  const [latest] = useState(createRequestTracker);

  async function ask() {
    if (!isSignedIn) throw new Error(Strings.UNAUTHORIZED_MESSAGE);
    const page = orderDetail?.dispatch_traking_url || order?.vendors?.[0]?.dispatch_traking_url;
    const isLatest = latest.start();
    const {data} = await Actions.getOrderDetail({
      order_id: orderId,
      vendor_id: selectedVendor?.id,
      new_dispatch_traking_url: trackingDetailUrl(page),
    });
    if (!data || !isLatest()) return;
    setOrder(data);
    setDriver(was => driverOf(data.order_data) ?? was);
  }

  async function load() {
    try {
      await ask();
      setFailed(false);
    } catch (error) {
      setFailed(true);
      throw error;
    }
  }
  useFocusPoll(load, 5000, {onLost: showApiError});

  return {
    order,
    /** The last place that was known. */
    driver,
    hasFailed,
    retry() {
      setFailed(false);
      void load().catch(showApiError);
    },
    async rate(line: OrderVendorProduct, stars: number) {
      try {
        const {data} = await Actions.giveRating(starsFor(line, stars));
        latest.invalidate(); // an order that was read before knows nothing of it
        setOrder(now => now && withRating(now, line.product_id, data));
      } catch (error) {
        showApiError(error);
      }
    },
  };
}
