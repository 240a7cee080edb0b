import {useNavigation, useRoute, type NavigationProp, type RouteProp} from '@react-navigation/native';
import {ApiError} from '@/api/apiError';
import {checkoutBlocker, type CheckoutCheck} from '@/domain/cart/checkout';
import {centsDue} from '@/domain/cart/order';
import type {CartDetail} from '@/domain/cart/records';
import {scheduleOf} from '@/domain/cart/schedule';
import {fromCents} from '@/domain/money';
import {isPaid, type Way} from '@/domain/payment/attempt';
import {isCash, isHosted} from '@/domain/payment/options';
import type {PaymentOption} from '@/domain/payment/records';
import {Strings} from '@/languages/strings';
import {resetCartBadge} from '@/models/cart/cartRequests';
import {usePayment} from '@/models/payment/usePayment';
import type {DeliveryAddressModel} from '@/models/places/useDeliveryAddress';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {selectUser} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {showError, showInfo, showSuccess} from '@/utils/feedback/messages';
import {cartDraft, cartPurpose} from './cartPurpose';
import type {TipModel} from './useTip';

export type CheckoutOptions = {
  /** The checks to run before ordering, in this order. */
  checks: readonly CheckoutCheck[];
};

type Dependencies = {
  options: CheckoutOptions;
  cart: CartDetail | null | undefined;
  tip: TipModel;
  address: DeliveryAddressModel;
  applyCart: (cart: CartDetail | null) => void;
  reload: () => Promise<void>;
};

const wayOf = (option: PaymentOption): Way =>
  isHosted(option) ? 'page' : isCash(option) ? 'direct' : 'card';

/** The checkout of the cart screen. A pending payment is resumed, never repeated. */
export function useCheckout({
  options,
  cart,
  tip,
  address: {address, openPicker},
  applyCart,
  reload,
}: Dependencies) {
  const {params = {}} = useRoute<RouteProp<RouteParams, 'Cart'>>();
  const {setParams} = useNavigation<NavigationProp<RouteParams, 'Cart'>>();
  const user = useAppSelector(selectUser);

  /** A card token is single-use: the next payment needs the card again. */
  function clearCardToken() {
    if (params.tokenInfo) setParams({selectedMethod: undefined, tokenInfo: undefined});
  }

  const payment = usePayment(cartPurpose, {
    onDone({order: {id, order_number}, message}) {
      clearCardToken();
      resetCartBadge();
      applyCart(null);
      openRoute('orderSuccess', {data: {orderDetail: {id, order_number}}});
      showSuccess(message);
    },
    onPage: (paymentUrl, {option}) => openRoute('webPayment', {paymentUrl, paymentTitle: option.title}),
    onError(error) {
      // After any other error the token may be unused, and reusing it cannot charge twice.
      const isRefusal = error instanceof ApiError && error.kind === 'refused';
      if (isRefusal && error.message !== Strings.CART_CHANGED) clearCardToken();
      void reload(); // the reloaded cart shows changes in stock, opening hours or prices
    },
  });
  const {attempt} = payment;
  const hasPaid = isPaid(attempt);
  const method = hasPaid ? attempt?.option : (params.selectedMethod ?? attempt?.option);

  const onBlocked: Record<CheckoutCheck, () => void> = {
    signIn: () => openRoute('outerScreen'),
    address: openPicker,
    method: () => showError(Strings.PLEASE_SELECT_PAYMENT_METHOD),
    orderType: () => showError(Strings.PLEASE_SELECT_ORDER_TYPE),
    date: () => showError(Strings.INVALID_SCHEDULED_DATE),
    verification: () => openRoute('verifyAccount', {data: {formCart: true}}),
  };

  return {
    method,
    busy: payment.busy,
    notice: payment.notice,
    /** The amount to pay, including the tip. */
    due: fromCents(centsDue(cart ?? {}, tip.amount)),

    /** True after a payment page reported success; the order is then placed without further checks. */
    hasReturnedFromPayment: params.redirectFrom === 'cart' && hasPaid,
    async completePayment() {
      setParams({redirectFrom: undefined});
      await payment.resume();
    },

    async placeOrder() {
      const draft = {user, address, method, schedule: cart ? scheduleOf(cart) : undefined};
      const blocker = checkoutBlocker(draft, options.checks, Date.now());
      if (blocker) return onBlocked[blocker]();
      if (hasPaid) return payment.resume();
      if (!cart || !address || !method) return;
      const choices = {option: method, way: wayOf(method), addressId: address.id, tip: tip.amount};
      await payment.pay(cartDraft(cart, {...choices, getCardToken: () => params.tokenInfo}));
    },

    openMethods() {
      if (!user?.auth_token) showError(Strings.UNAUTHORIZED_MESSAGE);
      else if (hasPaid) showInfo(Strings.CART_LOCKED);
      else openRoute('allPaymentMethod', {data: {screenName: Strings.PAYMENT}});
    },
  };
}
