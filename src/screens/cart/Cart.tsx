/*
 * Builds one cart screen from a single cart model. The model goes to CartFrame, which picks what
 * to show and mounts Content only once a cart exists. Content then hands the same model on to the
 * rows, so an action in one of them reaches the state that the others read.
 */
import {IconTextButton} from '@/components/buttons/IconTextButton';
import {DividerLine} from '@/components/DividerLine';
import {BackTitleHeaderBar} from '@/components/headers/BackTitleHeaderBar';
import {AddressModal} from '@/components/places/AddressModal';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {isSet} from '@/domain/flag';
import {Strings} from '@/languages/strings';
import {classicCart} from '@/models/cart/cartOptions';
import {useCart} from '@/models/cart/useCart';
import {useTheme} from '@/theme/theme';
import {radius} from '@/theme/tokens';
import {Bill} from './Bill';
import {CartFrame, CartScroll, EmptyCart, type CartContentProps} from './CartFrame';
import {CartHeader} from './CartHeader';
import {PaymentRow} from './PaymentRow';
import {ScheduleRow} from './ScheduleRow';
import {VendorGroup} from './VendorGroup';

/** The cart of the first design. */
export function Cart() {
  const {groupedBackground, background} = useTheme();
  // The one useCart call of this screen. Its isUpdating flag goes to the wrapper, outside the
  // frame, so the header and the cart stay mounted during an update.
  const model = useCart(classicCart);
  return (
    <ScreenWrapper extendsUnderTabBar bgColor={groupedBackground} isLoadingB={model.isUpdating}>
      <BackTitleHeaderBar centerTitle={Strings.CART} noLeftIcon headerStyle={{backgroundColor: background}} />
      <DividerLine />
      <CartFrame model={model} Content={Content} Empty={EmptyCart} AddressForm={AddressModal} />
    </ScreenWrapper>
  );
}

/**
 * Kept at module level because CartFrame renders it as a component type: a function created on
 * each render would remount the column every time. Null products give no groups, and the order
 * button appears only when deliver_status is set.
 */
function Content({model, cart}: CartContentProps) {
  const {checkout} = model;
  return (
    <CartScroll model={model}>
      <CartHeader model={model} cart={cart} />
      {cart.products?.map(group => (
        <VendorGroup key={group.vendor_id} group={group} model={model} />
      ))}
      <Bill cart={cart} model={model} />
      <PaymentRow method={checkout.method} onPress={checkout.openMethods} />
      <ScheduleRow model={model} />
      {isSet(cart.deliver_status) ? (
        <IconTextButton
          btnText={Strings.PLACE_ORDER}
          onPress={() => void checkout.placeOrder()}
          borderRadius={radius.lg}
        />
      ) : null}
    </CartScroll>
  );
}
