import type {CartOrder} from '@/domain/cart/order';
import type {Numeric} from '@/domain/flag';
import {fromCents} from '@/domain/money';
import type {Payment} from './attempt';
import type {PlacedOrder} from './records';
import type {GatewayPaymentParams} from './routeParams';

/** The providers that collect the payment after the order is placed, by option id. */
export const GATEWAY_ROUTES = {
  6: 'payfast',
  7: 'mobbex',
  8: 'yoco',
  9: 'paylink',
  12: 'simplify',
  13: 'square',
} as const;

type GatewayRoute = (typeof GATEWAY_ROUTES)[keyof typeof GATEWAY_ROUTES];

export const isPaidAfterOrder = ({id}: {id: Numeric}) => id in GATEWAY_ROUTES;

/** Returns the screen on which a placed order is paid, or undefined if nothing is left to pay on the device. */
export function gatewayTarget(
  order: PlacedOrder,
  {option, cents, request}: Payment<Pick<CartOrder, 'tip' | 'fields'>>,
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
  };
  return {route, params};
}
