/*
 * Maps each route name to a function that returns the screen component, covering the cart, offers
 * and order success screens.
 */
import {Cart} from './Cart';
import {Cart2} from './cart2/Cart2';
import {Cart3} from './cart3/Cart3';
import {Offers, Offers3} from './Offers';
import {OrderSuccess} from './OrderSuccess';

export const cartScreens = {
  Cart: () => Cart,
  Cart2: () => Cart2,
  Cart3: () => Cart3,
  Offers: () => Offers,
  Offers3: () => Offers3,
  OrderSuccess: () => OrderSuccess,
};
