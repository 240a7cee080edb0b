import {Actions, type HeaderOptions} from '@/actions/actions';
import {requireData} from '@/api/apiError';
import type {FilterBody} from '@/domain/catalogue/filter';
import type {MenuCategory, Product, VariantSet} from '@/domain/catalogue/product';
import type {ProductListParams} from '@/domain/catalogue/routeData';
import {rowsOf} from '@/domain/catalogue/rows';
import type {ListedCategory, Vendor} from '@/domain/catalogue/vendor';

/** A category of an unpaginated menu, with the index range of its products in `rows`. */
export type MenuSection = Omit<MenuCategory, 'products'> & {from: number; to: number};

export type ProductPage = {
  rows: readonly Product[];
  /** The other fields are only present on unfiltered pages. */
  filterData?: VariantSet[] | null;
  menu?: readonly MenuSection[];
  category?: ListedCategory | null;
  vendor?: Vendor | null;
};

type Options = {
  /** Replaces the default headers of unfiltered requests. */
  headers?: HeaderOptions;
  /** Returns true for a vendor that is shown as one menu with sections. By default its template decides. */
  hasFullMenu?: (vendor: Vendor) => boolean;
};

const PAGE_SIZE = 12;
const FULL_MENU_TEMPLATE_ID = 5;

const hasMenuTemplate = (vendor: Vendor) => Number(vendor.vendor_templete_id) === FULL_MENU_TEMPLATE_ID;

/** Loads one page of a product list. Filtered requests use other endpoints, which return only rows. */
export async function loadProducts(
  list: ProductListParams,
  filter: FilterBody | undefined,
  page: number,
  {headers, hasFullMenu = hasMenuTemplate}: Options = {},
): Promise<ProductPage> {
  const query = {limit: PAGE_SIZE, page};
  if (filter) {
    const request = list.vendor ? Actions.getProductByVendorFilters : Actions.getProductByCategoryFilters;
    return {rows: rowsOf(requireData((await request([list.id], filter, query)).data))};
  }
  if (!list.vendor) {
    const {data} = await Actions.getProductByCategoryId(
      [list.id],
      {...query, product_list: Boolean(list.rootProducts)},
      headers,
    );
    const {listData, filterData, category} = requireData(data);
    return {rows: rowsOf(listData), filterData, category};
  }
  const {vendorData, categoryInfo} = list;
  const path = vendorData ? [vendorData.slug ?? '', categoryInfo?.slug ?? ''] : [list.id];
  const data = requireData((await Actions.getProductByVendorId(path, query, headers)).data);
  const isFullMenu = !vendorData && data.vendor && hasFullMenu(data.vendor);
  return {
    filterData: data.filterData,
    vendor: data.vendor,
    ...(isFullMenu ? flattenMenu(data.categories ?? []) : {rows: rowsOf(data.products)}),
  };
}

function flattenMenu(categories: readonly MenuCategory[]): ProductPage {
  const rows: Product[] = [];
  const menu = categories.map(({products, ...section}) => {
    const from = rows.length;
    rows.push(...(products ?? []));
    return {...section, from, to: rows.length};
  });
  return {rows, menu};
}
