/*
 * Binds the endpoints for categories, vendors, brands, celebrities, products and the wishlist to
 * typed request functions. Functions built with `getAt` or `postAt` take path segments, and filter
 * requests send their criteria as a body, typed apart from the paging. Some names share one
 * request, so a change to it reaches both. The responses go back to the caller; just one action
 * here dispatches, and adding to the cart is the one request under the cart lock.
 */
import type {ApiResponse} from '@/api/client';
import {get, getAt, post, postAt} from '@/api/endpoint';
import {ApiEndpoints as E} from '@/api/endpoints';
import type {CartCountSummary} from '@/domain/cart/records';
import type {AddToCartRequest} from '@/domain/cart/requests';
import type {FilterBody} from '@/domain/catalogue/filter';
import type {
  Brand,
  CelebrityProfile,
  MenuCategory,
  Product,
  ProductTag,
  ProductVariant,
  VariantSet,
} from '@/domain/catalogue/product';
import type {Page, Rows} from '@/domain/catalogue/rows';
import type {VariantLookupRequest} from '@/domain/catalogue/variants';
import type {ListedCategory, Vendor, VendorCategory} from '@/domain/catalogue/vendor';
import type {Numeric} from '@/domain/flag';
import type {HomeCategory, ServiceMode} from '@/domain/home/records';
import type {VendorProductsPage} from '@/domain/order/store';
import {ActionTypes as T} from '@/store/actionTypes';
import {dispatch} from '@/store/store';
import {withCartLock} from './cartLock';

/**
 * Both fields are required wherever this type is used, so a caller must state the page size as
 * well as the page.
 */
type Paged = {limit: number; page: number};
type CategoryQuery = Paged & {product_list?: boolean; type?: ServiceMode};

/** `listData` is a page of products, vendors or brands, or a plain array of child categories. */
type CategoryResponse<Row> = {
  category?: HomeCategory & ListedCategory;
  filterData?: VariantSet[] | null;
  /**
   * Check which of the two shapes arrived before reading rows, and expect null or no field at all.
   */
  listData?: Rows<Row> | null;
};

/**
 * Every field is optional, so a screen must cope with a vendor that comes without products,
 * categories or filters. Products arrive as a page, while the menu categories are a plain array.
 */
type VendorResponse = {
  vendor?: Vendor | null;
  filterData?: VariantSet[] | null;
  products?: Page<Product> | null;
  categories?: MenuCategory[] | null;
};

/** A variant lookup returns the variant in the shape of a product. */
export type VariantResponse = Partial<Product> & Pick<ProductVariant, 'id' | 'sku' | 'price' | 'multiplier'>;

/**
 * The cart's new count data and the added line's id arrive in one object, so both can be read from
 * a single response.
 */
type AddedLine = CartCountSummary['data'] & {cart_product_id?: Numeric; product_total_qty_in_cart?: Numeric};

/**
 * One request serves two exported names; the path segments passed by the caller decide whether a
 * whole vendor or one of its categories is read.
 */
const fetchVendorProducts = getAt<VendorResponse, Paged>(E.GET_PRODUCT_DATA_BY_VENDORID, ['base']);
/**
 * `getVendorDetail` and `getSubcategoryDetail` are this same function, so they accept the same
 * body and return the same list of categories.
 */
const fetchVendorDetail = post<{vendor_id: number}, VendorCategory[]>(E.GET_VENDOR_DETAIL, ['base']);
/** The flags come beside `data`, not inside it. */
const checkSingleVendor: (body: {
  /**
   * Callers read `response.isSingleVendorEnabled`, not `response.data.isSingleVendorEnabled`; the
   * declared type makes the second form hard to write by mistake.
   */
  vendor_id?: Numeric;
}) => Promise<ApiResponse & {isSingleVendorEnabled?: Numeric; otherVendorExists?: Numeric}> = post(
  E.CHECK_VENDORS,
  ['device'],
);

/**
 * The first two entries call the same endpoint but differ in header set, 'base' against 'code',
 * and in row type, so they can't be swapped freely. Reads carry no lock and keep working while a
 * payment is pending; `addProductsToCart` is refused then under the lock's conditions.
 */
export const catalogueActions = {
  getProductByCategoryId: getAt<CategoryResponse<Product>, CategoryQuery>(E.GET_DATA_BY_CATEGORY, ['base']),
  getDataByCategoryId: getAt<CategoryResponse<Vendor | Brand | VendorCategory>, CategoryQuery>(
    E.GET_DATA_BY_CATEGORY,
    ['code'],
  ),
  getProductByVendorId: fetchVendorProducts,
  /** Same endpoint, with the vendor's and the category's slug in the path. */
  getProductByVendorCategoryId: fetchVendorProducts,
  getProductByCategoryFilters: postAt<FilterBody, Page<Product>, Paged>(E.GET_DATA_BY_CATEGORY_FILTERS, [
    'base',
  ]),
  getProductByVendorFilters: postAt<FilterBody, Page<Product>, Paged>(E.GET_DATA_BY_VENDOR_FILTERS, ['base']),
  getBrandProductsByBrandId: getAt<
    {brand?: Brand | null; products?: Page<Product> | null; filterVariant?: VariantSet[] | null},
    Paged
  >(E.GET_PRODUTC_DATA_BY_BRANDID, ['base']),
  getBrandProductsByFilters: postAt<FilterBody, Page<Product>, Paged>(
    E.GET_BRANDPRODUCTS_DATA_BASED_VARIANTS,
    ['base'],
  ),
  _getAllCelebrityData: getAt<CelebrityProfile[]>(E.GET_ALL_CELEBRITY, ['base']),
  /** Despite its name it reads a brand. */
  _getAllCelebrityByAlphabets: getAt(E.GET_PRODUTC_DATA_BY_BRANDID, ['base']),
  getCelebrityProductsByCelebrityId: getAt<
    {
      /**
       * An array, although the request is for one celebrity, so take an element and allow for an
       * empty list.
       */
      celebrity?: CelebrityProfile[] | null;
      products?: Page<Product> | null;
      /**
       * Brand and celebrity responses call this `filterVariant`, where category and vendor
       * responses say `filterData`; code that reads one name finds nothing in the other.
       */
      filterVariant?: VariantSet[] | null;
    },
    Paged
  >(E.GET_PRODUCTS_BASED_ON_CELEBRITY, ['base']),
  getCelebrityProductsByFilters: postAt<FilterBody, Page<Product>, Paged>(
    E.GET_PRODUCTS_BASED_ON_CELEBRITYFILTER,
    ['base'],
  ),
  getProductDetailByProductId: getAt<{products?: Product | null; relatedProducts?: Product[] | null}>(
    E.GET_PRODUCT_DATA_BY_PRODUCTID,
    ['base'],
  ),
  getProductDetailByVariants: postAt<VariantLookupRequest, VariantResponse>(
    E.GET_PRODUCT_DATA_BASED_VARIANTS,
    ['base'],
  ),
  getAllProductTags: get<ProductTag[]>(E.GET_PRODUCT_TAGS, ['base']),
  getVendorDetail: fetchVendorDetail,
  getSubcategoryDetail: fetchVendorDetail,
  checkSingleVendor,
  addProductsToCart: withCartLock(post<AddToCartRequest, AddedLine>(E.ADD_PRODUCT_TO_CART, ['device'])),
  getWishlistProducts: get<Page<{product_id: number; product: Product}>, Paged>(E.GET_WISHLIST_PRODUCT, [
    'base',
  ]),
  updateProductWishListData: getAt(E.ADD_REMOVE_TO_WISHLIST, ['base']),
  // Dispatches without writing to storage, so this action alone doesn't preserve the list for the
  // next launch.
  saveProductListingAndCategoryInfo: (products: Product[]) => dispatch(T.PRODUCT_LIST_DATA, products),
  getProductBySpecificId: get<VendorProductsPage>(E.GET_ALL_PRODUCTSBY_STORE_ID, ['base']),
};
