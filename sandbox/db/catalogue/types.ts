import type {Place} from '../city';
import type {ImageRef} from '../imageRef';

export type ServiceMode = 'delivery' | 'dine_in' | 'takeaway';

export type Flag = 0 | 1;

/** Determines which home categories list a vendor and its products. */
export type VendorKind =
  | 'restaurant'
  | 'bakery'
  | 'grocery'
  | 'pharmacy'
  | 'flowers'
  | 'gifts'
  | 'household'
  | 'laundry'
  | 'courier'
  | 'taxi';

export type Vendor = {
  id: number;
  name: string;
  slug: string;
  desc: string;
  address: string;
  phone_no: string;
  email: string;
  banner: ImageRef;
  image: ImageRef;
  logo: ImageRef;
  product_avg_average_rating: number;
  categoriesList: string;
  is_show_category: Flag;
  is_show_products_with_category: Flag;
  /** 5: the product list shows categories as chips and receives all products at once. */
  vendor_templete_id: number;
  share_link: string;
  delivery_fee: string;
  /** This and the following fields are internal to the sandbox and are not sent. */
  kind: VendorKind;
  cuisine: string;
  place: Place;
  modes: readonly ServiceMode[];
  /** Opening hours. [0, 24] means always open. */
  hours: readonly [open: number, close: number];
  /** Accepts scheduled orders while closed. */
  takesPreorders: boolean;
  /** Its products cannot share a cart with another vendor's. */
  singleVendorOnly: boolean;
  menu: MenuCategory[];
};

/** One section of a vendor's menu. */
export type MenuCategory = {id: number; vendorId: number; name: string; slug: string; icons: string};

export type ProductVariant = {
  id: number;
  sku: string;
  price: string;
  /** Exchange rate of the requested currency. Set when the response is built. */
  multiplier: number;
  /** Units in stock. */
  quantity: number;
  /** Ids of the options that define this variant, one from each set. */
  options: number[];
};

export type VariantOption = {id: number; title: string; hexacode: string; variant_id: number};
export type VariantSet = {variant_type_id: number; title: string; type: 1 | 2; options: VariantOption[]};
export type AddonOption = {id: number; addon_id: number; title: string; price: string; multiplier: number};
export type AddonSet = {
  addon_id: number;
  title: string;
  min_select: number;
  max_select: number;
  setoptions: AddonOption[];
};
export type ProductTag = {tag_id: number; tag: {id: number; translations: {name: string}[]; icon: ImageRef}};
export type Media = {image: {path: ImageRef}};

export type Product = {
  id: number;
  sku: string;
  vendorId: number;
  menuCategoryId: number;
  title: string;
  translation: {title: string; body_html: string | null}[];
  translation_description: string;
  /** Never empty. The first is the default variant. */
  variant: ProductVariant[];
  variant_set: VariantSet[];
  add_on: AddonSet[];
  media: Media[];
  category: {category_detail: {type_id: number; translation: {name: string}[]}};
  averageRating: string | null;
  is_wishlist: Flag;
  has_inventory: Flag;
  sell_when_out_of_stock: Flag;
  batch_count: number;
  minimum_order_count: number;
  mode_of_service: string | null;
  tags: ProductTag[];
  brandId: number | null;
  chefId: number | null;
  featured: boolean;
  isNew: boolean;
};

export type Brand = {
  id: number;
  name: string;
  translation: {title: string; brand_id: number}[];
  image: ImageRef;
  image_banner?: ImageRef;
  icon: ImageRef;
};
export type Chef = {
  id: number;
  name: string;
  translation: {title: string}[];
  avatar: ImageRef;
  image: ImageRef;
  desc: string;
};
