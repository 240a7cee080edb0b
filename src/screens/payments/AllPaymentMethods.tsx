import {TryAgain} from '@/components/lists/TryAgain';
import {takesCard} from '@/domain/payment/options';
import {Strings} from '@/languages/strings';
import {useMethodChoice} from '@/models/payment/useMethodChoice';
import {usePaymentOptions} from '@/models/payment/usePaymentOptions';
import {useBusy} from '@/models/requests/useBusy';
import {cards} from '@/platform/cards';
import {openRoute} from '@/routing/navigate';
import {showAlert} from '@/utils/feedback/dialogs';
import {showError} from '@/utils/feedback/messages';
import {MethodChooser} from './MethodChooser';
import {PaymentForm} from './PaymentForm';

/** The cart's payment method picker. For a card it returns a token. */
export function AllPaymentMethods() {
  const {busy, run} = useBusy();
  const {data: options, isLoading, hasFailed, reload} = usePaymentOptions('cart');
  const choice = useMethodChoice();

  function select() {
    const selectedMethod = choice.selected;
    if (!selectedMethod) return showError(Strings.SELECTPAYEMNTMETHOD);
    // Parameters are merged, so the token of an earlier card has to be removed.
    if (!takesCard(selectedMethod)) return openRoute('Cart', {selectedMethod, tokenInfo: undefined});
    if (!choice.hasCard) return showError(Strings.NOT_ADDED_CART_DETAIL_FOR_PAYMENT_METHOD);
    void run(async () => {
      const {token, error} = await cards.createToken();
      if (token) openRoute('Cart', {selectedMethod, tokenInfo: token});
      else if (error) showAlert('', error, [{text: Strings.OK}]);
    });
  }

  return (
    <PaymentForm
      title={Strings.PAYMENT}
      busy={busy || isLoading}
      buttonText={Strings.SELECT}
      onSubmit={select}
    >
      {hasFailed ? <TryAgain onPress={reload} /> : null}
      {options ? <MethodChooser options={options} choice={choice} /> : null}
    </PaymentForm>
  );
}
