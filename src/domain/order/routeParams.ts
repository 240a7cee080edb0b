import type {Numeric} from '@/domain/flag';
import type {OrderSummary} from './records';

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
