/*
 * Each entry is a function that returns a screen component, so it must be called to get one.
 */
import {RateOrder} from './feedback/RateOrder';
import {ReturnOrder} from './feedback/ReturnOrder';
import {MyOrders} from './MyOrders';
import {OrderDetail} from './OrderDetail';

export const ordersScreens = {
  MyOrders: () => MyOrders,
  OrderDetail: () => OrderDetail,
  RateOrder: () => RateOrder,
  ReturnOrder: () => ReturnOrder,
};
