import {DomainConstants as D} from '@/domain/constants';
import type {OrderSummary} from './records';
import {orderState} from './status';

export type OrderDetailParams = {
  orderId?: number;
  /** Limits the screen to one vendor's share of the order. */
  selectedVendor?: {id: number};
  /** Passed by the order list, so that the first request can include tracking data. */
  orderDetail?: Pick<OrderSummary, 'dispatch_traking_url'>;
  /** Lets the user rate the products. */
  showRating?: boolean;
  /** The status as the customer's order list showed it. A delivered order offers a tip. */
  orderStatus?: OrderSummary['order_status'];
  fromVendorApp?: boolean;
};

/** Returns the screen for an order row. Dispatched courier and on-demand jobs have their own tracking screen. */
export function orderTarget(order: OrderSummary) {
  const kind = order.product_details?.[0]?.category_type;
  const isDispatchJob =
    Boolean(order.dispatch_traking_url) && (kind === D.PICKUPANDDELIEVRY || kind === D.ONDEMANDSERVICE);
  const params: OrderDetailParams = {
    orderId: order.order_id,
    selectedVendor: {id: order.vendor_id},
    orderDetail: {dispatch_traking_url: order.dispatch_traking_url},
    orderStatus: order.order_status,
    showRating: orderState(order.order_status?.current_status) === 'delivered',
  };
  return {route: isDispatchJob ? 'PickupTaxiOrderDetails' : 'orderDetail', params} as const;
}
