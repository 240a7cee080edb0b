import type {SearchResult} from '@/domain/catalogue/product';
import type {Vendor} from '@/domain/catalogue/vendor';
import {DomainConstants} from '@/domain/constants';
import {isSet} from '@/domain/flag';
import {vendorTarget, type Target} from './homeTargets';

/**
 * Returns the route for a search result. A category of neither vendors nor products belongs to the courier
 * service.
 */
export function searchTarget(result: SearchResult): Target | undefined {
  const {id, dataname: name} = result;
  const pushTarget = (route: Target['route'], data: object): Target => ({route, params: {data}, push: true});
  switch (result.response_type) {
    case 'category':
      if (result.type?.redirect_to === DomainConstants.VENDOR) return pushTarget('vendor', {id, name});
      if (result.type?.redirect_to === DomainConstants.PRODUCT) return pushTarget('productList', {id, name});
      return {route: 'delivery', params: {data: result}};
    case 'brand':
      return pushTarget('BrandProducts', {id, name});
    case 'vendor':
      return pushTarget('productList', {id, vendor: true, name});
    case 'product':
      return pushTarget('productDetail', {id});
    default:
      return undefined;
  }
}

/** Like `searchTarget`, for the paged search. It reads a category's own `redirect_to`, and has no courier route. */
export function pagedSearchTarget(result: SearchResult): Target | undefined {
  const {response_type, redirect_to} = result;
  if (redirect_to === DomainConstants.SUBCATEGORY)
    return {route: 'VendorDetail', params: {data: {item: result}}};
  const hasList = redirect_to === DomainConstants.VENDOR || redirect_to === DomainConstants.PRODUCT;
  if (response_type === 'category' && !hasList) return undefined;
  return searchTarget({...result, type: {redirect_to}});
}

/** Returns the route for a recommended vendor. */
export const recommendedVendorTarget = (vendor: Vendor): Target =>
  isSet(vendor.is_show_category)
    ? vendorTarget(vendor)
    : {route: 'productList', params: {data: {id: vendor.id, vendor: true, name: vendor.name}}};
