import type {StaticScreenProps} from '@react-navigation/native';
import {useState} from 'react';
import {recordNavigation, recordOutcome} from '@/models/payment/recordOutcome';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {attemptSlot, CART_ATTEMPT} from '@/store/attempt';
import {HostedPage} from './HostedPage';

/** The hosted payment page for the cart. It ends in the cart, which places the order if the page was paid. */
export function WebPayment({route}: StaticScreenProps<RouteParams['webPayment']>) {
  const {paymentUrl: url, paymentTitle} = route.params;
  const [slot] = useState(() => attemptSlot(CART_ATTEMPT));
  return (
    <HostedPage
      title={paymentTitle}
      page={url ? {url} : undefined}
      rule="path"
      delayMs={0}
      onNavigate={url => recordNavigation(slot, url)}
      record={outcome => recordOutcome(slot, outcome)}
      leave={() => openRoute('Cart', {redirectFrom: 'cart'})}
    />
  );
}
