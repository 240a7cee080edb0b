import type {CartOrder} from '@/domain/cart/order';
import {DomainConstants as D} from '@/domain/constants';
import {fromCents} from '@/domain/money';
import type {OrderSummary} from '@/domain/order/records';
import type {OrderDetailParams} from '@/domain/order/routeParams';
import {orderState} from '@/domain/order/status';
import type {Payment} from '@/domain/payment/attempt';
import {GATEWAY_ROUTES, type GatewayRoute} from '@/domain/payment/gateways';
import type {PlacedOrder} from '@/domain/payment/records';
import type {GatewayPaymentParams} from '@/domain/payment/routeParams';

/** Returns the screen for an order row. Dispatched courier and on-demand jobs have their own tracking screen. */
export function orderTarget(order: OrderSummary) {
  const kind = order.product_details?.[0]?.category_type;
  const isDispatchJob =
    Boolean(order.dispatch_traking_url) && (kind === D.PICKUPANDDELIEVRY || kind === D.ONDEMANDSERVICE);
  const params: OrderDetailParams = {
    orderId: order.order_id,
    selectedVendor: {id: order.vendor_id},
    orderDetail: {dispatch_traking_url: order.dispatch_traking_url, order_number: order.order_number},
    orderStatus: order.order_status,
    showRating: orderState(order.order_status?.current_status) === 'delivered',
  };
  return {route: isDispatchJob ? 'PickupTaxiOrderDetails' : 'orderDetail', params} as const;
}

/** Returns the screen on which a placed order is paid, or undefined if nothing is left to pay on the device. */
export function gatewayTarget(
  order: PlacedOrder,
  {option, cents, request}: Payment<Pick<CartOrder, 'tip' | 'fields'>>,
  tableId?: number,
) {
  const routes: Partial<Record<number, GatewayRoute>> = GATEWAY_ROUTES;
  const route = routes[Number(order.payment_option_id ?? option.id)];
  if (!route || cents <= 0) return undefined;
  const params: GatewayPaymentParams = {
    selectedPayment: option,
    total_payable_amount: fromCents(cents).toFixed(2),
    payment_option_id: option.id,
    orderDetail: {id: order.id, order_number: order.order_number},
    redirectFrom: 'cart',
    tip: request.tip,
    isGift: request.fields?.is_gift === 1,
    tableId,
  };
  return {route, params};
}
