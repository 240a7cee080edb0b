import {useNavigation, useRoute, type NavigationProp, type RouteProp} from '@react-navigation/native';
import {cartLockMessage} from '@/actions/cartLock';
import {ApiError} from '@/api/apiError';
import {checkoutBlocker, type CheckoutCheck} from '@/domain/cart/checkout';
import type {CartDetail} from '@/domain/cart/records';
import {scheduleOf} from '@/domain/cart/schedule';
import {fromCents} from '@/domain/money';
import {centsDue, isPaid} from '@/domain/payment/attempt';
import {Strings} from '@/languages/strings';
import type {DeliveryAddressModel} from '@/models/places/useDeliveryAddress';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {useAttempt} from '@/store/attempt';
import {selectUser} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {showConfirm} from '@/utils/feedback/dialogs';
import {showError, showInfo, showSuccess} from '@/utils/feedback/messages';
import {checkOut, type CheckoutResult} from './checkOut';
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
  run: (job: () => Promise<unknown>) => Promise<boolean>;
  applyCart: (cart: CartDetail | null) => void;
  reload: () => Promise<void>;
};

/** The checkout of the cart screen. A pending payment is resumed, never repeated. */
export function useCheckout({
  options,
  cart,
  tip,
  address: {address, openPicker},
  run,
  applyCart: show,
  reload,
}: Dependencies) {
  const {params = {}} = useRoute<RouteProp<RouteParams, 'Cart'>>();
  const {setParams} = useNavigation<NavigationProp<RouteParams, 'Cart'>>();
  const user = useAppSelector(selectUser);
  const attempt = useAttempt();
  const method = attempt?.option ?? params.selectedMethod;

  /** A card token is single-use: the next payment needs the card again. */
  function clearCardToken() {
    if (params.tokenInfo) setParams({selectedMethod: undefined, tokenInfo: undefined});
  }

  function handleResult(result: CheckoutResult) {
    if ('pageUrl' in result) {
      return openRoute('webPayment', {paymentUrl: result.pageUrl, paymentTitle: result.title});
    }
    if ('changed' in result) {
      show(result.changed);
      return showInfo(Strings.CART_CHANGED);
    }
    const {id, order_number} = result.placed;
    clearCardToken();
    show(null);
    openRoute('orderSuccess', {data: {orderDetail: {id, order_number}}});
    showSuccess(result.message);
  }

  async function submit() {
    const input = cart &&
      address &&
      method && {cart, option: method, cardToken: params.tokenInfo, addressId: address.id, tip: tip.amount};
    let result: CheckoutResult | undefined;
    const succeeded = await run(async () => {
      result = await checkOut(input ?? undefined).catch((error: unknown) => {
        // After any other error the token may be unused, and reusing it cannot charge twice.
        if (error instanceof ApiError && error.kind === 'refused') clearCardToken();
        throw error;
      });
    });
    if (result) handleResult(result);
    if (!succeeded) await reload(); // the reloaded cart shows changes in stock, opening hours or prices
  }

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
    /** Explains why the cart is locked. Not shown while the request for an unpaid order is in flight. */
    lockMessage:
      attempt && (isPaid(attempt) || attempt.stage.is === 'paying') ? cartLockMessage(attempt) : undefined,
    /** The amount to pay, including the tip. */
    due: fromCents(centsDue(cart ?? {}, tip.amount)),
    handleResult,

    /** True after a payment page reported success; the order is then placed without further checks. */
    hasReturnedFromPayment: params.redirectFrom === 'cart' && attempt !== undefined && isPaid(attempt),
    async completePayment() {
      setParams({redirectFrom: undefined});
      await submit();
    },

    async placeOrder() {
      const draft = {user, address, method, schedule: cart ? scheduleOf(cart) : undefined};
      const blocker = checkoutBlocker(draft, options.checks, Date.now());
      if (blocker) return onBlocked[blocker]();
      await submit();
    },

    async openMethods() {
      if (!user?.auth_token) return showError(Strings.UNAUTHORIZED_MESSAGE);
      if (attempt?.stage.is === 'sent') return showInfo(cartLockMessage(attempt));
      const confirmPayAgain = () =>
        showConfirm('', Strings.PAY_AGAIN, {no: Strings.CANCEL, yes: Strings.CONFIRM});
      if (attempt?.stage.is !== 'paid' || (await confirmPayAgain()))
        openRoute('allPaymentMethod', {data: {screenName: Strings.PAYMENT}});
    },
  };
}
