import {DomainConstants} from '@/domain/constants';
import type {Target} from './homeTargets';
import type {SearchResult} from '@/domain/catalogue/product';

/** Where a hit leads. A category that lists neither vendors nor products belongs to the courier service. */
export function searchTarget(hit: SearchResult): Target | undefined {
  const {id, dataname: name} = hit;
  const above = (route: Target['route'], data: object): Target => ({route, params: {data}, push: true});
  switch (hit.response_type) {
    case 'category':
      if (hit.type?.redirect_to === DomainConstants.VENDOR) return above('vendor', {id, name});
      if (hit.type?.redirect_to === DomainConstants.PRODUCT) return above('productList', {id, name});
      return {route: 'delivery', params: {data: hit}};
    case 'brand':
      return above('BrandProducts', {id, name});
    case 'vendor':
      return above('productList', {id, vendor: true, name});
    case 'product':
      return above('productDetail', {id});
    default:
      return undefined;
  }
}
