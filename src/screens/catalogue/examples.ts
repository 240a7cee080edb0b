import {noFilter, sortGroup} from '@/domain/catalogue/filter';
import type {Example} from '@/routing/params';

/** A vendor whose menu has categories, and a home category with subcategories. */
const largeVendor = {id: 17, name: 'Marktkorb'};
const parentCategory = {id: 214, name: 'Market hall', redirect_to: 'Subcategory'};

export const examples: readonly Example[] = [
  {open: 'vendor', with: {data: {id: 201, name: 'Restaurants'}}, tenants: [1]},
  {open: 'VendorDetail', with: {data: {item: largeVendor, rootProducts: true}}, tenants: [1]},
  {open: 'VendorDetail', with: {data: {item: parentCategory}}, tenants: [1]},
  {open: 'brands', tenants: [1]},
  {open: 'supermarket', tenants: [1]},
  {
    open: 'productList',
    with: {data: {id: 206, name: 'Dishes of the day'}},
    as: 'customer',
    tenants: [1, 2, 3],
  },
  {open: 'productList', with: {data: {id: 38, name: 'Stadtlager', vendor: true}}, tenants: [1]},
  {open: 'productDetail', with: {data: {id: 230001}}, as: 'customer', tenants: [1, 2]},
  {open: 'productDetail', with: {data: {id: 20001, showAddToCart: true}}, tenants: [1]},
  {open: 'BrandProducts', with: {data: {id: 5}}, tenants: [1, 3]},
  {
    open: 'filter',
    with: {data: {allFilters: [sortGroup('most_purchased')], selection: noFilter, listId: ''}},
    tenants: [1],
  },
  {open: 'SearchProductVendorItem', tenants: [1, 3]},
];
