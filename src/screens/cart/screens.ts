import {notImplemented} from '@/components/NotImplementedScreen';
import {Cart} from './Cart';
import {Offers} from './Offers';
import {OrderSuccess} from './OrderSuccess';

export const cartScreens = {
  Cart: () => Cart,
  Cart2: notImplemented,
  Cart3: notImplemented,
  Offers: () => Offers,
  OrderSuccess: () => OrderSuccess,
};
