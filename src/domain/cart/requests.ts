/*
 * Describes the bodies of the requests that add or address cart lines, schedule the cart and place
 * its order.
 */
import type {Numeric} from '@/domain/flag';
import type {ServiceMode} from '@/domain/home/records';
import type {LaundryDetails} from './records';

export type AddToCartRequest = {
  sku: string;
  quantity: number;
  product_variant_id: number;
  type: ServiceMode;
  /** Parallel arrays: `addon_ids[i]` is the add-on set of `addon_options[i]`. */
  addon_ids?: number[];
  addon_options?: number[];
};

export type CartLineRequest = {cart_id: number; cart_product_id: number; type?: ServiceMode};

/**
 * `schedule_dt` may be null but not left out.
 */
export type CartScheduleRequest = {
  task_type: 'now' | 'schedule';
  /** ISO 8601, UTC, with milliseconds. */
  schedule_dt: string | null;
  comment_for_vendor?: string;
};

/**
 * All five laundry fields have to be present, with null for those without a value.
 */
export type LaundryScheduleRequest = LaundryDetails;

export type PlaceOrderRequest = {
  address_id: number;
  payment_option_id: number;
  transaction_id?: string;
  tip?: Numeric;
  type?: ServiceMode | '';
  is_gift?: 0 | 1;
};
