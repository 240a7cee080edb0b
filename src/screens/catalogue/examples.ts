import {noFilter, sortGroup} from '@/domain/catalogue/filter';
import type {Example} from '@/navigation/params';

export const examples: readonly Example[] = [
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
    with: {data: {allFilters: [sortGroup('most_purchased')], selection: noFilter, list: ''}},
    tenants: [1],
  },
  {open: 'SearchProductVendorItem', tenants: [1, 3]},
];
