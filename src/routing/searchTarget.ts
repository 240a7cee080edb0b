import type {SearchResult} from '@/domain/catalogue/product';
import type {Vendor} from '@/domain/catalogue/vendor';
import {DomainConstants as D} from '@/domain/constants';
import {isSet} from '@/domain/flag';
import {categoryTarget, createTarget, vendorTarget, type Target} from './homeTargets';

/** A result may lack any of its names. */
export const resultName = ({dataname, title, name}: SearchResult) => dataname || title || name || '';

const pushTarget: typeof createTarget = (route, data) => ({...createTarget(route, data), push: true});

/** Returns the route for a search result. */
export function searchTarget(result: SearchResult): Target | undefined {
  const {id} = result;
  const name = resultName(result);
  switch (result.response_type) {
    case 'category':
      return searchedCategoryTarget(result, name);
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

/** A category opens the same screen as on the home page, except that a courier category shows its notice first. */
function searchedCategoryTarget(result: SearchResult, name: string): Target | undefined {
  const {id} = result;
  const redirect_to = result.redirect_to || result.type?.redirect_to;
  switch (redirect_to) {
    case D.VENDOR:
      return pushTarget('vendor', {id, name});
    case D.PRODUCT:
    case D.CATEGORY:
    case D.ONDEMANDSERVICE:
    case D.LAUNDRY:
      return pushTarget('productList', {id, name});
    case D.SUBCATEGORY:
    case D.BRAND:
    case D.CELEBRITY:
      return categoryTarget({id, name, redirect_to}, {from: 'home', signedIn: true});
    default:
      return createTarget('delivery', result);
  }
}

/** Returns the route for a recommended vendor. */
export const recommendedVendorTarget = (vendor: Vendor): Target =>
  isSet(vendor.is_show_category)
    ? vendorTarget(vendor)
    : createTarget('productList', {id: vendor.id, vendor: true, name: vendor.name});
