import {View} from 'react-native';
import {BillLine} from '@/components/bill/BillLine';
import {TipChooser} from '@/components/bill/TipChooser';
import type {CartDetail} from '@/domain/cart/records';
import {Strings} from '@/languages/strings';
import type {CartModel} from '@/models/cart/useCart';
import {useCardStyles} from '@/theme/cards';

export function Bill({cart, model}: {cart: CartDetail; model: CartModel}) {
  const styles = useCardStyles();
  const {tip, checkout} = model;
  return (
    <View style={styles.card}>
      <BillLine label={Strings.SUBTOTAL} amount={cart.gross_paybale_amount} isSubtotal />
      <BillLine label={Strings.WALLET} amount={cart.wallet_amount} />
      <BillLine label={Strings.LOYALTY} amount={cart.loyalty_amount} isDeduction />
      <BillLine label={Strings.WALLET} amount={cart.wallet_amount_used} isDeduction />
      <BillLine label={Strings.TOTALSUBSCRIPTION} amount={cart.total_subscription_discount} isDeduction />
      {cart.tip?.length && Number(cart.total_payable_amount) ? (
        <TipChooser
          options={cart.tip}
          tip={tip.selected}
          onSelect={tip.select}
          onChangeAmount={tip.setCustomAmount}
        />
      ) : null}
      <BillLine label={Strings.TAX_AMOUNT} amount={cart.total_tax} />
      <BillLine label={Strings.TOTAL_SERVICE_FEE} amount={cart.total_service_fee} />
      <BillLine label={Strings.AMOUNT_PAYABLE} amount={checkout.due} isTotal />
    </View>
  );
}
