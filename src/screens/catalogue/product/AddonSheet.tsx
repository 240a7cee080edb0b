import {AddonSelectionModal} from '@/components/catalogue/AddonSelectionModal';
import type {ProductDetailModel} from './useProductDetail';

/** Connects the add-on sheet to the product detail model. */
export const AddonSheet = ({product}: {product: ProductDetailModel}) =>
  product.details ? (
    <AddonSelectionModal
      productdetail={product.details}
      isVisible={product.isAddonSheetOpen}
      onClose={product.closeAddons}
      onConfirm={product.confirmAddons}
      sets={product.addonSets}
      choice={product.addons}
      incompleteSets={product.incompleteSets}
      onToggle={product.toggleAddon}
    />
  ) : null;
