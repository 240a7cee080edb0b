import {distance, getNearestLocation, type Coordinates} from './nearest';
import type {AddressRecord, HomeLocation} from './records';

/** An address that was saved without a place has no coordinates or zeros, which may be text such as "0.00000000". */
export const hasCoordinates = ({latitude, longitude}: Coordinates): boolean =>
  Boolean(Number(latitude) && Number(longitude));

/** GPS readings of a stationary device drift, so a move shorter than this is ignored. */
const GPS_DRIFT_METRES = 100;

/**
 * Returns the home location to use when the user hasn't selected one: the saved address nearest to the device,
 * otherwise the device's position. Returns undefined if the current location should stay.
 */
export function resolveHomeLocation(
  device: {latitude: number; longitude: number},
  addressBook: readonly AddressRecord[],
  current: HomeLocation,
): HomeLocation | undefined {
  const saved = getNearestLocation(device, addressBook.filter(hasCoordinates));
  if (!saved) {
    const isNearby = hasCoordinates(current) && distance(device, current) < GPS_DRIFT_METRES;
    // An address that has been deleted from the address book doesn't stay.
    return isNearby && current.address && !current.isPersonal ? undefined : {...device, address: ''};
  }
  const {address, latitude, longitude, type, type_name} = saved;
  const isSamePlace = address === current.address && distance(saved, current) === 0;
  const isSameKind = type === current.type && (type_name ?? undefined) === current.type_name;
  if (isSamePlace && isSameKind) return undefined;
  return {
    address,
    latitude: Number(latitude),
    longitude: Number(longitude),
    type,
    type_name: type_name ?? undefined,
    isPersonal: true,
  };
}

/** Returns true if changing the location requires clearing the cart, whose products are sold only nearby. */
export const requiresClearingCart = (from: Coordinates, to: Coordinates): boolean =>
  Number(from.latitude) !== Number(to.latitude) && Number(from.longitude) !== Number(to.longitude);
