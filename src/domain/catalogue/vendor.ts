import type {Flag, Numeric} from '@/domain/flag';
import type {ImageRef} from '@/domain/image';

export type Vendor = {
  id: number;
  name: string;
  slug?: string;
  desc?: string | null;
  address?: string | null;
  banner?: ImageRef | null;
  image?: ImageRef | null;
  logo?: ImageRef | null;
  product_avg_average_rating?: Numeric | null;
  /** Takes orders whatever else is said. */
  show_slot?: Flag;
  slot?: unknown[];
  is_vendor_closed?: Flag;
  lineOfSightDistance?: string | null;
  timeofLineOfSightDistance?: Numeric | null;
  categoriesList?: string | null;
  /** A tap opens the vendor's categories first, not its products. */
  is_show_category?: Flag;
  is_show_products_with_category?: Flag;
  /** 5: the menu comes whole, by category. */
  vendor_templete_id?: number | null;
  share_link?: string | null;
};

export type VendorCategory = {
  id: number;
  name: string;
  slug?: string;
  image?: ImageRef | null;
  avatar?: ImageRef | null;
  icon?: ImageRef | null;
  type?: {id?: number; redirect_to?: string};
  translation?: {title?: string}[];
};
