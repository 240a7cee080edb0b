import type {Numeric} from '@/domain/flag';
import {distance, getNearestLocation} from './nearest';
import type {AddressRecord, HomeLocation} from './records';

type At = {latitude?: Numeric | null; longitude?: Numeric | null};

export const isKnown = ({latitude, longitude}: At): boolean => Boolean(latitude && longitude);

/** A phone that lies still is told to be a few metres off, each time elsewhere. */
const STILL = 100;

/**
 * For which place the home page is shown when the person has named none: the saved address nearest to the phone, else
 * where the phone is. Nothing when the place that is known will do.
 */
export function homePlaceFor(
  phone: {latitude: number; longitude: number},
  book: readonly AddressRecord[],
  known: HomeLocation,
): HomeLocation | undefined {
  const saved = getNearestLocation(phone, book.filter(isKnown)); // whoever typed an address named no place
  if (!saved) {
    const isThere = isKnown(known) && distance(phone, known) < STILL;
    return isThere && known.address ? undefined : {...phone, address: ''};
  }
  const isSame = saved.address === known.address && distance(saved, known) === 0;
  if (isSame) return undefined;
  const {address, latitude, longitude, type, type_name} = saved;
  return {
    address,
    latitude: Number(latitude),
    longitude: Number(longitude),
    type,
    type_name: type_name ?? undefined,
  };
}

/** A cart holds what is sold around one place: it may not go along to another one. */
export const leavesCartBehind = (from: At, to: At): boolean =>
  Number(from.latitude) !== Number(to.latitude) && Number(from.longitude) !== Number(to.longitude);
