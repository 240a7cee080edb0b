import {Actions} from '@/actions/actions';
import {ApiError, requireData} from '@/api/apiError';
import {ratingAfterSaving, ratingRequest, withRating} from '@/domain/order/rating';
import type {OrderRecord, OrderVendorProduct} from '@/domain/order/records';
import type {OrderDetailParams} from '@/domain/order/routeParams';
import {driverLocation, trackingDetailUrl} from '@/domain/order/tracking';
import {Strings} from '@/languages/strings';
import {showApiError} from '@/models/requests/showApiError';
import {useRequest} from '@/models/requests/useRequest';
import type {Point} from '@/platform/position/types';
import {selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useFocusPoll} from '@/utils/focus/useFocusPoll';

const POLL_INTERVAL_MS = 5000;

/** `driver` is the last known location: not every response has one. */
type TrackedOrder = {order?: OrderRecord; driver?: Point};

/** Loads an order and polls it while the screen is focused. */
export function useOrderDetail({orderId, selectedVendor, orderDetail}: OrderDetailParams) {
  const isSignedIn = useAppSelector(selectSignedIn);

  async function load(previous: TrackedOrder = {}): Promise<TrackedOrder> {
    if (!isSignedIn) throw new ApiError('refused', Strings.UNAUTHORIZED_MESSAGE);
    const trackingUrl =
      orderDetail?.dispatch_traking_url || previous.order?.vendors?.[0]?.dispatch_traking_url;
    const {data} = await Actions.getOrderDetail({
      order_id: orderId,
      vendor_id: selectedVendor?.id,
      new_dispatch_traking_url: trackingDetailUrl(trackingUrl),
    });
    const order = requireData(data ?? previous.order);
    return {order, driver: driverLocation(order.order_data) ?? previous.driver};
  }

  const request = useRequest(load, {manual: true});
  useFocusPoll(request.fetch, POLL_INTERVAL_MS, {onError: showApiError});

  return {
    ...request.data,
    hasFailed: request.hasFailed,
    retry: request.reload,
    async rate(line: OrderVendorProduct, stars: number) {
      try {
        const {data} = await Actions.giveRating(ratingRequest(line, stars));
        const rating = ratingAfterSaving(line, stars, data);
        request.setData(({order, driver}) => ({
          order: order && withRating(order, line.product_id, rating),
          driver,
        }));
      } catch (error) {
        showApiError(error);
      }
    },
  };
}
