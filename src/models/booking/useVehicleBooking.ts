import {useNavigation} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {missingVerification} from '@/domain/account/verification';
import {fareOf, type FareBasis} from '@/domain/booking/fare';
import {orderRequest, type OrderFields} from '@/domain/booking/order';
import {pickUpTimeOf, updatePastTime} from '@/domain/booking/pickUpTime';
import type {CabBookingParams} from '@/domain/booking/routeParams';
import type {OffersParams} from '@/domain/cart/routeParams';
import {isRazorpay} from '@/domain/payment/options';
import type {PaymentOption} from '@/domain/payment/records';
import {Strings} from '@/languages/strings';
import {fetchNewestOrderId} from '@/models/payment/orderEvidence';
import {showApiError} from '@/models/requests/showApiError';
import {device} from '@/platform/device';
import {openRoute} from '@/routing/navigate';
import {useBlockedBack} from '@/routing/useBlockedBack';
import {selectCurrency, selectUser} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {showError, showInfo} from '@/utils/feedback/messages';
import type {BookingKind} from './bookingPurpose';
import {useBookingPayment} from './useBookingPayment';
import {useVehicles} from './useVehicles';

export type BookingOptions = {
  kind: BookingKind;
  /** Adds the category to the vehicle request. */
  listsByCategory: boolean;
  fareBasis: FareBasis;
  offersRoute: 'offers' | 'OFFERS2';
  /** Tells the offers screen where to return to. */
  offersFlags?: Pick<OffersParams, 'pickUp' | 'isTaxi'>;
};

/** Returns the screen's own order fields, or undefined to stop. It may wait, for uploads for example. */
type GetFields = () => OrderFields | Promise<OrderFields | undefined>;

/** Returns true if the user may book. Otherwise opens the screen that they need first. */
function checkAccount(): boolean {
  const user = selectUser(AppStore.getState());
  if (!user?.auth_token) openRoute('login');
  else if (missingVerification(user).length) openRoute('verifyAccountSecond', {data: {formCart: true}});
  else return true;
  return false;
}

/** The state and the order of a ride or courier booking, shared by all booking screens. */
export function useVehicleBooking(params: CabBookingParams, options: BookingOptions) {
  const navigation = useNavigation();
  const choice = useVehicles(params, options.listsByCategory);
  const {vehicle, coupon, loyaltyAmount} = choice;
  const fare = vehicle && fareOf({vehicle, coupon, loyaltyAmount}, options.fareBasis);
  const [time, setTime] = useState(() => pickUpTimeOf(params));
  const payment = useBookingPayment(options.kind);
  /** The press whose order has not left yet. */
  const press = useRef<object>(undefined);
  const [isPreparing, setPreparing] = useState(false);
  useBlockedBack(payment.busy); // leaving would not withdraw the order

  function endPress() {
    press.current = undefined;
    setPreparing(false);
  }

  async function placeOrder(option: PaymentOption, getFields: GetFields, isWanted: () => boolean) {
    const fields = await getFields();
    if (!fields || !vehicle || !fare) return;
    const way = isRazorpay({id: option.id}) && fare.due > 0 ? 'sheet' : 'direct';
    // Read here, where the booking can still be withdrawn. After the sheet, it has to be read again.
    const baseline = way === 'direct' ? await fetchNewestOrderId() : undefined;
    if (!isWanted()) return;
    const now = new Date();
    const pickUpTime = updatePastTime(time, now);
    if (pickUpTime !== time) {
      setTime(pickUpTime);
      showInfo(Strings.PICKUP_TIME_PASSED);
    }
    const context = {currencyId: selectCurrency(AppStore.getState())?.id, timeZone: device.timeZone, now};
    const body = orderRequest({vehicle, tasks: params.tasks, time: pickUpTime, coupon, fields}, context);
    await payment.pay({
      option,
      way,
      baseline,
      cents: fare.due,
      request: {
        body,
        pickUpAt: pickUpTime.date?.getTime(),
        tracking: {fromCab: !params.pickup_taxi, pickup_taxi: params.pickup_taxi},
      },
    });
  }

  return {
    ...choice,
    fare,
    time,
    setTime,
    /** True from the tap on the book button to the outcome. */
    busy: isPreparing || payment.busy,
    /** Goes back to an earlier step. That withdraws the booking, and is blocked once the order has left. */
    stepBack(showStep: () => void) {
      if (payment.busy) return;
      endPress();
      showStep();
    },
    /** The book button takes the place of "Try again", which would order an earlier trip instead of this one. */
    notice: payment.notice && {...payment.notice, onRetry: undefined},
    openOffers() {
      if (!vehicle) return;
      const {id, vendor_id, tags_price} = vehicle;
      const vendor = {id, vendor_id, tags_price: tags_price ?? 0};
      openRoute(options.offersRoute, {data: {vendor, cabOrder: true, ...options.offersFlags}});
    },
    async book(option: PaymentOption | undefined, getFields: GetFields) {
      if (press.current || !checkAccount()) return;
      if (!option) return showError(Strings.PLEASE_SELECT_A_PAYMENT_METHOD);
      const current = (press.current = {});
      setPreparing(true);
      const isWanted = () => press.current === current && navigation.isFocused();
      await placeOrder(option, getFields, isWanted).catch(error => isWanted() && showApiError(error));
      if (press.current === current) endPress();
    },
  };
}

export type BookingModel = ReturnType<typeof useVehicleBooking>;
