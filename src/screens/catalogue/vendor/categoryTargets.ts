import type {ProductListParams, VendorDetailParams} from '@/domain/catalogue/routeData';
import type {VendorCategory} from '@/domain/catalogue/vendor';
import {createTarget, type Target} from '@/routing/homeTargets';

// Where a tap on one of a vendor's categories leads, in each design.

export type CategoryRule = (
  category: VendorCategory,
  screen: VendorDetailParams,
  signedIn: boolean,
) => Target;

const COURIER_TYPE_ID = 7;
/** The second design recognises the courier category only by this exact name. */
const COURIER_NAME = 'Pick & Drop';

const vendorProducts = (
  category: VendorCategory,
  {item, rootProducts}: VendorDetailParams,
): ProductListParams => ({
  id: category.id,
  name: category.name,
  rootProducts,
  vendor: Boolean(rootProducts),
  vendorData: item,
  categoryInfo: category,
});

export const firstDesignTarget: CategoryRule = (category, screen) =>
  createTarget('productList', vendorProducts(category, screen));

/** Opens the category's own product list, which is not limited to the vendor. */
export const secondDesignTarget: CategoryRule = (category, {rootProducts}, signedIn) => {
  const {id, name} = category;
  if (name !== COURIER_NAME) return createTarget('productList', {id, name, rootProducts});
  return signedIn ? createTarget('multiselectcategory', category) : {route: 'outerScreen'};
};

export const thirdDesignTarget: CategoryRule = (category, screen) =>
  Number(category.type?.id) === COURIER_TYPE_ID
    ? createTarget('addAddress', {...category, pickup_taxi: true, redirect_to: category.type?.redirect_to})
    : createTarget('productList', {
        ...vendorProducts(category, screen),
        isVendorList: false,
        category_slug: category.slug,
      });
