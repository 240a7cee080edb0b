import {View} from 'react-native';
import {BillLine} from '@/components/bill/BillLine';
import {TipChooser} from '@/components/bill/TipChooser';
import type {CartDetail} from '@/domain/cart/records';
import {Strings} from '@/languages/strings';
import {useCardStyles} from '@/theme/cards';
import type {CartContentProps} from './CartFrame';

export function Bill({cart, model}: CartContentProps) {
  const styles = useCardStyles();
  return (
    <View style={styles.card}>
      <SubtotalAndDeductions cart={cart} />
      <CartTip cart={cart} model={model} />
      <BillLine label={Strings.TAX_AMOUNT} amount={cart.total_tax} />
      <BillLine label={Strings.TOTAL_SERVICE_FEE} amount={cart.total_service_fee} />
      <BillLine label={Strings.AMOUNT_PAYABLE} amount={model.checkout.due} isTotal />
    </View>
  );
}

export const SubtotalAndDeductions = ({cart}: {cart: CartDetail}) => (
  <>
    <BillLine label={Strings.SUBTOTAL} amount={cart.gross_paybale_amount} showsZero />
    <BillLine label={Strings.WALLET} amount={cart.wallet_amount} />
    <BillLine label={Strings.LOYALTY} amount={cart.loyalty_amount} isDeduction />
    <BillLine label={Strings.WALLET} amount={cart.wallet_amount_used} isDeduction />
    <BillLine label={Strings.TOTALSUBSCRIPTION} amount={cart.total_subscription_discount} isDeduction />
  </>
);

/** The tip chooser, if the cart suggests tips and there is something to pay. A tip that is charged is always shown. */
export function CartTip({cart, model: {tip}}: CartContentProps) {
  const isOffered = cart.tip?.length && Number(cart.total_payable_amount);
  if (!isOffered && !tip.selected) return null;
  return (
    <TipChooser
      options={cart.tip ?? []}
      tip={tip.selected}
      onSelect={tip.select}
      onChangeAmount={tip.setCustomAmount}
    />
  );
}
