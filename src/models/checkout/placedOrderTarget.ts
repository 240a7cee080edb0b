import {Actions} from '@/actions/actions';
import {rejectIfSessionChanged} from '@/api/rejectIfSessionChanged';
import type {CartOrder} from '@/domain/cart/order';
import type {Payment} from '@/domain/payment/attempt';
import type {PlacedOrder} from '@/domain/payment/records';
import {gatewayTarget} from '@/routing/orderTargets';
import {selectPreferences} from '@/store/selectors';
import {AppStore} from '@/store/store';

/** The dispatcher needs this long to create the job for a new order. */
const DISPATCH_DELAY_MS = 1500;

export const successTarget = ({id, order_number}: PlacedOrder) =>
  ({route: 'orderSuccess', params: {data: {orderDetail: {id, order_number}}}}) as const;

async function trackingTarget({order_id, vendor_id}: NonNullable<PlacedOrder['vendors']>[number]) {
  await new Promise(resolve => setTimeout(resolve, DISPATCH_DELAY_MS));
  const {data} = await Actions.getOrderDetail({order_id, vendor_id});
  const [vendor, ...others] = data?.vendors ?? [];
  if (!vendor?.dispatch_traking_url || others.length) return undefined;
  const params = {
    orderId: order_id,
    selectedVendor: {id: vendor_id},
    orderDetail: {dispatch_traking_url: vendor.dispatch_traking_url, order_number: data?.order_number},
  };
  return {route: 'PickupTaxiOrderDetails', params} as const;
}

/** Returns the screen that follows an order: its gateway, the tracking of a home service, or the confirmation. */
export async function placedOrderTarget(order: PlacedOrder, payment: Payment<CartOrder>, tableId?: number) {
  const gateway = payment.way === 'direct' ? gatewayTarget(order, payment, tableId) : undefined;
  if (gateway) return gateway;

  const isHomeService = selectPreferences(AppStore.getState()).business_type === 'home_service';
  const [entry, ...others] = order.vendors ?? [];
  if (!isHomeService || !entry || others.length || payment.way === 'card' || !payment.cents)
    return successTarget(order);
  // The order exists whether or not its tracking link can be loaded.
  return (await rejectIfSessionChanged(trackingTarget(entry).catch(() => undefined))) ?? successTarget(order);
}
