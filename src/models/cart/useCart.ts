import {useNavigation, useRoute, type NavigationProp, type RouteProp} from '@react-navigation/native';
import {useState} from 'react';
import {Actions} from '@/actions/actions';
import {ApiError} from '@/api/apiError';
import {isEmptyCart} from '@/domain/cart/order';
import {nextQuantity} from '@/domain/cart/quantityStep';
import type {CartDetail, CartLine, CartVendorGroup} from '@/domain/cart/records';
import {scheduleRequest, type Schedule} from '@/domain/cart/schedule';
import type {TableChoice} from '@/domain/cart/tables';
import {Strings} from '@/languages/strings';
import {useCheckout} from '@/models/checkout/useCheckout';
import {useTip} from '@/models/checkout/useTip';
import {useDeliveryAddress} from '@/models/places/useDeliveryAddress';
import {showApiError} from '@/models/requests/showApiError';
import {useBusy} from '@/models/requests/useBusy';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {selectCartCount, selectCurrency, selectServiceMode, selectSignedIn} from '@/store/selectors';
import {AppStore, useAppSelector} from '@/store/store';
import {showConfirm} from '@/utils/feedback/dialogs';
import {showSuccess} from '@/utils/feedback/messages';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import {useObservable} from '@/utils/observable';
import {createRequestTracker} from '@/utils/requestTracker';
import {tapGuard} from '@/utils/tapGuard';
import type {CartOptions} from './cartOptions';
import {clearCart, endedCartCount, fetchCart, setCartLineQuantity} from './cartRequests';
import {getSelectedTableId, selectDefaultTable, selectTable} from './table';
import {updateSchedule, useOrderDetails} from './useOrderDetails';

/** The model of all cart screens: the cart, its mutations and the checkout. */
export function useCart(options: CartOptions) {
  const {busy, run} = useBusy();
  const {queryURL, ...unpaid} = useRoute<RouteProp<RouteParams, 'Cart'>>().params?.data ?? {};
  const {setParams, isFocused} = useNavigation<NavigationProp<RouteParams, 'Cart'>>();
  const type = useAppSelector(selectServiceMode);
  const isSignedIn = useAppSelector(selectSignedIn);
  const [tracker] = useState(createRequestTracker);
  /** Undefined until the first load; null if the cart is empty. */
  const [cart, setCart] = useState<CartDetail | null>();
  const currency = useAppSelector(selectCurrency)?.id;
  const [cartCurrency, setCartCurrency] = useState(currency);
  if (currency !== cartCurrency) {
    setCartCurrency(currency);
    setCart(undefined); // its amounts would get the new currency's sign
  }
  const [hasFailed, setFailed] = useState(false);
  const [isRefreshing, setRefreshing] = useState(false);
  const [isClearing, setClearing] = useState(false);
  const [changingLineId, setChangingLineId] = useState<number>();
  const [table, setTable] = useState<number>();
  const tip = useTip(cart);
  const details = useOrderDetails(options.details);

  // The cart can also be cleared in another tab. The next one must not get the tip, note and gift flag of this one.
  const endedCarts = useObservable(endedCartCount, count => count);
  const [knownEndedCarts, setKnownEndedCarts] = useState(endedCarts);
  if (endedCarts !== knownEndedCarts) {
    setKnownEndedCarts(endedCarts);
    setCart(current => current && undefined); // its lines must not look like those of the next one
    tip.syncWithCart(null);
    details.clear();
  }

  function applyCart(next: CartDetail | null | undefined) {
    tracker.invalidate(); // a load in flight would be stale
    const nonEmpty = isEmptyCart(next) ? null : next;
    setCart(nonEmpty);
    setTable(getSelectedTableId(nonEmpty));
    tip.syncWithCart(nonEmpty);
    if (!nonEmpty) details.clear();
  }

  async function load() {
    const isLatest = tracker.start();
    const storeDetails = details.startLoad();
    await delivery.sync().catch((error: unknown) => {
      if (error instanceof ApiError && error.kind === 'session') throw error;
      showApiError(error); // the cart can be loaded without it
    });
    // The query of a gateway page that was not paid makes the server put that order back into the cart.
    const {type: _, ...restoreQuery} = Object.fromEntries(new URLSearchParams(queryURL ?? ''));
    const {data: loaded} = await fetchCart({type, ...restoreQuery}, options.cartHeaders);
    if (queryURL) setParams({data: undefined});
    // A cart that has been filled again meanwhile keeps its own choices.
    if (queryURL && !cart) {
      tip.restore(unpaid.tip ?? 0, loaded);
      details.restoreGift(unpaid.isGift ?? false);
    }
    storeDetails(loaded);
    if (!isLatest()) return;
    applyCart(loaded);
    if (isEmptyCart(loaded)) return;
    if (options.details === 'all' && isSignedIn && !loaded.schedule_type) {
      // The cart shows "now" either way, so a failure is not worth a message.
      const comment = details.vendorComment || (loaded.comment_for_vendor ?? '');
      await updateSchedule(scheduleRequest(null, comment)).catch(() => undefined);
    }
    await selectDefaultTable(loaded, options.defaultTable);
    setTable(getSelectedTableId(loaded));
  }

  const reload = async () => {
    // The cart loads on focus. After an expired session, this would load a guest's cart and clear what was entered.
    if (!isFocused()) return;
    setFailed(false);
    setFailed(!(await run(load)));
  };

  const delivery = useDeliveryAddress({choice: options.addressChoice, run, onChange: load});
  const checkout = useCheckout({options, cart, tip, details, delivery, applyCart, reload});

  // A gateway reports a failure after a delay, so the user may be back here before its query arrives.
  const [lastQuery, setLastQuery] = useState(queryURL);
  if (queryURL && queryURL !== lastQuery) setLastQuery(queryURL);
  useOnFocus(() => {
    if (checkout.hasReturnedFromPayment) return void checkout.completePayment();
    // Changed in another tab: if the load fails, the old lines must not look like the cart.
    if (cart && Number(cart.item_count) !== selectCartCount(AppStore.getState())) setCart(undefined);
    void reload();
  }, [lastQuery, type, currency].join());

  async function setQuantity(line: CartLine, quantity: number) {
    setChangingLineId(line.id);
    await run(async () => {
      const lineRef = {
        cart_id: line.cart_id,
        cart_product_id: line.id,
        ...(options.linesSendMode ? {type} : {}),
      };
      const response = await setCartLineQuantity(lineRef, quantity).catch(async (error: unknown) => {
        const isRejected = error instanceof ApiError && error.kind === 'refused';
        if (isRejected) await load().catch(() => undefined); // the cart may have changed on another device
        throw error;
      });
      applyCart(response.data);
      if (quantity > 0) return;
      tapGuard.begin(); // a double tap must not hit the line that moves up
      showSuccess(response.message);
      if (!isEmptyCart(response.data)) void reload(); // the order may be possible earlier now
    });
    setChangingLineId(undefined);
  }

  async function setSchedule(schedule: Schedule) {
    const isSaved = await run(() => details.setSchedule(schedule));
    if (!isSaved) {
      setCart(undefined); // only the response may have been lost: the old time must not look like the order's
      void reload();
    }
    return isSaved;
  }

  const isBusy = busy || checkout.busy;

  return {
    cart,
    /** True if the first load failed, so that there is nothing to show. */
    hasFailed: hasFailed && cart === undefined,
    busy: isBusy,
    /** True while a request runs for which neither the skeleton nor the refresh control is shown. */
    isUpdating: isBusy && cart !== undefined && !isRefreshing,
    reload,
    isRefreshing,
    async refresh() {
      setRefreshing(true);
      await reload();
      setRefreshing(false);
    },

    changingLineId,
    step: (line: CartLine, direction: 1 | -1) =>
      setQuantity(line, nextQuantity(line, direction, options.quantityStep)),
    remove: (line: CartLine) => setQuantity(line, 0),

    isClearing,
    async clear() {
      if (!(await showConfirm('', Strings.AREYOUSURE, {no: Strings.CANCEL, yes: Strings.CONFIRM}))) return;
      setClearing(true);
      await run(async () => {
        const response = await clearCart();
        applyCart(null);
        showSuccess(response.message);
      });
      setClearing(false);
    },

    openOffers({vendor, vendor_id}: CartVendorGroup) {
      if (cart) openRoute('offers', {data: {vendor: {id: vendor?.id ?? vendor_id}, cartId: cart.id}});
    },

    removeCoupon: ({vendor_id, couponData}: CartVendorGroup) =>
      run(async () => {
        if (!cart || !couponData) return;
        const response = await Actions.removePromoCode({
          vendor_id,
          cart_id: cart.id,
          coupon_id: couponData.coupon_id,
        });
        showSuccess(response.message || response.error);
        await load();
      }),

    setSchedule,
    /** Takes the time for which the picker is open. */
    selectTime(date: Date) {
      const field = details.timePicker?.field;
      const time = date.toISOString();
      details.pickTime();
      if (field === 'scheduled_date_time') void setSchedule(time);
      else if (field) details.setLaundry(field, time);
    },

    table,
    selectTable: (choice: TableChoice) =>
      run(async () => {
        if (!cart) return;
        await selectTable(cart, choice);
        setTable(choice.id);
      }),

    tip,
    details,
    delivery,
    checkout,
  };
}

export type CartModel = ReturnType<typeof useCart>;
