import {toCome} from '@/components/PlainPage';
import {Location} from './Location';

export const addressScreens = {
  Location: () => Location,
  Addaddress: toCome,
  PinAddressOnMap: toCome,
};
