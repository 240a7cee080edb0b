import {notImplemented} from '@/components/NotImplementedScreen';
import {Location} from './Location';

export const addressScreens = {
  Location: () => Location,
  Addaddress: notImplemented,
  PinAddressOnMap: notImplemented,
};
