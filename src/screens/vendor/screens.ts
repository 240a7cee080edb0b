import {VendorOrders} from './orders/VendorOrders';
import {PrinterConnection} from './printer/PrinterConnection';
import {VendorProducts} from './products/VendorProducts';
import {VendorRevenue} from './revenue/VendorRevenue';
import {VendorList} from './VendorList';

export const vendorScreens = {
  VendorOrders: () => VendorOrders,
  VendorProducts: () => VendorProducts,
  VendorRevenue: () => VendorRevenue,
  VendorList: () => VendorList,
  PrinterConnection: () => PrinterConnection,
};
