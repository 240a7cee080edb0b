import {DomainConstants as D} from '@/domain/constants';
import type {RouteName} from '@/navigation/routes';
import type {HomeCategory} from './records';

export type CategoryRoute = {
  route: RouteName;
  data: HomeCategory | {item: HomeCategory} | Record<string, never>;
  /** A further screen, even when one of that name is open already. */
  push?: true;
};

/** Where a tap on a category leads; nowhere for those that have no screen. */
export function routeForCategory(category: HomeCategory, signedIn: boolean): CategoryRoute | undefined {
  switch (category.redirect_to) {
    case D.VENDOR:
      return {route: 'vendor', data: category};
    case D.PRODUCT:
    case D.CATEGORY:
      return {route: 'productList', data: category, push: true};
    case D.SUBCATEGORY:
      return {route: 'VendorDetail', data: {item: category}};
    case D.BRAND:
      return {route: 'brands', data: {}};
    case D.CELEBRITY:
      return {route: 'celebrity', data: {}};
    case D.PICKUPANDDELIEVRY:
      if (!signedIn) return {route: 'outerScreen', data: {}};
      // Some goods may not be sent: such a category shows its notice first.
      return {route: Number(category.warning_page_id) === 2 ? 'delivery' : 'homeScreenCourier', data: category};
    default:
      return undefined;
  }
}
