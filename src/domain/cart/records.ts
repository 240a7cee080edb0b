import type {Product} from '@/domain/catalogue/product';
import type {Vendor} from '@/domain/catalogue/vendor';
import type {Flag, Numeric} from '@/domain/flag';
import type {ImageRef} from '@/domain/image';

/** The last cart response, stored for badges and cart bars. Empty when the cart is. */
export type CartCountSummary = {
  /** A summary with a message counts as an empty cart when the service mode changes, whatever its item count. */
  message?: unknown;
  data?: Partial<Pick<CartDetail, 'id' | 'item_count' | 'total_payable_amount'>> | null;
};

/** The cart and its bill. All amounts are computed by the server. */
export type CartDetail = {
  id: number;
  item_count?: number;
  products?: CartVendorGroup[] | null;
  /** The vendor's address, for takeaway and dine-in. */
  address?: string | null;
  vendor_details?: {vendor_tables?: DineInTable[] | null; vendor_address?: {id: number} | null} | null;
  gross_paybale_amount?: Numeric;
  wallet_amount?: Numeric;
  wallet_amount_used?: Numeric;
  loyalty_amount?: Numeric;
  total_subscription_discount?: Numeric;
  total_discount_amount?: Numeric;
  total_tax?: Numeric;
  total_service_fee?: Numeric;
  /** Excludes the tip. */
  total_payable_amount?: Numeric;
  tip?: {label: string; value: Numeric}[] | null;
  deliver_status?: Flag;
  upSell_products?: Product[] | null;
  crossSell_products?: Product[] | null;
};

/**
 * What the server has stored about the order as a whole. Only a cart load has it: the responses to changed lines repeat
 * these fields, but not in the user's time zone.
 */
export type StoredDetails = {
  schedule_type?: 'now' | 'schedule' | null;
  scheduled_date_time?: string | null;
  /** The earliest time for which the order can be scheduled. If set, it cannot be placed for "now". */
  delay_date?: string | null;
  /** The earliest times of a laundry order. If set, the user has to select that time. */
  pickup_delay_date?: string | null;
  dropoff_delay_date?: string | null;
} & Partial<LaundryDetails>;

/** Times are ISO 8601. Other businesses use only `comment_for_vendor`. */
export type LaundryDetails = Record<
  | 'comment_for_pickup_driver'
  | 'comment_for_dropoff_driver'
  | 'comment_for_vendor'
  | 'schedule_pickup'
  | 'schedule_dropoff',
  string | null
>;

export type CartVendorGroup = {
  vendor?: Vendor;
  vendor_id: number;
  vendor_products?: CartLine[] | null;
  isDeliverable?: Flag;
  is_vendor_closed?: Flag;
  is_promo_code_available?: Flag;
  couponData?: {coupon_id: number; name: string} | null;
  discount_amount?: Numeric;
  deliver_charge?: Numeric;
  payable_amount?: Numeric;
};

export type CartLine = {
  id: number;
  cart_id: number;
  quantity: Numeric;
  /** Missing once the vendor has deleted the product. */
  product?: Product | null;
  variants?: {price: Numeric; quantity_price: Numeric};
  variant_options?: {title: string; option: string}[] | null;
  product_addons?: {addon_title: string; option_title: string; price: Numeric; multiplier: Numeric}[] | null;
  /** When a scheduled service starts, in local time. */
  scheduled_date_time?: string | null;
  cartImg?: {path?: ImageRef | null} | '' | null;
};

export type DineInTable = {
  id: number;
  category?: {title?: string};
  table_number: Numeric;
  seating_number?: Numeric;
};

export type PromoCode = {
  id: number;
  name: string;
  title?: string;
  short_desc?: string | null;
  image?: ImageRef | null;
  expiry_date?: string;
  new_amount?: Numeric;
};
