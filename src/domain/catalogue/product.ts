/*
 * Describes the catalogue data that the server sends: products with their variants, media and
 * add-ons, and also menus, brands, celebrities and search results. Many fields are optional or
 * null, so readers need a fallback for each. Numeric fields may arrive as text and have to be
 * converted before they are compared or added. Variant sets and brands are turned into filter
 * groups, and add-on sets drive the add-on selection and its price.
 */
import type {Flag, Numeric} from '@/domain/flag';
import type {ImageRef} from '@/domain/image';
import type {Vendor} from './vendor';

/** A line of the current cart that holds the product or variant. */
export type CartLineRef = {id: number; cart_id: number; quantity: Numeric};

/** One of several cart lines of a product that differ in variant or add-ons. */
export type CustomisedCartLine = CartLineRef & {
  product?: {title?: string | null} | null;
  pvariant?: {price?: Numeric | null} | null;
  addon_set?:
    {addon_set_translation_title?: string; options?: {option_translation_title?: string}[] | null}[] | null;
};

export type ProductVariant = {
  id: number;
  sku: string;
  price: Numeric;
  multiplier: Numeric;
  /** Units in stock. */
  quantity?: Numeric;
  check_if_in_cart_app?: CartLineRef[] | null;
};

/**
 * The image is either an object with a `path` or the reference itself, so a reader has to tell the
 * two apart.
 */
export type ProductMedia = {image?: {path?: ImageRef | null} | ImageRef | null};

export type VariantOption = {id: number; title: string; hexacode?: string | null; variant_id: number};
/**
 * `variant_type_id` becomes the id of a filter group, where -1 and -2 are taken by brands and
 * sorting.
 */
export type VariantSet = {
  variant_type_id: number;
  title: string;
  type?: number;
  options?: VariantOption[] | null;
};

/**
 * Has `price` and `multiplier` like a variant, which lets `addonsPrice` pass an option to
 * `variantPrice`.
 */
export type AddonOption = {
  id: number;
  addon_id: number;
  /**
   * Null gives an empty display title.
   */
  title: string | null;
  price: Numeric;
  multiplier: Numeric;
};
export type AddonSet = {
  addon_id: number;
  title: string;
  /**
   * A set is incomplete while fewer options than this are selected; 0 makes it optional.
   */
  min_select: Numeric;
  /**
   * Anything not above 1, including 0, makes the set single-choice.
   */
  max_select: Numeric;
  /**
   * The order here is the order in which selected options are sent, whatever the order of taps.
   */
  setoptions?: AddonOption[] | null;
};

export type ProductTag = {translations?: {name?: string}[] | null; icon?: ImageRef | null};

/** A product in a list or detail response. Only the detail response has `product_media` and `variant_set`. */
export type Product = {
  id: number;
  product_id?: number;
  sku: string;
  translation?: {title?: string; body_html?: string | null}[] | null;
  translation_title?: string | null;
  translation_description?: string | null;
  variant?: ProductVariant[] | null;
  category?: {category_detail?: {type_id?: number; translation?: {name?: string}[] | null}};
  vendor?: Vendor;
  vendor_id?: Numeric;
  averageRating?: Numeric | null;
  is_wishlist?: Flag;
  inwishlist?: {product_id: number} | null;
  /** 0: stock is not tracked. */
  has_inventory?: Numeric;
  sell_when_out_of_stock?: Flag;
  batch_count?: Numeric | null;
  minimum_order_count?: Numeric | null;
  delay_order_hrs?: Numeric;
  delay_order_min?: Numeric;
  mode_of_service?: string | null;
  tags?: {tag_id: Numeric; tag?: ProductTag | null}[] | null;
  variant_multiplier?: Numeric;
  check_if_in_cart_app?: CartLineRef[] | null;
  product_media?: ProductMedia[] | null;
  media?: ProductMedia[] | null;
  variant_set?: VariantSet[] | null;
  variantSet?: VariantSet[] | null;
  add_on?: AddonSet[] | null;
};

/** A category of an unpaginated menu, with all its products. */
export type MenuCategory = {
  id: number;
  category?: {icon?: ImageRef | null; translation?: {name?: string}[] | null};
  products?: Product[] | null;
};

export type Brand = {
  id: number;
  name?: string;
  /**
   * Brand filters use the first entry's `brand_id`, not the brand's own `id`, and skip a brand
   * that lacks this id or a title.
   */
  translation?: {title?: string; brand_id?: number}[] | null;
  image?: ImageRef | null;
  image_banner?: ImageRef | null;
  icon?: ImageRef | null;
};

export type CelebrityProfile = {
  id: number;
  name: string;
  translation?: {title?: string}[] | null;
  avatar?: ImageRef | null;
  image?: ImageRef | null;
};

export type SearchResult = {
  id: number;
  dataname?: string;
  title?: string;
  name?: string;
  response_type: string;
  /**
   * The same key can also occur inside `type`, and both are optional.
   */
  redirect_to?: string;
  type?: {redirect_to?: string};
  image_url?: string;
  template_type_id?: Numeric | null;
};
