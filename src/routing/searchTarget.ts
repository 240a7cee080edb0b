import type {SearchResult} from '@/domain/catalogue/product';
import {DomainConstants} from '@/domain/constants';
import type {Target} from './homeTargets';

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
