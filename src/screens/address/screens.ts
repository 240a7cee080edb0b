/*
 * Maps each address screen's name to a function that returns its component.
 */
import {Addaddress} from './Addaddress';
import {Location} from './Location';
import {PinAddressOnMap} from './PinAddressOnMap';

export const addressScreens = {
  Location: () => Location,
  Addaddress: () => Addaddress,
  PinAddressOnMap: () => PinAddressOnMap,
};
