/*
 * Turns a search hit into a route and its data, first by response_type and, for categories, then
 * by redirect_to. Unknown kinds give undefined, so callers must handle a hit that leads nowhere.
 */
import {DomainConstants} from '@/domain/constants';
import type {RouteName} from '@/navigation/routes';
import type {SearchResult} from './product';

export type SearchTarget = {route: RouteName; data: Record<string, unknown>};

/** Where a hit leads. A category that lists neither vendors nor products belongs to the courier service. */
export function searchTarget(hit: SearchResult): SearchTarget | undefined {
  const {id, dataname: name} = hit;
  switch (hit.response_type) {
    case 'category':
      if (hit.type?.redirect_to === DomainConstants.VENDOR) return {route: 'vendor', data: {id, name}};
      if (hit.type?.redirect_to === DomainConstants.PRODUCT) return {route: 'productList', data: {id, name}};
      return {route: 'delivery', data: hit};
    case 'brand':
      return {route: 'BrandProducts', data: {id, name}};
    case 'vendor':
      // Categories open the same route, so the vendor flag tells whose id this is; productListKey
      // and searchScopeOf both read it.
      return {route: 'productList', data: {id, vendor: true, name}};
    case 'product':
      return {route: 'productDetail', data: {id}};
    default:
      return undefined;
  }
}
