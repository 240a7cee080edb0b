import type {StaticScreenProps} from '@react-navigation/native';
import {useState} from 'react';
import type {Outcome} from '@/domain/payment/outcome';
import type {AllInOnePaymentParams} from '@/domain/payment/routeParams';
import {pay} from '@/models/payment/pay';
import type {Purpose} from '@/models/payment/purpose';
import {planPurpose, tipPurpose, topUpPurpose} from '@/models/payment/purposes';
import {recordOutcome} from '@/models/payment/recordOutcome';
import {showApiError} from '@/models/requests/showApiError';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {attemptSlot} from '@/store/attempt';
import {HostedPage} from './HostedPage';

function leave(params: AllInOnePaymentParams) {
  if (params.action === 'tip') openRoute('orderDetail', params.order);
  else openRoute(params.action === 'wallet' ? 'wallet' : 'subscriptions');
}

function purposeOf(params: AllInOnePaymentParams): Purpose<unknown, unknown> {
  if (params.action === 'tip') return tipPurpose(params.order_number);
  return params.action === 'wallet' ? topUpPurpose : planPurpose;
}

/** The hosted page for a top-up, a tip or a plan. It sends the finishing call as soon as the page is paid. */
export function AllinonePyments({route}: StaticScreenProps<RouteParams['allInOnePayments']>) {
  const {data: params} = route.params;
  const purpose = purposeOf(params);
  const [slot] = useState(() => attemptSlot(purpose.key));

  function record(outcome: Outcome) {
    recordOutcome(slot, outcome);
    if (!outcome.isPaid) return undefined;
    // After a failure, the screen below shows the payment and offers to try again.
    return pay(purpose).then(
      () => true,
      (error: unknown) => {
        showApiError(error);
        return false;
      },
    );
  }

  return (
    <HostedPage
      title={params.title}
      page={params.paymentUrl ? {url: params.paymentUrl} : undefined}
      rule="either"
      delayMs={1500}
      record={record}
      leave={() => leave(params)}
    />
  );
}
