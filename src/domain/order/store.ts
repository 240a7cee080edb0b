import type {Product} from '@/domain/catalogue/product';
import type {Page} from '@/domain/catalogue/rows';
import type {Flag, Numeric} from '@/domain/flag';
import type {OrderSummary, OwnedStore} from './records';

export type PendingOrdersPage = {order_list?: Page<OrderSummary> | null};
export type VendorOrdersPage = PendingOrdersPage & {vendor_list?: OwnedStore[] | null};

export type StoreCategory = {id: Numeric; title?: string; name?: string; is_selected?: Flag};

export type VendorProductsPage = {
  vendor_list?: OwnedStore[] | null;
  category_list?: StoreCategory[] | null;
  products?: Page<Product> | null;
};

export type OrderStatusUpdate = {
  order_id: Numeric;
  vendor_id: Numeric;
  order_status_option_id: Numeric;
  reject_reason?: string;
};

export type RevenuePeriod = 'weekly' | 'monthly' | 'yearly';

/** `revenue` holds the amount of each date and `sales` its number of orders. */
export type RevenueData = {
  dates?: string[] | null;
  revenue?: (Numeric | null)[] | null;
  sales?: (Numeric | null)[] | null;
};

export type StoreListParams = {
  selectedVendor?: OwnedStore;
  allVendors?: OwnedStore[];
  /** The screen to return to. */
  screenType?: 'Orders' | 'Products' | 'Revenue';
};
