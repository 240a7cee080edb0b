import {PlainPage} from '@/components/PlainPage';
import {Location} from './Location';

// A screen enters by its name: import it above and write `Name: () => Name`. The arrow matters: the screen's code
// runs when it is first opened, not when the app starts. A plain page stands where a screen is still to come.
export const addressScreens = {
  Location: () => Location,
  Addaddress: () => PlainPage,
  PinAddressOnMap: () => PlainPage,
};
