import type {StaticScreenProps} from '@react-navigation/native';
import {DividerLine} from '@/components/DividerLine';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {paidPayment} from '@/domain/payment/outcome';
import {paymentDone} from '@/models/checkout/paymentPage';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {WebPage} from '@/platform/webPage';

/** A provider's page for the cart. Once it says that it is paid, the cart sends the order. */
export function WebPayment({route}: StaticScreenProps<RouteParams['webPayment']>) {
  const {paymentUrl, paymentTitle} = route.params;

  function follow(url: string) {
    // The page that was opened cannot be its own outcome.
    const paid = url === paymentUrl ? undefined : paidPayment(url);
    if (paid && paymentDone(paid.transactionId)) openRoute('Cart', {redirectFrom: 'cart'});
  }

  return (
    <ScreenWrapper>
      <HeaderBar centerTitle={paymentTitle} />
      <DividerLine />
      {paymentUrl ? <WebPage url={paymentUrl} onNavigate={follow} /> : null}
    </ScreenWrapper>
  );
}
