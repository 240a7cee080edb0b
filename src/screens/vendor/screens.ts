import {notImplemented} from '@/components/NotImplementedScreen';

export const vendorScreens = {
  VendorOrders: notImplemented,
  VendorProducts: notImplemented,
  VendorRevenue: notImplemented,
  VendorList: notImplemented,
  PrinterConnection: notImplemented,
};
