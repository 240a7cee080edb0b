import {useEffect, useEffectEvent, useRef, useState, useSyncExternalStore} from 'react';
import {Actions} from '@/actions/actions';
import {ApiError, requireData} from '@/api/apiError';
import {rowsOf} from '@/domain/catalogue/rows';
import type {Numeric} from '@/domain/flag';
import type {OrderSummary} from '@/domain/order/records';
import {storeRules} from '@/domain/order/statusActions';
import {usePages} from '@/models/lists/usePages';
import {useBusy} from '@/models/requests/useBusy';
import {hasSavedPrinter, subscribeToPrinter} from '@/printing/printerLink';
import {openRoute} from '@/routing/navigate';
import {useAppSelector} from '@/store/store';
import {changeOrderStatus, orderIdOf, orderKey} from '../changeOrderStatus';
import {useOwnedStore} from '../useOwnedStore';

export function useVendorOrders() {
  const owned = useOwnedStore('Orders');
  const canPrint = useSyncExternalStore(subscribeToPrinter, hasSavedPrinter);
  const statusChange = useBusy();
  const rejection = useBusy();
  const [rejecting, setRejecting] = useState<OrderSummary>();

  async function load(page: number) {
    const response = await Actions._getListOfVendorOrders({
      limit: 10,
      page,
      selected_vendor_id: owned.storeId,
    });
    const {order_list, vendor_list} = requireData(response.data);
    owned.receiveStores(vendor_list);
    return rowsOf(order_list);
  }
  const pages = usePages(load, {keyOf: orderKey, isPersonal: true});

  const reset = useEffectEvent(() => void pages.reset());
  useEffect(() => reset(), [owned.pickedId]);
  useOnPendingOrdersChange(() => void pages.revalidate());

  async function changeStatus(order: OrderSummary, statusId: Numeric, reason = '') {
    const order_status = await changeOrderStatus(order, statusId, {storeId: owned.store?.id, reason}).catch(
      (error: unknown) => {
        // The customer may have cancelled the order.
        if (error instanceof ApiError && error.kind === 'refused') void pages.revalidate();
        throw error;
      },
    );
    if (!order_status) return pages.revalidate();
    pages.updateRows(rows =>
      rows.map(row => (orderKey(row) === orderKey(order) ? {...row, order_status} : row)),
    );
  }

  return {
    owned,
    pages,
    canPrint,
    isBusy: statusChange.busy,
    updateOrderStatus(order: OrderSummary, statusId: Numeric) {
      if (Number(statusId) === storeRules.rejectId) setRejecting(order);
      else void statusChange.run(() => changeStatus(order, statusId));
    },
    rejectDialog: {
      isVisible: rejecting !== undefined,
      isBusy: rejection.busy,
      onClose: () => setRejecting(undefined),
      async onSubmit(reason: string) {
        if (rejecting && (await rejection.run(() => changeStatus(rejecting, storeRules.rejectId, reason))))
          setRejecting(open => (open === rejecting ? undefined : open));
      },
    },
    openOrder: (order: OrderSummary) =>
      openRoute('orderDetail', {
        orderId: orderIdOf(order),
        fromVendorApp: true,
        showRating: false,
        selectedVendor: owned.store && {id: owned.store.id},
      }),
  };
}

/**
 * Runs after every new-order push and every answer to a pending order. Both reload the pending orders, even if the new
 * order was accepted automatically.
 */
function useOnPendingOrdersChange(callback: () => void) {
  const orders = useAppSelector(state => state.pendingNotifications.pendingNotifications);
  const previousOrders = useRef(orders);
  const run = useEffectEvent(callback);
  useEffect(() => {
    if (previousOrders.current !== orders) run();
    previousOrders.current = orders;
  }, [orders]);
}
