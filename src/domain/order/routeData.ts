import {DomainConstants as D} from '@/domain/constants';
import type {OrderSummary} from './records';
import {orderState} from './status';

export type OrderDetailParams = {
  orderId?: number;
  /** Whose part of the order is shown; the whole order without it. */
  selectedVendor?: {id: number};
  /** What its opener knows of it. */
  orderDetail?: Pick<OrderSummary, 'dispatch_traking_url'>;
  /** The products can be given stars. */
  showRating?: boolean;
};

/** Where an order of a list is looked at: parcels and services at home are followed on a screen of their own. */
export function orderTarget(order: OrderSummary) {
  const kind = order.product_details?.[0]?.category_type;
  const isFollowed =
    Boolean(order.dispatch_traking_url) && (kind === D.PICKUPANDDELIEVRY || kind === D.ONDEMANDSERVICE);
  const params: OrderDetailParams = {
    orderId: order.order_id,
    selectedVendor: {id: order.vendor_id},
    orderDetail: {dispatch_traking_url: order.dispatch_traking_url},
    showRating: orderState(order.order_status?.current_status) === 'delivered',
  };
  return {route: isFollowed ? 'PickupTaxiOrderDetails' : 'orderDetail', params} as const;
}
