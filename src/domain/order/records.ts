import type {Vendor} from '@/domain/catalogue/vendor';
import type {Flag, Numeric} from '@/domain/flag';
import type {ImageRef} from '@/domain/image';
import type {AddressRecord} from '@/domain/place/records';

export type StatusStep = {id: Numeric; title: string};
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

/** A whole order, or the part of one vendor. Amounts are texts with two decimals. */
export type OrderRecord = {
  id: number;
  order_number?: Numeric;
  created_date?: string;
  scheduled_date_time?: string | null;
  address?: Partial<
    Pick<AddressRecord, 'house_number' | 'address' | 'pincode' | 'latitude' | 'longitude'>
  > | null;
  payment_option?: {title?: string; title_lng?: string | null} | null;
  vendors?: OrderVendor[];
  comment_for_vendor?: string | null;
  total_amount?: Numeric;
  total_delivery_fee?: Numeric;
  wallet_amount_used?: Numeric;
  total_service_fee?: Numeric;
  taxable_amount?: Numeric;
  loyalty_amount_saved?: Numeric;
  tip_amount?: Numeric | null;
  total_discount?: Numeric;
  payable_amount?: Numeric;
  order_data?: DispatchTracking | null;
};

export type OrderVendor = {
  vendor_id: number;
  vendor_name?: string;
  vendor?: {phone_no?: string | null; banner?: ImageRef | null} | null;
  products?: OrderVendorProduct[];
  order_status?: OrderStatus;
  /** Only of what was handed to a dispatcher. */
  dispatch_traking_url?: string | null;
  /** The steps reached so far; the last one is where the delivery is now. */
  vendor_dispatcher_status?: {status_data?: {driver_status?: string} | null}[];
  vendor_dispatcher_status_count?: Numeric;
  dispatcher_status_icons?: string[];
  ETA?: string | null;
  scheduled_date_time?: string | null;
  discount_amount?: Numeric;
  delivery_fee?: Numeric;
  payable_amount?: Numeric;
  vendor_dinein_table_id?: number | null;
  dineInTableName?: string | null;
  dineInTableCategory?: string | null;
  dineInTableCapacity?: Numeric | null;
};

/** One line of an order. */
export type OrderVendorProduct = {
  id: number;
  order_id: number;
  product_id: number;
  vendor_id: number;
  translation?: {title?: string} | null;
  image_path?: ImageRef | null;
  price?: Numeric;
  quantity?: Numeric;
  variant_options?: {title: string; option: string}[];
  product_addons?: {addon_title: string; option_title: string}[];
  product_rating?: ProductRating | null;
};

/** No stars: not rated yet. */
export type ProductRating = {id: number; rating?: Numeric; review?: string | null};

/** The dispatcher's job for an order. */
export type DispatchTracking = {
  agent_location?: {lat?: Numeric; long?: Numeric} | null;
  agent_image?: string | null;
  order?: {status?: string; name?: string; phone_number?: string} | null;
  /** Where it is fetched, then where it is brought. */
  tasks?: {latitude: Numeric; longitude: Numeric}[];
};

/** A shop that the signed-in user owns. */
export type OwnedStore = Vendor & {is_selected?: Flag};
