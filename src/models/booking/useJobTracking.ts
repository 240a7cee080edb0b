import {useEffect, useEffectEvent} from 'react';
import {Actions} from '@/actions/actions';
import {requireData} from '@/api/apiError';
import {isCompleted} from '@/domain/booking/job';
import type {DispatchTracking} from '@/domain/order/records';
import type {OrderDetailParams} from '@/domain/order/routeParams';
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

type Options = {
  /** Stops polling once the job is completed. It is then loaded once on each focus. */
  endsOnCompletion?: boolean;
  /** Called when the dispatcher's status text changes to a new one, including the first. */
  onStatusText: (text: string, job: DispatchTracking) => void;
  /** Leaves the screen. The system's back button calls it too. */
  leave: () => void;
};

/** Follows a ride or courier job while the screen is focused. */
export function useJobTracking({orderId, orderDetail}: OrderDetailParams, options: Options) {
  const isSignedIn = useAppSelector(selectSignedIn);

  async function load(previous: DispatchTracking | undefined): Promise<DispatchTracking> {
    const {data} = await Actions.getOrderDetailPickUp({
      order_id: orderId,
      new_dispatch_traking_url: trackingDetailUrl(orderDetail?.dispatch_traking_url),
    });
    const next = requireData(data);
    return {...next, tasks: next.tasks ?? previous?.tasks};
  }

  const {data: job, ...request} = useRequest(load, {key: orderId, manual: true});
  const hasEnded = Boolean(options.endsOnCompletion) && isCompleted(job);
  useFocusPoll(request.fetch, POLL_INTERVAL_MS, {active: isSignedIn && !hasEnded, onError: showApiError});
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
    isSignedIn,
    /** True if there is nothing to show because the first load has failed. */
    hasFailed: !job && request.hasFailed,
    retry: request.reload,
    setJob: request.setData,
    leave: options.leave,
  };
}

export type JobTracking = ReturnType<typeof useJobTracking>;
