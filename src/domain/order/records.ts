import type {Vendor} from '@/domain/catalogue/vendor';
import type {Flag, Numeric} from '@/domain/flag';
import type {ImageRef} from '@/domain/image';
import type {AddressRecord} from '@/domain/place/records';

export type StatusStep = {id: Numeric; title: string};
export type OrderStatus = {current_status?: StatusStep | null; upcoming_status?: StatusStep | null};

/** A row of the order list. An order has one row per vendor, all with the same `order_id`. */
export type OrderSummary = {
  id?: number;
  order_id: number;
  order_number: Numeric;
  vendor_id: number;
  vendor?: Pick<Vendor, 'id' | 'name' | 'logo'> | null;
  date_time?: string;
  product_details?:
    {title?: string; qty?: Numeric; category_type?: string; image_path?: ImageRef | null}[] | null;
  payment_option_title?: string;
  payable_amount?: Numeric;
  order_status?: OrderStatus;
  ETA?: string | null;
  scheduled_date_time?: string | null;
  dispatch_traking_url?: string | null;
  luxury_option_name?: string | null;
  user_name?: string | null;
  user_image?: unknown;
  /** These three are sent in a store owner's lists. */
  vendors?: {vendor_id: number}[] | null;
  created_at?: string | null;
  order_item_count?: Numeric | null;
};

/** A whole order, or one vendor's share of it. Amounts are strings with two decimals. */
export type OrderRecord = {
  user_name?: string | null;
  id: number;
  order_number?: Numeric;
  created_date?: string;
  scheduled_date_time?: string | null;
  address?: Partial<
    Pick<AddressRecord, 'house_number' | 'address' | 'pincode' | 'latitude' | 'longitude'>
  > | null;
  payment_option?: {title?: string; title_lng?: string | null} | null;
  vendors?: OrderVendor[] | null;
  comment_for_vendor?: string | null;
  total_amount?: Numeric;
  total_delivery_fee?: Numeric;
  wallet_amount_used?: Numeric;
  total_service_fee?: Numeric;
  taxable_amount?: Numeric;
  loyalty_amount_saved?: Numeric;
  tip_amount?: Numeric | null;
  /** Suggested tips. */
  tip?: {label: string; value: Numeric}[] | null;
  total_discount?: Numeric;
  payable_amount?: Numeric;
  order_data?: DispatchTracking | null;
};

export type OrderVendor = {
  vendor_id: number;
  vendor_name?: string;
  vendor?: {phone_no?: string | null; banner?: ImageRef | null} | null;
  products?: OrderVendorProduct[] | null;
  order_status?: OrderStatus;
  /** Set once the order has been handed to a dispatcher. */
  dispatch_traking_url?: string | null;
  /** The steps reached so far; the last one is current. */
  vendor_dispatcher_status?: DispatchStep[] | null;
  vendor_dispatcher_status_count?: Numeric;
  dispatcher_status_icons?: string[] | null;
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

export type DispatchStep = {status_data?: {driver_status?: string} | null};

export type CancelOrderRequest = {order_id: number; vendor_id: number; reject_reason: string};

export type OrderVendorProduct = {
  id: number;
  order_id: number;
  product_id: number;
  vendor_id: number;
  translation?: {title?: string} | null;
  product_name?: string | null;
  image?: ImageRef | null;
  image_path?: ImageRef | null;
  price?: Numeric;
  quantity?: Numeric;
  variant_options?: {title: string; option: string}[] | null;
  product_addons?: {addon_title: string; option_title: string}[] | null;
  product_rating?: ProductRating | null;
  /** Set once a return has been requested. */
  product_return?: {status?: string | null} | null;
  /** The answers given when a ride was booked, as a JSON list. */
  user_product_order_form?: string | null;
};

/** `rating` is absent until the product is rated. */
export type ProductRating = {
  /** Unknown for a moment if the response to a new rating lacks its data. */
  id?: number;
  order_vendor_product_id?: number;
  order_id?: number;
  product_id?: number;
  /** The dispatcher's job. */
  dispatchId?: Numeric | null;
  rating?: Numeric;
  review?: string | null;
  review_files?: {id: number; file?: ImageRef | null}[] | null;
};

/** The dispatcher's delivery job for an order. */
export type DispatchTracking = {
  /** Null until a driver is assigned and located. Some responses name the longitude `lng`. */
  agent_location?: {lat?: Numeric | null; long?: Numeric | null; lng?: Numeric | null} | null;
  agent_image?: string | null;
  avgrating?: Numeric | null;
  /** The prefix of each task's `proof_image`. */
  base_url?: string | null;
  order?: {
    status?: string;
    unique_id?: string | null;
    task_description?: string | null;
    /** The driver's name, number and vehicle. */
    name?: string;
    phone_number?: string;
    driver_id?: Numeric | null;
    color?: string | null;
    plate_number?: string | null;
  } | null;
  order_details?: {
    dispatcher_status?: string | null;
    created_at?: string | null;
    products?: OrderVendorProduct[] | null;
    subtotal_amount?: Numeric | null;
    delivery_fee?: Numeric | null;
    discount_amount?: Numeric | null;
    taxable_amount?: Numeric | null;
    payable_amount?: Numeric | null;
  } | null;
  /** Pick-up first, then the drop-offs. */
  tasks?: DispatchTask[] | null;
};

export type DispatchTask = {
  task_type_id?: Numeric;
  latitude?: Numeric | null;
  longitude?: Numeric | null;
  address?: string | null;
  pre_address?: string | null;
  proof_image?: string | null;
};

/** A vendor owned by the signed-in user. */
export type OwnedStore = Vendor & {is_selected?: Flag};
