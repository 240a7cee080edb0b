/*
 * Lets the customer add a tip after delivery and reports on a tip payment already begun. The
 * choice lives in local state as a Tip, which the chooser edits and addTip validates before
 * opening the payment options route. The payment itself is followed by usePayment, keyed by the
 * order number, so its notice does not depend on the local choice.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {TipChooser} from '@/components/bill/TipChooser';
import {GradientButton} from '@/components/buttons/GradientButton';
import {PaymentNotice} from '@/components/payment/PaymentNotice';
import {nextTip, tipAmount, type Tip} from '@/domain/cart/tip';
import {isSet} from '@/domain/flag';
import {cents} from '@/domain/money';
import type {OrderRecord} from '@/domain/order/records';
import type {OrderDetailParams} from '@/domain/order/routeParams';
import {Strings} from '@/languages/strings';
import {tipPurpose} from '@/models/payment/purposes';
import {usePayment} from '@/models/payment/usePayment';
import {openRoute} from '@/routing/navigate';
import {selectPreferences} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useCardStyles} from '@/theme/cards';
import {showError, showSuccess} from '@/utils/feedback/messages';

/** Offers a tip on a delivered order that has none, and shows a tip whose payment is unfinished. */
export function TipOffer({order, params}: {order: OrderRecord; params: OrderDetailParams}) {
  const {card} = useCardStyles();
  const {tip_after_order} = useAppSelector(selectPreferences);
  const order_number = order.order_number ?? '';
  // A share of nothing is no suggestion.
  const isFree = cents(order.payable_amount) === 0;
  // With nothing payable, the tip starts as an empty custom amount, because there are no
  // suggestions to pick from; otherwise nothing is selected.
  const [tip, setTip] = useState<Tip>(isFree ? {option: 'custom', amount: ''} : null);
  const {notice} = usePayment(tipPurpose(order_number), {onDone: () => showSuccess(Strings.PAYMENT_SUCCESS)});

  function addTip() {
    const amount = tipAmount(tip);
    // No choice and an amount of zero both stop here with a message, so the payment route always
    // gets a usable amount.
    if (!tip || !amount) return showError(Strings.PLEASE_SELECT_VALID_OPTION);
    // Kept as written, such as "2.50", if that is a valid amount.
    const selectedTipAmount = Number(tip.amount) === amount ? tip.amount : amount;
    // The order id is written after the spread, so the loaded order's id wins over the one in the
    // params.
    openRoute('tipPaymentOptions', {
      data: {selectedTipAmount, order_number, order: {...params, orderId: order.id}},
    });
  }

  // The notice stands outside the condition and can show even when the offer is hidden. The offer
  // needs the preference switched on, no tip so far, and a non-empty order.tip, even for a free
  // order, whose chooser then gets no options.
  return (
    <>
      <PaymentNotice notice={notice} />
      {isSet(tip_after_order) && !cents(order.tip_amount) && order.tip?.length ? (
        <View style={[card, styles.offer]}>
          <TipChooser
            options={isFree ? [] : order.tip}
            tip={tip}
            onSelect={option => setTip(nextTip(tip, option))}
            onChangeAmount={amount => setTip({option: 'custom', amount})}
          />
          <GradientButton btnText={Strings.ADD_TIP} onPress={addTip} />
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({offer: {paddingTop: 6}});
