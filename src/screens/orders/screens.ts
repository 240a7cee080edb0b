import {notImplemented} from '@/components/NotImplementedScreen';
import {MyOrders} from './MyOrders';
import {OrderDetail} from './OrderDetail';

export const ordersScreens = {
  MyOrders: () => MyOrders,
  OrderDetail: () => OrderDetail,
  OrderDetail2: notImplemented,
  RateOrder: notImplemented,
  ReturnOrder: notImplemented,
};
