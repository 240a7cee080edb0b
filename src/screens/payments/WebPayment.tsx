import type {StaticScreenProps} from '@react-navigation/native';
import {DividerLine} from '@/components/DividerLine';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {parseSuccessUrl} from '@/domain/payment/outcome';
import {markPaid} from '@/models/checkout/paymentPage';
import {WebPage} from '@/platform/webPage';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';

/** The hosted payment page for the cart. On success it returns to the cart, which places the order. */
export function WebPayment({route}: StaticScreenProps<RouteParams['webPayment']>) {
  const {paymentUrl, paymentTitle} = route.params;

  function onNavigate(url: string) {
    // The initial URL never counts as a success.
    const paid = url === paymentUrl ? undefined : parseSuccessUrl(url);
    if (paid && markPaid(paid.transactionId)) openRoute('Cart', {redirectFrom: 'cart'});
  }

  return (
    <ScreenWrapper>
      <HeaderBar centerTitle={paymentTitle} />
      <DividerLine />
      {paymentUrl ? <WebPage url={paymentUrl} onNavigate={onNavigate} /> : null}
    </ScreenWrapper>
  );
}
