import {PlainPage} from '@/components/PlainPage';

// A screen enters by its name: import it above and write `Name: () => Name`. The arrow matters: the screen's code
// runs when it is first opened, not when the app starts. A plain page stands where a screen is still to come.
export const cartScreens = {
  Cart: () => PlainPage,
  Cart2: () => PlainPage,
  Cart3: () => PlainPage,
  Offers: () => PlainPage,
  OrderSuccess: () => PlainPage,
};
