import {PlainPage} from '@/components/PlainPage';
import {MyOrders} from './MyOrders';
import {OrderDetail} from './OrderDetail';

// A screen enters by its name: import it above and write `Name: () => Name`. The arrow matters: the screen's code
// runs when it is first opened, not when the app starts. A plain page stands where a screen is still to come.
export const ordersScreens = {
  MyOrders: () => MyOrders,
  OrderDetail: () => OrderDetail,
  OrderDetail2: () => PlainPage,
  RateOrder: () => PlainPage,
  ReturnOrder: () => PlainPage,
};
