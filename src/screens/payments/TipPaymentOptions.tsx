import type {StaticScreenProps} from '@react-navigation/native';
import {View} from 'react-native';
import {BillLine} from '@/components/bill/BillLine';
import {TryAgain} from '@/components/lists/TryAgain';
import {PaymentNotice} from '@/components/payment/PaymentNotice';
import {cents} from '@/domain/money';
import {takesCard} from '@/domain/payment/options';
import {Strings} from '@/languages/strings';
import {tipPurpose} from '@/models/payment/purposes';
import {useMethodChoice} from '@/models/payment/useMethodChoice';
import {usePayment} from '@/models/payment/usePayment';
import {usePaymentOptions} from '@/models/payment/usePaymentOptions';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {useCardStyles} from '@/theme/cards';
import {showError} from '@/utils/feedback/messages';
import {MethodChooser} from './MethodChooser';
import {PaymentForm} from './PaymentForm';
import {showPaymentSuccess} from './showPaymentSuccess';

/** Pays a tip on a delivered order, by card or on a hosted page. */
export function TipPaymentOptions({route}: StaticScreenProps<RouteParams['tipPaymentOptions']>) {
  const {selectedTipAmount: amount, order_number, order} = route.params.data;
  const {card} = useCardStyles();
  const {data: options, isLoading, hasFailed, reload} = usePaymentOptions('wallet');
  const choice = useMethodChoice();
  const payment = usePayment(tipPurpose(order_number), {
    onDone() {
      showPaymentSuccess();
      openRoute('orderDetail', order);
    },
    onPage: (paymentUrl, {option: {title}}) =>
      openRoute('allInOnePayments', {
        data: {action: 'tip', paymentUrl, title, order_number, order},
      }),
  });

  function submit() {
    const {selected: option, getCardToken} = choice;
    if (!option) return showError(Strings.SELECTPAYEMNTMETHOD);
    const way = takesCard(option) ? 'card' : 'page';
    void payment.pay({
      option,
      way,
      cents: cents(amount),
      request: {amount, orderId: order.orderId},
      seen: 0, // a tip is only offered on an order without one
      getCardToken,
    });
  }

  return (
    <PaymentForm
      title={Strings.PAYMENT}
      busy={payment.busy || isLoading}
      buttonText={Strings.SELECT}
      onSubmit={submit}
    >
      <PaymentNotice notice={payment.notice} />
      <View style={card}>
        <BillLine label={Strings.TIP_AMOUNT} amount={amount} isTotal />
      </View>
      {hasFailed ? <TryAgain onPress={reload} /> : null}
      {options ? <MethodChooser options={options} choice={choice} postalCodeEnabled /> : null}
    </PaymentForm>
  );
}
