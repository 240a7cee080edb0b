import {useState} from 'react';
import {Actions} from '@/actions/actions';
import {ApiError} from '@/api/apiError';
import {isEmptyCart} from '@/domain/cart/order';
import {nextQuantity, type QuantityStep} from '@/domain/cart/quantityStep';
import type {CartDetail, CartLine, CartVendorGroup} from '@/domain/cart/records';
import {scheduleOf, scheduleRequest, type Schedule} from '@/domain/cart/schedule';
import type {TableChoice} from '@/domain/cart/tables';
import {Strings} from '@/languages/strings';
import {useCheckout, type CheckoutOptions} from '@/models/checkout/useCheckout';
import {useTip} from '@/models/checkout/useTip';
import {syncPrimaryAddress} from '@/models/places/deliveryAddress';
import {useDeliveryAddress} from '@/models/places/useDeliveryAddress';
import {useBusy} from '@/models/requests/useBusy';
import {openRoute} from '@/routing/navigate';
import {selectServiceMode} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {showConfirm} from '@/utils/feedback/dialogs';
import {showSuccess} from '@/utils/feedback/messages';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import {createRequestTracker} from '@/utils/requestTracker';
import {tapGuard} from '@/utils/tapGuard';
import {clearCart, fetchCart, setCartLineQuantity} from './cartRequests';
import {selectTable, getSelectedTableId, selectScannedTable} from './table';

/** What differs between the cart designs. */
export type CartOptions = CheckoutOptions & {quantityStep: QuantityStep};

/** The model of all cart screens: the cart, its mutations and the checkout. */
export function useCart(options: CartOptions) {
  const {busy, run} = useBusy();
  const type = useAppSelector(selectServiceMode);
  const [tracker] = useState(createRequestTracker);
  /** Undefined until the first load; null if the cart is empty. */
  const [cart, setCart] = useState<CartDetail | null>();
  const [hasFailed, setFailed] = useState(false);
  const [isRefreshing, setRefreshing] = useState(false);
  const [table, setTable] = useState(getSelectedTableId);
  const tip = useTip(cart);

  function applyCart(next: CartDetail | null | undefined) {
    tracker.invalidate(); // a load in flight would be stale
    const nonEmpty = isEmptyCart(next) ? null : next;
    setCart(nonEmpty);
    setTable(getSelectedTableId());
    tip.syncWithCart(nonEmpty);
  }

  async function load() {
    const isLatest = tracker.start();
    await syncPrimaryAddress();
    const {data: loaded} = await fetchCart({type});
    if (!isLatest()) return;
    applyCart(loaded);
    if (isEmptyCart(loaded)) return;
    await selectScannedTable(loaded);
    setTable(getSelectedTableId());
  }

  const reload = async () => {
    setFailed(false);
    setFailed(!(await run(load)));
  };

  const address = useDeliveryAddress({run, onChange: load});
  const checkout = useCheckout({options, cart, tip, address, applyCart, reload});

  useOnFocus(() => void (checkout.hasReturnedFromPayment ? checkout.completePayment() : reload()));

  return {
    cart,
    /** True if the first load failed, so that there is nothing to show. */
    hasFailed: hasFailed && cart === undefined,
    busy: busy || checkout.busy,
    reload,
    isRefreshing,
    async refresh() {
      setRefreshing(true);
      await reload();
      setRefreshing(false);
    },

    step: (line: CartLine, direction: 1 | -1) =>
      run(async () => {
        const quantity = nextQuantity(line, direction, options.quantityStep);
        const lineRef = {cart_id: line.cart_id, cart_product_id: line.id, type};
        const response = await setCartLineQuantity(lineRef, quantity).catch(async (error: unknown) => {
          const isRejected = error instanceof ApiError && error.kind === 'refused';
          if (isRejected) await load().catch(() => undefined); // the cart may have changed on another device
          throw error;
        });
        applyCart(response.data);
        if (quantity > 0) return;
        tapGuard.begin(); // a double tap must not hit the line that moves up
        showSuccess(response.message);
      }),

    async clear() {
      if (!(await showConfirm('', Strings.AREYOUSURE, {no: Strings.CANCEL, yes: Strings.CONFIRM}))) return;
      await run(async () => {
        const response = await clearCart();
        applyCart(null);
        showSuccess(response.message);
      });
    },

    openOffers({vendor}: CartVendorGroup) {
      if (cart && vendor) openRoute('offers', {data: {vendor: {id: vendor.id}, cartId: cart.id}});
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

    /** The schedule that the server has confirmed, which is the one the order will have. */
    schedule: cart ? scheduleOf(cart) : undefined,
    setSchedule: (schedule: Schedule) =>
      run(async () => {
        const request = scheduleRequest(schedule);
        await Actions.scheduledOrder(request);
        if (cart)
          applyCart({...cart, schedule_type: request.task_type, scheduled_date_time: request.schedule_dt});
      }),

    table,
    selectTable: (choice: TableChoice) =>
      run(async () => {
        await selectTable(choice);
        setTable(choice.id);
      }),

    tip,
    address,
    checkout,
  };
}

export type CartModel = ReturnType<typeof useCart>;
