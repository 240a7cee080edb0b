import {PlainPage} from '@/components/PlainPage';
import {Cart} from './Cart';
import {Offers} from './Offers';
import {OrderSuccess} from './OrderSuccess';

// A screen enters by its name: import it above and write `Name: () => Name`. The arrow matters: the screen's code
// runs when it is first opened, not when the app starts. A plain page stands where a screen is still to come.
export const cartScreens = {
  Cart: () => Cart,
  Cart2: () => PlainPage,
  Cart3: () => PlainPage,
  Offers: () => Offers,
  OrderSuccess: () => OrderSuccess,
};
