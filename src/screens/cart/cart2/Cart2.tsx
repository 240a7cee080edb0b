/*
 * Builds a cart screen around one model from useCart. CartFrame receives that model along with the
 * content, empty and address components, and Content passes it on to the rows, so they all act on
 * the same cart. The bill prints amounts from the cart record, except the payable total, which
 * comes from the checkout part of the model.
 */
import {Text, View} from 'react-native';
import {BillLine} from '@/components/bill/BillLine';
import {IconTextButton} from '@/components/buttons/IconTextButton';
import {DashedLine} from '@/components/DashedLine';
import {DividerLine} from '@/components/DividerLine';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {AddressModal2} from '@/components/places/AddressModal2';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {ungroupedMoney} from '@/domain/money';
import {Strings} from '@/languages/strings';
import {compactCart} from '@/models/cart/cartOptions';
import {useCart} from '@/models/cart/useCart';
import {useCardStyles} from '@/theme/cards';
import {ImageMap} from '@/theme/images';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {radius} from '@/theme/tokens';
import {CartTip} from '../Bill';
import {CartFrame, CartScroll, EmptyCart, type CartContentProps} from '../CartFrame';
import {NoteInput} from '../NoteInput';
import {PaymentRow} from '../PaymentRow';
import {ScheduleRow} from '../ScheduleRow';
import {CompactVendorGroup} from './CompactVendorGroup';

/** The cart of the second design. */
export function Cart2() {
  const {groupedBackground, background} = useTheme();
  // Call this once per screen and pass the result down, since the header, the frame and the rows
  // must share one model.
  const model = useCart(compactCart);
  // The loading state follows isUpdating for the whole screen, and the header's clear action needs
  // a loaded cart.
  return (
    <ScreenWrapper extendsUnderTabBar bgColor={groupedBackground} isLoadingB={model.isUpdating}>
      <HeaderBar
        centerTitle={Strings.CART}
        leftIcon={ImageMap.backArrow}
        isRightText={Boolean(model.cart)}
        onPressRightTxt={() => void model.clear()}
        headerStyle={{backgroundColor: background}}
      />
      <DividerLine />
      <CartFrame model={model} Content={Content} Empty={EmptyCart} AddressForm={AddressModal2} />
    </ScreenWrapper>
  );
}

/**
 * Kept at module level because CartFrame gets it as a component. Defined inside Cart2, it would be
 * a new type on each render, and React would remount the rows and lose their local state.
 */
function Content({model, cart}: CartContentProps) {
  const {checkout} = model;
  // Vendor groups are keyed by vendor_id, so a vendor may appear only once in cart.products.
  return (
    <CartScroll model={model}>
      {cart.products?.map(group => (
        <CompactVendorGroup key={group.vendor_id} group={group} model={model} />
      ))}
      <NoteInput details={model.details} placeholder={Strings.ANY_RESTAURANT_REQUESTS} />
      <Bill model={model} cart={cart} />
      <PaymentRow method={checkout.method} onPress={checkout.openMethods} />
      <ScheduleRow model={model} />
      <IconTextButton
        btnText={Strings.PLACE_ORDER}
        onPress={() => void checkout.placeOrder()}
        borderRadius={radius.lg}
      />
    </CartScroll>
  );
}

/**
 * Separate from the module '../Bill', from which this screen takes only CartTip.
 */
function Bill({model, cart}: CartContentProps) {
  const card = useCardStyles();
  const styles = useStyles();
  // The rule splits the cart's own amounts from the tip and the final total. The total is
  // checkout.due and is not summed from the lines above it.
  return (
    <View style={card.card}>
      <Text role="heading" style={[card.title, styles.title]}>
        {Strings.ORDER_DETAIL}
      </Text>
      <BillLine label={Strings.SUBTOTAL} amount={cart.gross_paybale_amount} showsZero />
      <BillLine label={Strings.WALLET} amount={cart.wallet_amount} format={ungroupedMoney} />
      <BillLine label={Strings.LOYALTY} amount={cart.loyalty_amount} isDeduction />
      <BillLine label={Strings.TOTAL_DISCOUNT} amount={cart.total_discount_amount} isDeduction />
      <BillLine label={Strings.TAX_AMOUNT} amount={cart.total_tax} />
      <DashedLine style={styles.rule} />
      <CartTip cart={cart} model={model} />
      <BillLine label={Strings.AMOUNT_PAYABLE} amount={model.checkout.due} isTotal />
    </View>
  );
}

const useStyles = makeStyles(() => ({
  title: {marginBottom: moderateScaleVertical(6)},
  rule: {marginVertical: moderateScaleVertical(8)},
}));
