import {LegacyCardPreview, PendingOrdersPreview} from './CardPreviews';

export const vendorPreviews = {
  PendingOrdersModal: () => PendingOrdersPreview,
  VendorOrderCardLegacy: () => LegacyCardPreview,
};
