import type {Numeric} from '@/domain/flag';
import {getAddressComponent, type PlaceResult} from '@/domain/place/googlePlace';
import {hasCoordinates} from '@/domain/place/homeLocation';
import type {AddressRecord, OrderTask} from '@/domain/place/records';
import type {Point} from '@/platform/position/types';
import {containsWords} from '@/utils/text';

/** The centre of a booking's map while neither a stop nor the device's position is known. */
export const COURIER_FALLBACK_POSITION = {latitude: 30.7191, longitude: 76.8107};

export type StopPlace = Omit<OrderTask, 'task_type_id' | 'pre_address'>;

/** One row of a stops form. The first row is the pick-up. */
export type Stop = {
  key: number;
  /** What the input shows. */
  text: string;
  /** The place that the user chose, and the text that the input showed for it. */
  choice?: {place: StopPlace; label: string};
};

/** A place without coordinates, such as an address that was saved as plain text, only fills in the text. */
export const withPlace = (stop: Stop, place: StopPlace, label = place.address): Stop => ({
  key: stop.key,
  text: label,
  choice: place.address && hasCoordinates(place) ? {place, label} : undefined,
});

/** Returns the stop's place while the input still contains its label. The user may add notes, such as a floor. */
export const placeOf = ({text, choice}: Stop): StopPlace | undefined =>
  choice && containsWords(text, choice.label) ? choice.place : undefined;

const hasText = (stop: Stop | undefined) => Boolean(stop?.text.trim());

/** True if the user has typed a stop without choosing a place for it. */
export const isUnchosen = (stop: Stop) => hasText(stop) && !placeOf(stop);

/** With `needsFirstDropOff`, a later drop-off cannot stand in for the first. Other empty rows are left out. */
export function findMissingStop(stops: readonly Stop[], needsFirstDropOff = false) {
  if (!hasText(stops[0])) return 'pickUp';
  return stops.slice(1, needsFirstDropOff ? 2 : undefined).some(hasText) ? undefined : 'dropOff';
}

/** Returns the chosen stops as the tasks of an order. Rides also send each input's text. */
export const tasksOf = (stops: readonly Stop[], sendsText = false): OrderTask[] =>
  stops.flatMap((stop, i) => {
    const place = placeOf(stop);
    if (!place) return [];
    return {task_type_id: i === 0 ? 1 : 2, ...place, ...(sendsText && {pre_address: stop.text})};
  });

export const toPoint = ({latitude, longitude}: {latitude: Numeric; longitude: Numeric}): Point => ({
  latitude: Number(latitude),
  longitude: Number(longitude),
});

/** A ride's stop, with coordinates as numbers. */
export function ridePlace(result: PlaceResult): StopPlace {
  const {address = '', latitude = 0, longitude = 0, pincode, states} = getAddressComponent(result);
  return {post_code: pincode, short_name: states, address, latitude, longitude};
}

/** A courier's stop that was pinned on the map, with coordinates as strings. */
export function pinnedCourierPlace(result: PlaceResult): StopPlace {
  const place = ridePlace(result);
  return {...place, latitude: String(place.latitude || ''), longitude: String(place.longitude || '')};
}

/** A courier's stop from the suggestions. It is sent without postcode and state. */
export const searchedCourierPlace = (result: PlaceResult): StopPlace => ({
  ...pinnedCourierPlace(result),
  post_code: undefined,
  short_name: undefined,
});

export const savedCourierPlace = (saved: AddressRecord): StopPlace => ({
  post_code: saved.pincode ? String(saved.pincode) : undefined,
  short_name: saved.states || saved.state || undefined,
  address: saved.address,
  latitude: saved.latitude ?? '',
  longitude: saved.longitude ?? '',
});
