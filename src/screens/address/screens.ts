import {notImplemented} from '@/components/NotImplementedScreen';
import {Location} from './Location';
import {PinAddressOnMap} from './PinAddressOnMap';

export const addressScreens = {
  Location: () => Location,
  Addaddress: notImplemented,
  PinAddressOnMap: () => PinAddressOnMap,
};
