import type {HomeCategory} from '@/domain/home/records';
import type {FilterGroup, ProductFilterSelection} from './filter';
import type {Brand, Product} from './product';
import type {Vendor, VendorCategory} from './vendor';

// What the catalogue's screens are opened with, as `data`.

/** The category whose vendors are listed. */
export type VendorListParams = Pick<HomeCategory, 'id'> & Partial<Pick<HomeCategory, 'name' | 'slug'>>;

/** A vendor whose menu has headings, or a home category with categories of its own. */
export type VendorDetailParams = {
  item: Vendor | HomeCategory;
  /** What the tiles open belongs to the vendor. */
  rootProducts?: boolean;
};

/** The products of a category, of a vendor, or of one category within a vendor. */
export type ProductListParams = {
  id: number;
  name?: string;
  translation?: {name?: string}[];
  /** The products are a vendor's. */
  vendor?: boolean;
  /** With `categoryInfo`: only that category of this vendor. */
  vendorData?: Partial<Vendor>;
  categoryInfo?: Partial<VendorCategory>;
  rootProducts?: boolean;
  // Read by the menu of the third design.
  isVendorList?: boolean;
  fetchOffers?: boolean;
  category_slug?: string;
  table_id?: string | number;
};

/** The id is enough. A whole product lets the screen say at once what it will show. */
export type ProductDetailParams = Partial<Product> & {
  id: number;
  /** In spite of its name: the product can only be looked at. */
  showAddToCart?: boolean;
};

export type BrandProductsParams = Partial<Brand> & {id: number};

export type FilterParams = {
  allFilters: readonly FilterGroup[];
  selection: ProductFilterSelection;
  /** The list that waits for the answer. */
  list: string;
};

/** Without it everything is searched. */
export type SearchParams = {type: 'Category' | 'Vendor' | 'Brand'; id: number};
