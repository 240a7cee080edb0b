/*
 * Holds the state behind the top-up form and turns it into a payment. The input and the chosen
 * method are gathered first, and submit checks them, picks a way to pay and hands everything to
 * usePayment. From there the result comes back through callbacks: a finished payment opens the
 * wallet, and one that needs a web page opens that page.
 */
import {useState} from 'react';
import type {Numeric} from '@/domain/flag';
import {cents} from '@/domain/money';
import {payableAmount} from '@/domain/payment/amount';
import {isHosted, isRazorpay} from '@/domain/payment/options';
import {Strings} from '@/languages/strings';
import {fetchDeposits, topUpPurpose} from '@/models/payment/purposes';
import {useMethodChoice} from '@/models/payment/useMethodChoice';
import {usePayment} from '@/models/payment/usePayment';
import {usePaymentOptions} from '@/models/payment/usePaymentOptions';
import {useRequest} from '@/models/requests/useRequest';
import {openRoute} from '@/routing/navigate';
import {showError} from '@/utils/feedback/messages';
import {showPaymentSuccess} from '../showPaymentSuccess';

export function useTopUp() {
  /** Text as typed, or the number of a preset. */
  const [input, setInput] = useState<Numeric>('');
  const options = usePaymentOptions('wallet');
  /** From before the first press: a top-up that seemed to fail may still arrive, and must not be repeated then. */
  const deposits = useRequest(fetchDeposits);
  const choice = useMethodChoice();
  const payment = usePayment(topUpPurpose, {
    onDone() {
      showPaymentSuccess();
      openRoute('wallet');
    },
    onPage: (paymentUrl, {option: {title}}) =>
      openRoute('allInOnePayments', {data: {action: 'wallet', paymentUrl, title}}),
  });

  // The amount is checked before the method, so a form with neither filled in reports the amount.
  // Nothing reaches pay until both are present.
  function submit() {
    const amount = payableAmount(input);
    const {selected: option, getCardToken} = choice;
    if (amount === undefined) return showError(Strings.PLEASE_ENTER_OR_SELECT_AMOUNT);
    if (!option) return showError(Strings.PLEASE_SELECT_PAYMENT_METHOD);
    // Razorpay is tested first, so such an option gets 'sheet' even if it would also count as
    // hosted. Whatever is neither falls through to 'card'.
    const way = isRazorpay(option) ? 'sheet' : isHosted(option) ? 'page' : 'card';
    void payment.pay({
      option,
      way,
      cents: cents(amount),
      request: {amount},
      seen: deposits.data,
      getCardToken,
    });
  }

  return {input, setInput, options, choice, submit, busy: payment.busy, notice: payment.notice};
}
