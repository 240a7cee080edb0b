import {toCome} from '@/components/PlainPage';
import {Location} from './Location';

// A screen enters by its name: import it above and write `Name: () => Name`. The arrow matters: the screen's code
// runs when it is first opened, not when the app starts. `toCome` marks a screen that is still to be made: a further
// design wears the first one's until then, and where there is none a plain page shows.
export const addressScreens = {
  Location: () => Location,
  Addaddress: toCome,
  PinAddressOnMap: toCome,
};
