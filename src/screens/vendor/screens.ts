import {toCome} from '@/components/PlainPage';

export const vendorScreens = {
  VendorOrders: toCome,
  VendorProducts: toCome,
  VendorRevenue: toCome,
  VendorList: toCome,
  PrinterConnection: toCome,
};
