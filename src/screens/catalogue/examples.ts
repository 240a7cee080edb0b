/*
 * Lists example screens to open, with their route params and the tenants they apply to. Some
 * entries carry fixed params in `with`; others have a `prepare` function that is given the API,
 * either to fetch the params, as largeVendor does, or just to change data on the server, as
 * fillWishlist does. The ids are fixed, so they have to match the data of the tenants listed.
 */
import {noFilter, sortGroup} from '@/domain/catalogue/filter';
import type {Example, ExampleApi} from '@/routing/params';

/** A home category with subcategories. */
const parentCategory = {id: 214, name: 'Market hall', redirect_to: 'Subcategory'};

/** Opens a vendor whose menu has categories, with its whole record. */
async function largeVendor(api: ExampleApi) {
  // The vendor is the only part of the response that is used, so one item per page is enough.
  const {vendor} = (await api.get('/vendor/17?limit=1&page=1')).data;
  return {data: {item: vendor, rootProducts: true}};
}

async function fillWishlist(api: ExampleApi) {
  // The requests run one after another. If one rejects, the loop stops and the later ids are not
  // sent.
  for (const id of [10001, 20001, 30002, 170001, 230001]) await api.get(`/wishlist/update/${id}`);
}

/**
 * The last entry names a preview in place of a route.
 */
export const examples: readonly Example[] = [
  {open: 'vendor', with: {data: {id: 201, name: 'Restaurants'}}, tenants: [1, 2, 3]},
  {open: 'VendorDetail', prepare: largeVendor, tenants: [1, 2, 3]},
  {open: 'VendorDetail', with: {data: {item: parentCategory}}, tenants: [1, 2]},
  {open: 'brands', tenants: [1, 3], needsCategory: true},
  {open: 'celebrity', tenants: [2, 3]},
  {open: 'celebrityDetail', with: {data: {id: 1}}, tenants: [2]},
  {open: 'wishlist', as: 'customer', prepare: fillWishlist, tenants: [1, 3]},
  {open: 'supermarket', tenants: [1]},
  {
    open: 'productList',
    with: {data: {id: 206, name: 'Dishes of the day'}},
    as: 'customer',
    tenants: [1, 2, 3],
  },
  {open: 'productList', with: {data: {id: 38, name: 'Stadtlager', vendor: true}}, tenants: [1, 2]},
  {open: 'productDetail', with: {data: {id: 230001}}, as: 'customer', tenants: [1, 2]},
  {open: 'productDetail', with: {data: {id: 20001, showAddToCart: true}}, tenants: [1, 2]},
  {open: 'BrandProducts', with: {data: {id: 5}}, tenants: [1, 3]},
  {
    open: 'filter',
    with: {data: {allFilters: [sortGroup('most_purchased')], selection: noFilter, listId: ''}},
    tenants: [1],
  },
  {open: 'SearchProductVendorItem', tenants: [1, 3]},
  {preview: 'ProductListPlaceholder', tenants: [1]},
];
