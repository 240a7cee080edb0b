import {ScrollView, Text} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {IconTextButton} from '@/components/buttons/IconTextButton';
import {DividerLine} from '@/components/DividerLine';
import {BackTitleHeaderBar} from '@/components/headers/BackTitleHeaderBar';
import {pullToRefresh} from '@/components/lists/pullToRefresh';
import {TryAgain} from '@/components/lists/TryAgain';
import {Animation} from '@/components/loaders/Animation';
import {PaymentNotice} from '@/components/payment/PaymentNotice';
import {AddressModal} from '@/components/places/AddressModal';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import type {CartDetail} from '@/domain/cart/records';
import {isSet} from '@/domain/flag';
import {Strings} from '@/languages/strings';
import {useCart, type CartModel, type CartOptions} from '@/models/cart/useCart';
import {KeyboardScroll} from '@/platform/keyboard';
import {LoaderAnimations} from '@/theme/animations';
import {gutter, moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {radius} from '@/theme/tokens';
import {AddressPickerModal} from './AddressPickerModal';
import {Bill} from './Bill';
import {CartHeader} from './CartHeader';
import {CartSkeleton} from './CartSkeleton';
import {PaymentRow} from './PaymentRow';
import {ScheduleRow} from './ScheduleRow';
import {VendorGroup} from './VendorGroup';

const classicCart: CartOptions = {
  checks: ['signIn', 'address', 'method', 'orderType', 'date', 'verification'],
  quantityStep: 'single',
};

/** The cart of the first design. */
export function Cart() {
  const {groupedBackground, background} = useTheme();
  const styles = useStyles();
  const model = useCart(classicCart);
  const {cart, address} = model;
  return (
    <ScreenWrapper
      extendsUnderTabBar
      bgColor={groupedBackground}
      isLoadingB={model.busy && cart !== undefined && !model.isRefreshing}
    >
      <BackTitleHeaderBar centerTitle={Strings.CART} noLeftIcon headerStyle={{backgroundColor: background}} />
      <DividerLine />
      <PaymentNotice notice={model.checkout.notice} style={styles.notice} />
      {cart ? (
        <CartContent model={model} cart={cart} />
      ) : model.hasFailed ? (
        <TryAgain onPress={() => void model.reload()} />
      ) : cart === undefined ? (
        <CartSkeleton />
      ) : (
        <EmptyCart model={model} />
      )}
      <AddressPickerModal
        isVisible={address.isPicking}
        onClose={address.close}
        openAddressModal={address.add}
        selectAddress={address.select}
        selectedAddress={address.address}
      />
      <AddressModal isVisible={address.isAdding} onClose={address.close} passLocation={address.save} />
    </ScreenWrapper>
  );
}

const useRefreshControl = ({isRefreshing, refresh}: CartModel) =>
  pullToRefresh(useTheme(), isRefreshing, refresh);

function CartContent({model, cart}: {model: CartModel; cart: CartDetail}) {
  const styles = useStyles();
  const {checkout} = model;
  const {bottom} = useSafeAreaInsets();
  return (
    <KeyboardScroll
      refreshControl={useRefreshControl(model)}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.page, {paddingBottom: bottom + moderateScaleVertical(24)}]}
    >
      <CartHeader model={model} cart={cart} />
      {cart.products?.map(group => (
        <VendorGroup key={group.vendor_id} group={group} model={model} />
      ))}
      <Bill cart={cart} model={model} />
      <PaymentRow method={checkout.method} onPress={checkout.openMethods} />
      <ScheduleRow schedule={model.schedule} onChange={model.setSchedule} />
      {isSet(cart.deliver_status) ? (
        <IconTextButton
          btnText={Strings.PLACE_ORDER}
          onPress={() => void checkout.placeOrder()}
          borderRadius={radius.lg}
        />
      ) : null}
    </KeyboardScroll>
  );
}

function EmptyCart({model}: {model: CartModel}) {
  const styles = useStyles();
  return (
    <ScrollView refreshControl={useRefreshControl(model)} contentContainerStyle={styles.empty}>
      <Animation source={LoaderAnimations.loaderSix} style={styles.animation} />
      <Text style={styles.emptyText}>{Strings.NOPRODUCTCART}</Text>
    </ScrollView>
  );
}

const useStyles = makeStyles(t => ({
  page: {
    paddingHorizontal: gutter,
    paddingTop: moderateScaleVertical(12),
    gap: moderateScaleVertical(12),
  },
  notice: {marginHorizontal: gutter, marginVertical: moderateScaleVertical(8)},
  empty: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: moderateScaleVertical(8)},
  animation: {width: moderateScale(100), height: moderateScale(100)},
  emptyText: t.type('medium', 14, t.textSecondary),
}));
