import {toCome} from '@/components/PlainPage';
import {Cart} from './Cart';
import {Offers} from './Offers';
import {OrderSuccess} from './OrderSuccess';

export const cartScreens = {
  Cart: () => Cart,
  Cart2: toCome,
  Cart3: toCome,
  Offers: () => Offers,
  OrderSuccess: () => OrderSuccess,
};
