import {toCome} from '@/components/PlainPage';
import {Cart} from './Cart';
import {Offers} from './Offers';
import {OrderSuccess} from './OrderSuccess';

// A screen enters by its name: import it above and write `Name: () => Name`. The arrow matters: the screen's code
// runs when it is first opened, not when the app starts. `toCome` marks a screen that is still to be made: a further
// design wears the first one's until then, and where there is none a plain page shows.
export const cartScreens = {
  Cart: () => Cart,
  Cart2: toCome,
  Cart3: toCome,
  Offers: () => Offers,
  OrderSuccess: () => OrderSuccess,
};
