import type {HomeCategory} from '@/domain/home/records';
import type {FilterGroup, ProductFilterSelection} from './filter';
import type {Brand, CelebrityProfile, Product} from './product';
import type {Vendor, VendorCategory} from './vendor';

// The `data` route parameter of each catalogue screen.

/** The category whose vendors are listed. */
export type VendorListParams = Pick<HomeCategory, 'id'> & Partial<Pick<HomeCategory, 'name' | 'slug'>>;

/** A vendor whose menu has categories, or a home category with subcategories. */
export type VendorDetailParams = {
  item?: Vendor | HomeCategory;
  /** `id` and `name` stand in for a missing `item`. */
  id?: number;
  name?: string;
  /** True if the tiles open the vendor's own products. */
  rootProducts?: boolean;
};

/** The products of a category, of a vendor, or of one category within a vendor. */
export type ProductListParams = {
  id: number;
  name?: string;
  translation?: {name?: string}[];
  /** True for a vendor's products. */
  vendor?: boolean;
  /** With `categoryInfo`: only that category of this vendor. */
  vendorData?: Partial<Vendor>;
  categoryInfo?: Partial<VendorCategory>;
  rootProducts?: boolean;
  // Read by the menu of the third design.
  isVendorList?: boolean;
  fetchOffers?: boolean;
  category_slug?: string;
  table_id?: unknown;
};

/** The route's parameters can change while the screen is open. This key then starts a new list. */
export const productListKey = ({vendor, id, vendorData, categoryInfo}: ProductListParams) =>
  [vendor, id, vendorData?.id, categoryInfo?.id].join();

/** Only the id is required. With a full product the screen can show the title while it loads. */
export type ProductDetailParams = Partial<Product> & {
  id: number;
  /** Despite its name, true makes the screen read-only: it hides the add-to-cart button. */
  showAddToCart?: boolean;
};

export type BrandProductsParams = Partial<Brand> & {id: number};

export type CelebrityProductParams = Partial<CelebrityProfile> & {id: number};

export type FilterParams = {
  allFilters: readonly FilterGroup[];
  selection: ProductFilterSelection;
  /** Identifies the product list that receives the selection. */
  listId: string;
};

/** Limits the search to one category, vendor or brand. Without it the search is global. */
export type SearchParams = {type: 'Category' | 'Vendor' | 'Brand'; id: number};

/** Returns what the search of a product list covers. For one category of a vendor, `id` is that category's. */
export const searchScopeOf = ({vendor, id}: ProductListParams): SearchParams => ({
  type: vendor ? 'Vendor' : 'Category',
  id,
});
