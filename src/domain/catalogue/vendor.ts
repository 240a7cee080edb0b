import type {Flag, Numeric} from '@/domain/flag';
import type {ImageRef} from '@/domain/image';

export type Vendor = {
  id: number;
  name: string;
  slug?: string;
  desc?: string | null;
  translation?: ListedCategory['translation'];
  address?: string | null;
  banner?: ImageRef | null;
  image?: ImageRef | null;
  logo?: ImageRef | null;
  product_avg_average_rating?: Numeric | null;
  /** If set, the vendor accepts orders even when `is_vendor_closed` is set. */
  show_slot?: Flag;
  slot?: unknown[] | null;
  is_vendor_closed?: Flag;
  lineOfSightDistance?: string | null;
  timeofLineOfSightDistance?: Numeric | null;
  categoriesList?: string | null;
  /** If set, a tap opens the vendor's categories instead of its products. */
  is_show_category?: Flag;
  is_show_products_with_category?: Flag;
  /** 5: the menu is sent unpaginated, grouped by category. */
  vendor_templete_id?: number | null;
  share_link?: string | null;
};

/** A category as its product list describes it. */
export type ListedCategory = {
  id: number;
  icon?: ImageRef | null;
  banner?: ImageRef | null;
  translation?: {name?: string; meta_description?: string | null}[] | null;
  share_link?: string | null;
  childs?: ListedCategory[] | null;
};

export type VendorCategory = {
  id: number;
  name: string;
  slug?: string;
  image?: ImageRef | null;
  avatar?: ImageRef | null;
  icon?: ImageRef | null;
  type?: {id?: number; redirect_to?: string};
  translation?: {title?: string}[] | null;
};
