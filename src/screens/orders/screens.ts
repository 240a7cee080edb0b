import {toCome} from '@/components/PlainPage';
import {MyOrders} from './MyOrders';
import {OrderDetail} from './OrderDetail';

export const ordersScreens = {
  MyOrders: () => MyOrders,
  OrderDetail: () => OrderDetail,
  OrderDetail2: toCome,
  RateOrder: toCome,
  ReturnOrder: toCome,
};
