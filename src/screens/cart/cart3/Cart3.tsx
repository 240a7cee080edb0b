/*
 * Builds a cart screen from one useCart model, which CartFrame hands to Content for the rows.
 * While the cart is being cleared a skeleton replaces the rows, and while checkout is busy they
 * take no touches. The service time sheet stands outside the frame and is shown and closed through
 * the checkout part of the model.
 */
import {HeaderBar} from '@/components/headers/HeaderBar';
import {AddressModal3} from '@/components/places/AddressModal3';
import {ScheduleSheet} from '@/components/schedule/ScheduleSheet';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Strings} from '@/languages/strings';
import {fullCart} from '@/models/cart/cartOptions';
import {useCart} from '@/models/cart/useCart';
import {useCardStyles} from '@/theme/cards';
import {useTheme} from '@/theme/theme';
import {CartFrame, CartScroll, type CartContentProps} from '../CartFrame';
import {CartSkeleton} from '../CartSkeleton';
import {NoteInput} from '../NoteInput';
import {PaymentRow} from '../PaymentRow';
import {TableRow} from '../TableRow';
import {CartAddressRow} from './CartAddressRow';
import {CartEmptyContent} from './CartEmptyContent';
import {FoldingBill} from './FoldingBill';
import {LaundrySection} from './LaundrySection';
import {OrderButtons} from './OrderButtons';
import {GiftRow, TipCard} from './OrderOptions';
import {ProductRail} from './Rails';
import {VendorGroupCard} from './VendorGroupCard';

/** The cart of the third design. It shows progress on the control that was used, not in an overlay. */
export function Cart3() {
  const {groupedBackground} = useTheme();
  // The header, the frame and the sheet must share this one model, because each reads progress
  // that the others start.
  const model = useCart(fullCart);
  const {delivery, checkout} = model;
  // The clear action is hidden during clearing, so it cannot be sent twice, and during checkout,
  // so the cart is not emptied under an order being placed.
  return (
    <ScreenWrapper
      extendsUnderTabBar
      bgColor={groupedBackground}
      statusBarColor={groupedBackground}
      // An open address sheet covers those controls.
      isLoadingB={model.busy && (delivery.isPicking || delivery.isAdding)}
    >
      <HeaderBar
        centerTitle={Strings.CART}
        noLeftIcon
        isRightText={Boolean(model.cart) && !model.isClearing && !checkout.busy}
        onPressRightTxt={() => void model.clear()}
      />
      <CartFrame model={model} Content={Content} Empty={CartEmptyContent} AddressForm={AddressModal3} />
      <ScheduleSheet
        isVisible={checkout.isAskingServiceTimes}
        onClose={() => void checkout.closeServiceTimes()}
      />
    </ScreenWrapper>
  );
}

/**
 * A module-level component keeps its identity between renders, so the rows are not remounted and
 * the folded bill and similar local state survive an update.
 */
function Content({model, cart}: CartContentProps) {
  const {card} = useCardStyles();
  const {checkout, details} = model;
  // Must come after the hook above, since React needs the same hooks on each render.
  if (model.isClearing) return <CartSkeleton />;
  // Products are keyed by vendor_id, so that id has to be unique within the cart. The laundry
  // section depends on details.isLaundry, while the two product rails take their lists straight
  // from the cart.
  return (
    // The order has the values that were shown when it was submitted, so they must not change meanwhile.
    <CartScroll model={model} style={checkout.busy && {pointerEvents: 'none'}}>
      <CartAddressRow cart={cart} model={model} />
      <TableRow cart={cart} model={model} style={card} />
      {cart.products?.map(group => (
        <VendorGroupCard key={group.vendor_id} group={group} model={model} />
      ))}
      <NoteInput details={details} placeholder={Strings.SPECIAL_INSTRUCTION} />
      {details.isLaundry ? <LaundrySection details={details} /> : null}
      <TipCard cart={cart} model={model} />
      <GiftRow details={details} />
      <FoldingBill cart={cart} due={checkout.due} />
      <PaymentRow method={checkout.method} onPress={checkout.openMethods} />
      <OrderButtons cart={cart} model={model} />
      <ProductRail title={Strings.FREQUENTLY_BOUGHT_TOGETHER} products={cart.upSell_products} />
      <ProductRail title={Strings.YOU_MIGHT_INTERESTED} products={cart.crossSell_products} />
    </CartScroll>
  );
}
