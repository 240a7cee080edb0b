import type {VendorListParams} from '@/domain/catalogue/routeData';
import type {Vendor} from '@/domain/catalogue/vendor';
import {useCategoryRows} from '@/models/catalogue/useCategoryRows';
import {vendorTarget} from '@/routing/homeTargets';
import {openTarget} from '@/routing/navigate';

/** The vendors of one category. */
export function useVendorList(category: VendorListParams, options?: Parameters<typeof useCategoryRows>[1]) {
  return {
    pages: useCategoryRows<Vendor>(category.id, options),
    // Pushes, because a search may have opened this list on top of the screen that the vendor opens.
    openVendor: (vendor: Vendor) => openTarget({...vendorTarget(vendor, category), push: true}),
  };
}
