import {useState} from 'react';
import {Actions} from '@/actions/actions';
import {ApiError} from '@/api/failure';
import type {CartDetail, CartLine, CartVendorGroup} from '@/domain/cart/records';
import {scheduleOf, scheduleRequest, type Schedule} from '@/domain/cart/schedule';
import type {TableChoice} from '@/domain/cart/tables';
import {isEmptyCart} from '@/domain/payment/attempt';
import {Strings} from '@/languages/strings';
import {agreeOnAddress} from '@/models/places/deliveryAddress';
import {useBusy} from '@/models/requests/useBusy';
import {useDeliveryAddress} from '@/models/places/useDeliveryAddress';
import {openRoute} from '@/routing/navigate';
import {selectServiceMode} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {showConfirm} from '@/utils/feedback/dialogs';
import {createRequestTracker} from '@/utils/requestTracker';
import {showSuccess} from '@/utils/feedback/messages';
import {tapGuard} from '@/utils/tapGuard';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import {readCart} from '@/models/checkout/checkOut';
import {chooseTable, sentTable, takeScannedTable} from './table';
import {useCheckout, type CheckoutOptions} from '@/models/checkout/useCheckout';
import {useTip} from '@/models/checkout/useTip';

/** What the designs' carts do differently. */
export type CartOptions = CheckoutOptions;

/** The cart, everything that can be done to it, and its way to an order. */
export function useCart(options: CartOptions) {
  const {busy, run} = useBusy();
  const type = useAppSelector(selectServiceMode);
  const [reads] = useState(createRequestTracker);
  /** Undefined until it was read for the first time; null when it is empty. */
  const [cart, setCart] = useState<CartDetail | null>();
  const [hasFailed, setFailed] = useState(false);
  const [isRefreshing, setRefreshing] = useState(false);
  const [table, setTable] = useState(sentTable);
  const tip = useTip(cart);

  function show(next: CartDetail | null | undefined) {
    reads.invalidate(); // what is still under way knows less
    const full = isEmptyCart(next) ? null : next;
    setCart(full);
    setTable(sentTable());
    tip.follow(full);
  }

  async function load() {
    const isLatest = reads.start();
    await agreeOnAddress();
    const {cart: now, placed} = await readCart();
    if (placed) return checkout.proceedTo({placed});
    if (!isLatest()) return;
    show(now);
    if (!now) return;
    await takeScannedTable(now);
    setTable(sentTable());
  }

  const reload = async () => {
    setFailed(false);
    setFailed(!(await run(load)));
  };

  const address = useDeliveryAddress({run, onChange: load});
  const checkout = useCheckout({options, cart, tip, address, run, show, reload});

  useOnFocus(() => void (checkout.comesFromPayment ? checkout.completePayment() : reload()));

  const refOf = ({id, cart_id}: CartLine) => ({cart_id, cart_product_id: id, type});

  return {
    cart,
    /** The first reading went wrong: there is nothing to show. */
    hasFailed: hasFailed && cart === undefined,
    busy,
    reload,
    isRefreshing,
    async refresh() {
      setRefreshing(true);
      await reload();
      setRefreshing(false);
    },

    /** One more, one less; below one the line goes. */
    step: (line: CartLine, by: 1 | -1) =>
      run(async () => {
        const quantity = Number(line.quantity) + by;
        const change =
          quantity > 0
            ? Actions.increaseDecreaseItemQty({...refOf(line), quantity})
            : Actions.removeProductFromCart(refOf(line));
        const reply = await change.catch(async (error: unknown) => {
          const isRefused = error instanceof ApiError && error.kind === 'refused';
          if (isRefused) await load().catch(() => undefined); // it may have been changed on another phone
          throw error;
        });
        Actions.cartItemQty(reply);
        show(reply.data);
        if (quantity > 0) return;
        tapGuard.begin(); // the next line moves up under the finger
        showSuccess(reply.message);
      }),

    async clear() {
      if (!(await showConfirm('', Strings.AREYOUSURE, {no: Strings.CANCEL, yes: Strings.CONFIRM}))) return;
      await run(async () => {
        const reply = await Actions.clearCart();
        Actions.cartItemQty(reply);
        show(null);
        showSuccess(reply.message);
      });
    },

    openOffers({vendor}: CartVendorGroup) {
      if (cart && vendor) openRoute('offers', {data: {vendor: {id: vendor.id}, cartId: cart.id}});
    },

    removeCoupon: ({vendor_id, couponData}: CartVendorGroup) =>
      run(async () => {
        if (!cart || !couponData) return;
        const reply = await Actions.removePromoCode({
          vendor_id,
          cart_id: cart.id,
          coupon_id: couponData.coupon_id,
        });
        showSuccess(reply.message || reply.error);
        await load();
      }),

    /** What the order will say, never less or more: the choice counts once the back end has it. */
    schedule: cart ? scheduleOf(cart) : undefined,
    choose: (schedule: Schedule) =>
      run(async () => {
        const request = scheduleRequest(schedule);
        await Actions.scheduledOrder(request);
        if (cart) show({...cart, schedule_type: request.task_type, scheduled_date_time: request.schedule_dt});
      }),

    table,
    chooseTable: (choice: TableChoice) =>
      run(async () => {
        await chooseTable(choice);
        setTable(choice.id);
      }),

    tip,
    address,
    checkout,
  };
}

export type CartModel = ReturnType<typeof useCart>;
