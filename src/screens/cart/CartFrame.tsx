/*
 * Chooses between the cart, a retry view, a skeleton and an empty view, and keeps the time and
 * address sheets mounted beside whichever one shows. A design supplies its own content, empty view
 * and address form as components, while the model supplies the state and the callbacks. The sheets
 * hold no open flag here: each one opens and closes as the model's fields change. CartScroll and
 * EmptyCart share the same pull to refresh, so the cart can be refreshed whether it has products
 * or not.
 */
import type {ComponentType, ReactNode} from 'react';
import {ScrollView, Text, type StyleProp, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {DateTimeSheet} from '@/components/dates/DateTimeSheet';
import {pullToRefresh} from '@/components/lists/pullToRefresh';
import {TryAgain} from '@/components/lists/TryAgain';
import {Animation} from '@/components/loaders/Animation';
import {PaymentNotice} from '@/components/payment/PaymentNotice';
import type {AddressModalProps} from '@/components/places/AddressSheet';
import type {CartDetail} from '@/domain/cart/records';
import {Strings} from '@/languages/strings';
import type {CartModel} from '@/models/cart/useCart';
import {KeyboardScroll} from '@/platform/keyboard';
import {LoaderAnimations} from '@/theme/animations';
import {gutter, moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {AddressPickerModal} from './AddressPickerModal';
import {CartSkeleton} from './CartSkeleton';

/**
 * The cart is passed separately from the model because CartFrame has already ruled out null and
 * undefined, so content can read it without a check.
 */
export type CartContentProps = {model: CartModel; cart: CartDetail};

/** An order can need several times, so the sheet names the one that it asks for. */
const TIME_TITLES = {
  scheduled_date_time: 'SELECTDATEANDTIME',
  schedule_pickup: 'SCEDULEPICKUP',
  schedule_dropoff: 'SCEDULEDROP',
} as const;

/**
 * These are component types, not elements, so the frame decides when to mount them and with which
 * props. Pass stable references, or their state is lost on a new render.
 */
type Props = {
  model: CartModel;
  Content: ComponentType<CartContentProps>;
  Empty: ComponentType<{model: CartModel}>;
  AddressForm: ComponentType<AddressModalProps>;
};

/** What every design has below its header: a pending payment, the cart and the sheets for a time and an address. */
export function CartFrame({model, Content, Empty, AddressForm}: Props) {
  const styles = useStyles();
  // The order of the checks below matters. A cart that is present wins even if hasFailed is true,
  // so a failure doesn't hide it. Without one, a failure comes before the undefined check, or the
  // skeleton would stay instead of the retry view. Undefined means not loaded yet, and null falls
  // through to Empty.
  const {cart, delivery} = model;
  // A defined timePicker is what opens the sheet, and its field selects the title: schedule_pickup
  // leads to Strings.SCEDULEPICKUP. Closing calls pickTime with no argument.
  const {timePicker, pickTime} = model.details;
  return (
    <>
      <PaymentNotice notice={model.checkout.notice} style={styles.notice} />
      {cart ? (
        <Content model={model} cart={cart} />
      ) : model.hasFailed ? (
        <TryAgain onPress={() => void model.reload()} />
      ) : cart === undefined ? (
        <CartSkeleton />
      ) : (
        <Empty model={model} />
      )}
      <DateTimeSheet
        visible={timePicker !== undefined}
        title={timePicker && Strings[TIME_TITLES[timePicker.field]]}
        date={timePicker?.date}
        minimumDate={timePicker?.minimumDate}
        onPick={model.selectTime}
        onClose={() => pickTime()}
      />
      <AddressPickerModal
        isVisible={delivery.isPicking}
        onClose={delivery.close}
        openAddressModal={delivery.add}
        selectAddress={delivery.select}
        selectedAddress={delivery.address}
      />
      <AddressForm isVisible={delivery.isAdding} onClose={delivery.close} passLocation={delivery.save} />
    </>
  );
}

/**
 * Only the two refresh members are required, so a caller needn't have a whole cart model.
 */
type ScrollProps = {
  model: Pick<CartModel, 'isRefreshing' | 'refresh'>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The scrolling column of cards, with pull to refresh. */
export function CartScroll({model, style, children}: ScrollProps) {
  const styles = useStyles();
  // The bottom inset is added to the padding so that the last card can scroll clear of the
  // screen's edge. The caller's style comes last in the array and can override either.
  const {bottom} = useSafeAreaInsets();
  return (
    <KeyboardScroll
      refreshControl={pullToRefresh(useTheme(), model.isRefreshing, model.refresh)}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.page, {paddingBottom: bottom + moderateScaleVertical(24)}, style]}
    >
      {children}
    </KeyboardScroll>
  );
}

/**
 * Uses a ScrollView although the content is short, since pull to refresh needs one. The flexGrow
 * in its style stretches the content to the full height, which lets it be centred.
 */
export function EmptyCart({model}: {model: CartModel}) {
  const styles = useStyles();
  return (
    <ScrollView
      refreshControl={pullToRefresh(useTheme(), model.isRefreshing, model.refresh)}
      contentContainerStyle={styles.empty}
    >
      <Animation source={LoaderAnimations.loaderSix} style={styles.animation} />
      <Text style={styles.emptyText}>{Strings.NOPRODUCTCART}</Text>
    </ScrollView>
  );
}

const useStyles = makeStyles(t => ({
  page: {paddingHorizontal: gutter, paddingTop: moderateScaleVertical(12), gap: moderateScaleVertical(12)},
  notice: {marginHorizontal: gutter, marginVertical: moderateScaleVertical(8)},
  empty: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: moderateScaleVertical(8)},
  animation: {width: moderateScale(100), height: moderateScale(100)},
  emptyText: t.type('medium', 14, t.textSecondary),
}));
