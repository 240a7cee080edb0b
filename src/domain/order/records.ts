import type {Vendor} from '@/domain/catalogue/vendor';
import type {Flag, Numeric} from '@/domain/flag';
import type {ImageRef} from '@/domain/image';

export type StatusStep = {id: number; title: string};
export type OrderStatus = {current_status?: StatusStep | null; upcoming_status?: StatusStep | null};

/** One vendor's part of an order, as lists show it: several rows can share an `order_id`. */
export type OrderSummary = {
  id?: number;
  order_id: number;
  order_number: Numeric;
  vendor_id: number;
  vendor?: Pick<Vendor, 'id' | 'name' | 'logo'> | null;
  date_time?: string;
  product_details?: {title?: string; qty?: Numeric; category_type?: string; image_path?: ImageRef | null}[];
  payment_option_title?: string;
  payable_amount?: Numeric;
  order_status?: OrderStatus;
  ETA?: string | null;
  scheduled_date_time?: string | null;
  dispatch_traking_url?: string | null;
  luxury_option_name?: string | null;
  user_name?: string | null;
  user_image?: unknown;
};

/** A shop that the signed-in user owns. */
export type OwnedStore = Vendor & {is_selected?: Flag};
