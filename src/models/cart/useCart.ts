import {useNavigation, useRoute, type NavigationProp, type RouteProp} from '@react-navigation/native';
import {useState} from 'react';
import {Actions} from '@/actions/actions';
import {ApiError} from '@/api/apiError';
import {isEmptyCart} from '@/domain/cart/order';
import {nextQuantity} from '@/domain/cart/quantityStep';
import type {CartDetail, CartLine, CartVendorGroup} from '@/domain/cart/records';
import type {Schedule} from '@/domain/cart/schedule';
import type {TableChoice} from '@/domain/cart/tables';
import {tipFromAmount} from '@/domain/cart/tip';
import {Strings} from '@/languages/strings';
import {useCheckout} from '@/models/checkout/useCheckout';
import {useTip} from '@/models/checkout/useTip';
import {useDeliveryAddress} from '@/models/places/useDeliveryAddress';
import {showApiError} from '@/models/requests/showApiError';
import {useBusy} from '@/models/requests/useBusy';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {
  selectCartCount,
  selectCurrency,
  selectHasCart,
  selectServiceMode,
  selectSignedIn,
} from '@/store/selectors';
import {AppStore, useAppSelector} from '@/store/store';
import {showConfirm} from '@/utils/feedback/dialogs';
import {showSuccess} from '@/utils/feedback/messages';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import {createRequestTracker} from '@/utils/requestTracker';
import {tapGuard} from '@/utils/tapGuard';
import type {CartOptions} from './cartOptions';
import {clearCart, fetchCart, setCartLineQuantity} from './cartRequests';
import {changeOrderEntries, useOrderEntries} from './orderEntries';
import {selectDefaultTable, selectTable} from './table';
import {useOrderDetails} from './useOrderDetails';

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
  // The cart can also end in another tab. If the next one fails to load, the old lines must not look like it.
  const hasCart = useAppSelector(selectHasCart);
  if (cart && !hasCart) setCart(undefined);
  const [hasFailed, setFailed] = useState(false);
  const [isRefreshing, setRefreshing] = useState(false);
  const [isClearing, setClearing] = useState(false);
  const [changingLineId, setChangingLineId] = useState<number>();
  const entries = useOrderEntries(cart);
  const tip = useTip(cart);
  const details = useOrderDetails(options.details, cart);

  function applyCart(next: CartDetail | null | undefined) {
    tracker.invalidate(); // a load in flight would be stale
    setCart(isEmptyCart(next) ? null : next);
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
    // A cart that has been filled again meanwhile keeps its own entries.
    if (queryURL && !hasCart && loaded)
      changeOrderEntries(loaded, {tip: tipFromAmount(unpaid.tip ?? 0, loaded.tip), isGift: unpaid.isGift});
    storeDetails(loaded);
    if (!isLatest()) return;
    applyCart(loaded);
    if (isEmptyCart(loaded)) return;
    if (options.details === 'all' && isSignedIn && !loaded.schedule_type) {
      await details.startNow(loaded).catch(() => undefined); // the cart shows "now" either way
    }
    await selectDefaultTable(loaded, options.defaultTable, unpaid.tableId);
  }

  const reload = async () => {
    // The cart loads on focus. After an expired session, this would load a guest's cart.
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
    if (Number(cart?.item_count ?? 0) !== selectCartCount(AppStore.getState())) setCart(undefined);
    void reload();
  }, [lastQuery, type, currency].join());

  /** After a failure too, the cart may have changed: only the response may have been lost. */
  async function change(task: () => Promise<unknown>) {
    if (!(await run(task))) void reload();
  }

  async function setQuantity(line: CartLine, quantity: number) {
    setChangingLineId(line.id);
    await change(async () => {
      const lineRef = {
        cart_id: line.cart_id,
        cart_product_id: line.id,
        ...(options.linesSendMode ? {type} : {}),
      };
      const response = await setCartLineQuantity(lineRef, quantity);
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
      await change(async () => {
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
      change(async () => {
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

    table: entries.tableId,
    selectTable: (choice: TableChoice) =>
      run(async () => {
        if (cart) await selectTable(cart, choice);
      }),

    tip,
    details,
    delivery,
    checkout,
  };
}

export type CartModel = ReturnType<typeof useCart>;
