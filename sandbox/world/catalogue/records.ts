import type {Place} from '../city';
import type {ImageRef} from '../picture';

export type ServiceMode = 'delivery' | 'dine_in' | 'takeaway';

export type Flag = 0 | 1;

/** What decides in which home categories a shop and its articles stand. */
export type Kind =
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
  /** 5: the list shows the categories as chips and gets all products at once. */
  vendor_templete_id: number;
  share_link: string;
  delivery_fee: string;
  /** What only the sandbox knows. */
  kind: Kind;
  cuisine: string;
  place: Place;
  modes: readonly ServiceMode[];
  /** Hours of the day between which it is open; 0 to 24 is always. */
  hours: readonly [open: number, close: number];
  /** Takes orders for later while it is closed. */
  takesPreorders: boolean;
  /** Its articles share a cart with no other shop's. */
  sellsAlone: boolean;
  menu: MenuCategory[];
};

/** One heading of a vendor's menu. */
export type MenuCategory = {id: number; vendorId: number; name: string; slug: string; art: string};

export type ProductVariant = {
  id: number;
  sku: string;
  price: string;
  /** The rate of the currency asked for; replies set it. */
  multiplier: number;
  /** Stock. */
  quantity: number;
  /** Ids of the options that make this variant, one of each set. */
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
  /** At least one; the first is sold when nothing is chosen. */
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
