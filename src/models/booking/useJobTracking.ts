import dayjs from 'dayjs';
import {useEffect, useEffectEvent} from 'react';
import {Actions} from '@/actions/actions';
import {requireData} from '@/api/apiError';
import {isCompleted} from '@/domain/booking/job';
import type {DispatchTracking} from '@/domain/order/records';
import type {OrderDetailParams} from '@/domain/order/routeParams';
import {orderState} from '@/domain/order/status';
import {trackingDetailUrl} from '@/domain/order/tracking';
import {Strings} from '@/languages/strings';
import {showApiError} from '@/models/requests/showApiError';
import {useRequest} from '@/models/requests/useRequest';
import {selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {showError} from '@/utils/feedback/messages';
import {useFocusPoll} from '@/utils/focus/useFocusPoll';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import {useSystemBack} from './useSystemBack';

const POLL_INTERVAL_MS = 3000;
const ORDER_POLL_INTERVAL_MS = 5000;

type Options = {
  /** Stops polling once the job is completed. It is then loaded once on each focus. */
  endsOnCompletion?: boolean;
  /** Called when the dispatcher's status text changes to a new one, including the first. */
  onStatusText: (text: string, job: DispatchTracking) => void;
  /** Leaves the screen. The system's back button calls it too. */
  leave: () => void;
};

/** Follows a ride or courier job while the screen is focused. */
export function useJobTracking(
  {orderId, orderDetail, orderStatus, selectedVendor}: OrderDetailParams,
  options: Options,
) {
  const isSignedIn = useAppSelector(selectSignedIn);

  async function load(previous: DispatchTracking | undefined): Promise<DispatchTracking> {
    const {data} = await Actions.getOrderDetailPickUp({
      order_id: orderId,
      new_dispatch_traking_url: trackingDetailUrl(orderDetail?.dispatch_traking_url),
    });
    const next = requireData(data);
    return {...next, tasks: next.tasks ?? previous?.tasks};
  }

  /** The dispatcher knows neither the time that a job was booked for nor that it was cancelled. The order does. */
  async function loadOrder() {
    const {data} = await Actions.getOrderDetail({order_id: orderId, vendor_id: selectedVendor?.id});
    const {vendors, scheduled_date_time: time} = requireData(data);
    return {
      status: vendors?.[0]?.order_status?.current_status,
      scheduledFor: time && dayjs(time).isAfter(dayjs()) ? time : undefined,
    };
  }

  const {data: job, ...request} = useRequest(load, {key: orderId, manual: true});
  const {data: order, ...orderRequest} = useRequest(loadOrder, {key: orderId, manual: true});
  const status = order?.status ?? orderStatus?.current_status;
  const isCancelled = orderState(status) === 'rejected';
  const isOver = isCancelled || isCompleted(job);
  const hasEnded = isCancelled || (isOver && Boolean(options.endsOnCompletion));
  useFocusPoll(request.fetch, POLL_INTERVAL_MS, {active: isSignedIn && !hasEnded, onError: showApiError});
  useFocusPoll(orderRequest.fetch, ORDER_POLL_INTERVAL_MS, {active: isSignedIn && !isOver});
  useOnFocus(() => {
    if (!isSignedIn) showError(Strings.UNAUTHORIZED_MESSAGE);
    else if (hasEnded) void request.reload();
  });

  useSystemBack(options.leave);

  const statusText = job?.order_details?.dispatcher_status;
  const announce = useEffectEvent(() => {
    if (statusText && job) options.onStatusText(statusText, job);
  });
  useEffect(() => announce(), [statusText]);

  return {
    job,
    /** The title of the order's status if the job was cancelled. */
    cancelledTitle: isCancelled ? (status?.title ?? Strings.REJECTED) : undefined,
    /** The time that the job was booked for, until then. */
    scheduledFor: isOver ? undefined : order?.scheduledFor,
    /** False for a job that is over or booked for later. Undefined until that is known. */
    needsDriverNow: isOver ? false : orderRequest.isLoading ? undefined : !order?.scheduledFor,
    isSignedIn,
    /** True if there is nothing to show because the first load has failed. */
    hasFailed: !job && request.hasFailed,
    retry: request.reload,
    setJob: request.setData,
    leave: options.leave,
  };
}

export type JobTracking = ReturnType<typeof useJobTracking>;
