import {Actions} from '@/actions/actions';
import type {FilterBody} from '@/domain/catalogue/filter';
import type {MenuCategory, Product, VariantSet} from '@/domain/catalogue/product';
import type {ProductListParams} from '@/domain/catalogue/routeData';
import {rowsOf} from '@/domain/catalogue/rows';

/** One heading of a menu that comes whole, and where its products stand among the rows. */
export type MenuPart = Omit<MenuCategory, 'products'> & {from: number; to: number};

export type ProductPage = {
  rows: readonly Product[];
  /** These two come with pages that nobody has filtered. */
  filterData?: VariantSet[];
  menu?: readonly MenuPart[];
};

const PAGE = 12;
const WHOLE_MENU = 5;

/** One page of a product list. With a filter another question is asked, which answers rows alone. */
export async function loadProducts(
  list: ProductListParams,
  filter: FilterBody | undefined,
  page: number,
): Promise<ProductPage> {
  const query = {limit: PAGE, page};
  if (filter) {
    const ask = list.vendor ? Actions.getProductByVendorFilters : Actions.getProductByCategoryFilters;
    return {rows: (await ask([list.id], filter, query)).data.data};
  }
  if (!list.vendor) {
    const {data} = await Actions.getProductByCategoryId([list.id], {
      ...query,
      product_list: Boolean(list.rootProducts),
    });
    return {rows: rowsOf(data.listData), filterData: data.filterData};
  }
  const {vendorData, categoryInfo} = list;
  const path = vendorData ? [vendorData.slug ?? '', categoryInfo?.slug ?? ''] : [list.id];
  const {data} = await Actions.getProductByVendorId(path, query);
  const comesWhole = Number(data.vendor.vendor_templete_id) === WHOLE_MENU && !vendorData;
  return {
    filterData: data.filterData,
    ...(comesWhole ? wholeMenu(data.categories) : {rows: data.products?.data ?? []}),
  };
}

function wholeMenu(categories: readonly MenuCategory[] = []): ProductPage {
  const rows: Product[] = [];
  const menu = categories.map(({products, ...heading}) => {
    const from = rows.length;
    rows.push(...products);
    return {...heading, from, to: rows.length};
  });
  return {rows, menu};
}
