import {useNavigation, useRoute, type NavigationProp, type RouteProp} from '@react-navigation/native';
import {lockText} from '@/actions/unlessPaying';
import {ApiError} from '@/api/failure';
import {checkoutBlocker, type Check} from '@/domain/cart/checkout';
import type {CartDetail} from '@/domain/cart/records';
import {scheduleOf} from '@/domain/cart/schedule';
import {fromCents} from '@/domain/money';
import {dueFor, isPaid} from '@/domain/payment/attempt';
import {Strings} from '@/languages/strings';
import type {DeliveryAddressModel} from '@/models/places/useDeliveryAddress';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {useAttempt} from '@/store/attempt';
import {selectUser} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {showConfirm} from '@/utils/feedback/dialogs';
import {showError, showInfo, showSuccess} from '@/utils/feedback/messages';
import {checkOut, type Outcome} from './checkOut';
import type {TipModel} from './useTip';

export type CheckoutOptions = {
  /** What is asked before an order leaves, in this order. */
  checks: readonly Check[];
};

type Given = {
  options: CheckoutOptions;
  cart: CartDetail | null | undefined;
  tip: TipModel;
  address: DeliveryAddressModel;
  run: (job: () => Promise<unknown>) => Promise<boolean>;
  show: (cart: CartDetail | null) => void;
  reload: () => Promise<void>;
};

/** From PLACE ORDER to the order. What was begun before (a payment page, a payment) is carried on, never repeated. */
export function useCheckout({options, cart, tip, address: {address, pick}, run, show, reload}: Given) {
  const {params = {}} = useRoute<RouteProp<RouteParams, 'Cart'>>();
  const {setParams} = useNavigation<NavigationProp<RouteParams, 'Cart'>>();
  const user = useAppSelector(selectUser);
  const attempt = useAttempt();
  const method = attempt?.option ?? params.selectedMethod;

  /** A card's token pays once: another payment asks for the card again. */
  function dropCard() {
    if (params.tokenInfo) setParams({selectedMethod: undefined, tokenInfo: undefined});
  }

  /** On to the order, or to the page where it is paid first. */
  function proceedTo(outcome: Outcome) {
    if ('pageUrl' in outcome) {
      return openRoute('webPayment', {paymentUrl: outcome.pageUrl, paymentTitle: outcome.title});
    }
    if ('changed' in outcome) {
      show(outcome.changed);
      return showInfo(Strings.CART_CHANGED);
    }
    const {id, order_number} = outcome.placed;
    dropCard();
    show(null);
    openRoute('orderSuccess', {data: {orderDetail: {id, order_number}}});
    showSuccess(outcome.message);
  }

  async function send() {
    const wish = cart &&
      address &&
      method && {cart, option: method, cardToken: params.tokenInfo, addressId: address.id, tip: tip.amount};
    let outcome: Outcome | undefined;
    const isAnswered = await run(async () => {
      outcome = await checkOut(wish ?? undefined).catch((error: unknown) => {
        // Without a clear answer the card's token may still be good, and it never pays twice.
        if (error instanceof ApiError && error.kind === 'refused') dropCard();
        throw error;
      });
    });
    if (outcome) proceedTo(outcome);
    if (!isAnswered) await reload(); // sold out, closed, dearer: the cart says it
  }

  const stops: Record<Check, () => void> = {
    signIn: () => openRoute('outerScreen'),
    address: pick,
    method: () => showError(Strings.PLEASE_SELECT_PAYMENT_METHOD),
    orderType: () => showError(Strings.PLEASE_SELECT_ORDER_TYPE),
    date: () => showError(Strings.INVALID_SCHEDULED_DATE),
    verification: () => openRoute('verifyAccount', {data: {formCart: true}}),
  };

  return {
    method,
    /** What is left to do of a payment, and why lines, codes and tip stay as they are. An order on its way says nothing. */
    lock: attempt && (isPaid(attempt) || attempt.stage.is === 'paying') ? lockText(attempt) : undefined,
    /** What will be charged. */
    due: fromCents(dueFor(cart ?? {}, tip.amount)),
    proceedTo,

    /** Back from a payment page that reported success: nothing is asked any more. */
    comesFromPayment: params.redirectFrom === 'cart' && attempt !== undefined && isPaid(attempt),
    async completePayment() {
      setParams({redirectFrom: undefined});
      await send();
    },

    async placeOrder() {
      const draft = {user, address, method, schedule: cart ? scheduleOf(cart) : undefined};
      const blocker = checkoutBlocker(draft, options.checks, Date.now());
      if (blocker) return stops[blocker]();
      await send();
    },

    async openMethods() {
      if (!user?.auth_token) return showError(Strings.UNAUTHORIZED_MESSAGE);
      if (attempt?.stage.is === 'sent') return showInfo(lockText(attempt));
      const paysAgain = () => showConfirm('', Strings.PAY_AGAIN, {no: Strings.CANCEL, yes: Strings.CONFIRM});
      if (attempt?.stage.is !== 'paid' || (await paysAgain()))
        openRoute('allPaymentMethod', {data: {screenName: Strings.PAYMENT}});
    },
  };
}
