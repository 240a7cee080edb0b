import type {Flag, Numeric} from '@/domain/flag';
import type {ImageRef} from '@/domain/image';
import type {OrderTask} from '@/domain/place/records';

/** A taxi or courier company. */
export type CabVendor = {id: number; name?: string | null; banner?: ImageRef | null};

/** A vendor's vehicle, priced for the stops that the request named. */
export type VehicleOption = {
  id: number;
  vendor_id: number;
  sku?: string | null;
  /** The fare, in the user's currency. */
  tags_price?: Numeric | null;
  variant?: {price?: Numeric | null; multiplier?: Numeric | null}[] | null;
  media?: {image?: {path?: ImageRef | null} | null}[] | null;
  translation?: {title?: string | null}[] | null;
  product_faq?: {is_required?: Flag; translations?: {name?: string | null}[] | null}[] | null;
};

export type VehicleList = {
  products?: {data?: VehicleOption[] | null} | null;
  loyalty_amount_saved?: Numeric | null;
};

export type BookingAnswer = {question: string; answer: string};

export type PickupOrderRequest = {
  /** "now", "schedule", or empty for a scheduled ride. */
  task_type: string;
  schedule_time: string;
  recipient_phone: string;
  recipient_email: string;
  task_description: string;
  /** The fare before any discount. */
  amount: Numeric;
  /** Courier jobs only. They are always paid in cash. */
  payment_method?: 1;
  /** Rides only. */
  payment_option_id?: number;
  vendor_id: number;
  product_id: number;
  currency_id: number | undefined;
  tasks: OrderTask[];
  images_array?: unknown[];
  user_product_order_form?: BookingAnswer[];
  coupon_id?: number;
  order_time_zone: string;
  transaction_id?: string;
};

export type CreatedOrder = {id: number; order_number?: Numeric; dispatch_traking_url?: string | null};
