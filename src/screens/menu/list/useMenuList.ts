import {useState} from 'react';
import {Actions} from '@/actions/actions';
import type {PromoCode} from '@/domain/cart/records';
import type {ProductListParams} from '@/domain/catalogue/routeData';
import {isSet} from '@/domain/flag';
import type {Section} from '@/domain/menu/menuRows';
import {loadProducts, type ProductPage} from '@/models/catalogue/productSource';
import {useProductsOnFocus} from '@/models/catalogue/useProductsOnFocus';
import {usePages} from '@/models/lists/usePages';
import {selectHomeData} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import {createRequestTracker} from '@/utils/requestTracker';
import {useInlineCart} from '../cart/useInlineCart';

export type MenuListModel = ReturnType<typeof useMenuList>;

type Meta = Pick<ProductPage, 'vendor' | 'category' | 'menu'>;

async function loadMenuPage(list: ProductListParams, page: number): Promise<ProductPage> {
  const {latitude, longitude} = selectHomeData(AppStore.getState()).reqData ?? {};
  const isWholeVendor = list.vendor && !list.vendorData;
  const result = await loadProducts(list, undefined, page, {
    // Without the device header, a guest's rows would lack their cart quantities.
    headers: {groups: ['device'], values: isWholeVendor ? {latitude, longitude} : undefined},
    hasFullMenu: vendor => isSet(vendor.is_show_products_with_category),
  });
  // The inline cart asks each product for its vendor, which a vendor's own list need not repeat.
  const {vendor} = result;
  return vendor ? {...result, rows: result.rows.map(product => ({...product, vendor}))} : result;
}

/** Loads the products of a category or a vendor: in pages, or as a whole menu with sections. */
export function useMenuList(params: ProductListParams) {
  const cart = useInlineCart({checksVendor: true});
  const [meta, setMeta] = useState<Meta>();
  const [childId, setChildId] = useState<number>();
  const [offers, setOffers] = useState<readonly PromoCode[]>([]);
  const [tracker] = useState(createRequestTracker);
  const listedId = childId ?? params.id;

  async function loadPage(page: number) {
    const isLatest = tracker.start();
    const {rows, vendor, category, menu} = await cart.loadPage(() =>
      loadMenuPage({...params, id: listedId}, page),
    );
    if (page > 1 || !isLatest()) return rows;
    // The header goes on describing the root category while a child is listed.
    if (childId === undefined) setMeta({vendor, category, menu});
    const firstChild = category?.childs?.[0];
    if (!rows.length && firstChild) setChildId(firstChild.id);
    return rows;
  }
  const pages = usePages(loadPage, {keyOf: product => String(product.id)});
  useProductsOnFocus(pages, String(listedId), cart.reload);

  useOnFocus(() => {
    if (!params.vendor || !params.fetchOffers) return;
    Actions.getAllPromoCodesForProductList({vendor_id: params.id}).then(
      ({data}) => data && setOffers(data),
      () => undefined, // the menu works without its offers
    );
  });

  const {rows, loading} = pages;
  const menu = meta?.menu;
  return {
    cart,
    pages,
    /** True until the first response or failure. Later loads keep the header on screen. */
    isLoading: loading && !meta,
    vendor: meta?.vendor,
    category: meta?.category,
    /** Undefined for a flat list. */
    sections: menu?.map(({id, category, from, to}): Section => ({
      id,
      title: category?.translation?.[0]?.name ?? '',
      products: rows.slice(from, to),
    })),
    offers,
    listedId,
    /** Choosing the listed child again reloads it. */
    selectChild: (id: number) => (id === childId ? void pages.reset() : setChildId(id)),
  };
}
