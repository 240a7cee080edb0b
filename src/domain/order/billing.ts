import type {Numeric} from '@/domain/flag';
import type {ImageRef} from '@/domain/image';

type Titled = {title?: string | null} | null;

export type BillingProduct = {
  product_name?: string | null;
  quantity?: Numeric | null;
  /** The price of one unit. */
  price?: Numeric | null;
  pvariant?: Titled;
  addon?: ({option?: Titled} | null)[] | null;
};

/** An order as its receipt shows it. */
export type BillingOrderDetail = {
  order_number?: Numeric | null;
  created_at?: string | null;
  scheduled_date_time?: string | null;
  user?: {name?: string | null} | null;
  address?: {address?: string | null} | null;
  admin_profile?: {logo?: ImageRef | null} | null;
  vendors?: ({vendor_id?: Numeric | null; products?: (BillingProduct | null)[] | null} | null)[] | null;
  item_count?: Numeric | null;
  total_delivery_fee?: Numeric | null;
  total_discount?: Numeric | null;
  loyalty_amount_saved?: Numeric | null;
  taxable_amount?: Numeric | null;
  payable_amount?: Numeric | null;
};
