import type {Brand, Product} from '@/domain/catalogue/product';
import type {Vendor} from '@/domain/catalogue/vendor';
import type {Flag, Numeric} from '@/domain/flag';
import type {ImageRef} from '@/domain/image';

export type ServiceMode = 'delivery' | 'dine_in' | 'takeaway';

export type HomeCategory = {
  id: number;
  name: string;
  slug?: string;
  image?: ImageRef | null;
  icon?: ImageRef | null;
  /** The kind of screen a tap opens: one of the redirect types in `DomainConstants`. */
  redirect_to?: string;
  is_show_category?: Flag;
  /** 2: show the prohibited-goods notice first. */
  warning_page_id?: Numeric | null;
  template_type_id?: Numeric | null;
};

export type HomeBanner = {
  id: number;
  image?: ImageRef | {path?: ImageRef | null} | null;
  redirect_to?: string | null;
  redirect_id?: Numeric | null;
  redirect_name?: string | null;
  category?: {slug?: string; type?: {title?: string}} | null;
  is_show_category?: Flag;
  vendor?: Vendor;
};

/** Every list may be missing. */
export type HomePageData = {
  categories?: HomeCategory[] | null;
  vendors?: Vendor[] | null;
  brands?: Brand[] | null;
  featured_products?: Product[] | null;
  new_products?: Product[] | null;
  /** The user owns stores. */
  is_admin?: Flag;
  /** The location that the back end used for this response. */
  reqData?: {address?: string; latitude?: Numeric; longitude?: Numeric};
  /** The query key of the request, added by the app to detect a page loaded for another location or mode. */
  queryKey?: string;
};
