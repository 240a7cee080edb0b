import {DomainConstants as D} from '@/domain/constants';
import type {Numeric} from '@/domain/flag';
import type {OrderSummary} from './records';
import {orderState} from './status';

export type OrderDetailParams = {
  orderId?: number;
  /** Limits the screen to one vendor's share of the order. */
  selectedVendor?: {id: number};
  /** Passed by the order list, so that the first request can include tracking data. */
  orderDetail?: Partial<Pick<OrderSummary, 'dispatch_traking_url' | 'order_number'>>;
  /** Lets the user rate the products. */
  showRating?: boolean;
  /** The status as the customer's order list showed it. A delivered order offers a tip. */
  orderStatus?: OrderSummary['order_status'];
  fromVendorApp?: boolean;
  /** Set after a booking, so that going back leads home. `pickup_taxi` is for rides begun outside the taxi home. */
  fromCab?: boolean;
  pickup_taxi?: boolean;
  /** The trip's duration in minutes. */
  totalDuration?: Numeric;
};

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
