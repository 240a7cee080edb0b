/*
 * Takes a press of the order button through the design's checks and then into a payment. The first
 * check that fails opens its remedy and ends the press; otherwise a paid attempt is resumed or a
 * new draft is paid. Results return through the callbacks given to `usePayment`: an order ends the
 * cart and opens the next screen, a payment page is opened, and an error reloads the cart. After a
 * payment page has reported success, `completePayment` finishes the order without going through
 * the checks again.
 */
import {useNavigation, useRoute, type NavigationProp, type RouteProp} from '@react-navigation/native';
import {useState} from 'react';
import {ApiError} from '@/api/apiError';
import {checkoutBlocker, type CheckoutCheck, type CheckoutDraft} from '@/domain/cart/checkout';
import {cartLines, centsDue} from '@/domain/cart/order';
import type {CartDetail} from '@/domain/cart/records';
import {missingTime, pastTime} from '@/domain/cart/schedule';
import {needsStart} from '@/domain/menu/serviceSlots';
import {fromCents} from '@/domain/money';
import {isPaid} from '@/domain/payment/attempt';
import {Strings} from '@/languages/strings';
import {endCart} from '@/models/cart/cartRequests';
import {getOrderEntries} from '@/models/cart/orderEntries';
import type {OrderDetailsModel} from '@/models/cart/useOrderDetails';
import {usePayment} from '@/models/payment/usePayment';
import type {DeliveryAddressModel} from '@/models/places/useDeliveryAddress';
import {useBusy} from '@/models/requests/useBusy';
import {openRoute, openTarget} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {selectUser} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {showError, showInfo, showSuccess} from '@/utils/feedback/messages';
import {cartPurpose} from './cartPurpose';
import type {CheckoutOptions} from './checkoutOptions';
import {designDraft} from './designDraft';
import {placedOrderTarget, successTarget} from './placedOrderTarget';
import {useCartMethod} from './useCartMethod';
import type {TipModel} from './useTip';

type Dependencies = {
  options: CheckoutOptions;
  cart: CartDetail | null | undefined;
  tip: TipModel;
  details: OrderDetailsModel;
  delivery: DeliveryAddressModel;
  /**
   * Receives null once an order is placed, which empties the screen without waiting for a reload.
   */
  applyCart: (cart: CartDetail | null) => void;
  reload: () => Promise<void>;
};

/** The checkout of the cart screens. A pending payment is resumed, never repeated. */
export function useCheckout({
  options,
  cart,
  tip,
  details,
  delivery: {address, openPicker},
  applyCart,
  reload,
}: Dependencies) {
  const {params} = useRoute<RouteProp<RouteParams, 'Cart'>>();
  const {setParams} = useNavigation<NavigationProp<RouteParams, 'Cart'>>();
  const user = useAppSelector(selectUser);
  const method = useCartMethod(options.method);
  // Covers the gap between a placed order and its next screen, so that `busy` includes it.
  const followUp = useBusy();
  const [isAskingServiceTimes, setAskingServiceTimes] = useState(false);

  // `onDone` also receives the payment that was made, because the next screen of an `extended`
  // order depends on how it was paid and on the amount.
  const payment = usePayment(cartPurpose, {
    onDone({order, message}, paid) {
      method.onOrderPlaced();
      const {tableId} = getOrderEntries(cart);
      endCart();
      applyCart(null);
      showSuccess(message);
      if (options.order === 'extended')
        void followUp.run(async () => openTarget(await placedOrderTarget(order, paid, tableId)));
      else openTarget(successTarget(order));
    },
    // No order exists yet at this point, so unlike `onDone` this leaves the cart and the card
    // token alone.
    onPage: (paymentUrl, {option}) => openRoute('webPayment', {paymentUrl, paymentTitle: option.title}),
    onError(error) {
      // After any other error the card token may be unused, and reusing it cannot charge twice.
      if (error instanceof ApiError && error.kind === 'refused') method.onRefusal();
      void reload(); // the reloaded cart shows changes in stock, opening hours or prices
    },
  });
  const hasPaid = isPaid(payment.attempt);

  // One remedy for each check; the `Record` type makes a new `CheckoutCheck` without an entry a
  // compile error. None of them calls `placeOrder`: the customer presses again once the problem is
  // solved.
  const onBlocked: Record<CheckoutCheck, (draft: CheckoutDraft) => void> = {
    signIn: () => openRoute('outerScreen'),
    address: openPicker,
    method: method.ask,
    orderType: () => showError(Strings.PLEASE_SELECT_ORDER_TYPE),
    times(draft) {
      showInfo(Strings.SCHEDULE_DATE_REQUIRED);
      details.pickTime(draft.missingTime);
    },
    serviceTimes: () => setAskingServiceTimes(true),
    date(draft) {
      showError(Strings.INVALID_SCHEDULED_DATE);
      details.pickTime(draft.pastTime);
    },
    verification: () => openRoute('verifyAccount', {data: {formCart: true}}),
  };

  async function placeOrder() {
    const option = method.selected;
    // A single instant for both time tests, so that the past times and the service slots are
    // judged against the same moment.
    const now = new Date();
    const past = pastTime(details.times, now.getTime());
    // Payment relaxes the draft. If `pastTime` finds a pick-up time, an unpaid order reports it
    // but a paid one gets undefined; a past `scheduled_date_time` is reported in both cases.
    // Missing service times count only before payment.
    const draft = {
      user,
      address,
      method: option,
      schedule: cart ? details.schedule : undefined,
      missingTime: missingTime(details.times),
      // The pick-up and drop-off of a paid order can no longer be changed.
      pastTime: hasPaid && past !== 'scheduled_date_time' ? undefined : past,
      isServiceTimeMissing: !hasPaid && cartLines(cart).some(line => needsStart(line, now)),
    };
    // This runs before the paid case too, so a paid order whose scheduled time has passed can
    // still ask for a new one.
    const blocker = checkoutBlocker(draft, options.checks);
    if (blocker) return onBlocked[blocker](draft);
    // Comes before the test for a cart, address and method because the attempt already holds what
    // was paid for. Calling `pay` here instead would start from a new draft.
    if (hasPaid) return payment.resume();
    // Narrows the types for `designDraft`, and quietly ends the press if a value is absent that
    // the design's checks did not ask for.
    if (!cart || !address || !option) return;
    await payment.pay(
      designDraft(cart, options, {
        option,
        addressId: address.id,
        tip: tip.amount,
        isGift: details.isGift,
        beforePaying: details.send,
        getCardToken: method.takeCardToken,
      }),
    );
  }

  return {
    method: method.selected,
    openMethods: method.openPicker,
    /** The amount to pay, including the tip. */
    due: fromCents(centsDue(cart ?? {}, tip.amount)),
    placeOrder,
    busy: payment.busy || followUp.busy,
    notice: payment.notice,

    isAskingServiceTimes,
    /** The order can be placed once the reloaded cart has the times. */
    async closeServiceTimes() {
      // Closes the question first, so it does not stay open while the cart loads.
      setAskingServiceTimes(false);
      await reload();
    },

    /** True after a payment page reported success; the order is then placed without further checks. */
    hasReturnedFromPayment: params?.redirectFrom === 'cart' && hasPaid,
    async completePayment() {
      // Clearing the param first turns `hasReturnedFromPayment` false, so a screen that reacts to
      // it does not start the completion again while the order is being placed.
      setParams({redirectFrom: undefined});
      await payment.resume();
    },
  };
}
