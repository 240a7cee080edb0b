import type {Coordinates} from './nearest';
import type {OrderTask} from './records';

/** Stands in for a position that is not known yet. */
export const FALLBACK_POSITION = {latitude: 30.7333, longitude: 76.7794};

export type PinAddressParams = {
  task_id: OrderTask['task_type_id'];
  /** The first centre of the map. */
  pickUpLocationLatLng?: Coordinates;
  /** "cart" returns the result to the caller of `pickPlaceOnMap` instead of the list of stops. */
  prevRoute?: 'cart';
};

/** The result of the pin screen. */
export type PinnedStop = OrderTask & {place_id?: string};

/** Reads coordinates that may be text. Zero means unknown. */
export const pointOrFallback = (point: Coordinates | undefined) => ({
  latitude: Number(point?.latitude) || FALLBACK_POSITION.latitude,
  longitude: Number(point?.longitude) || FALLBACK_POSITION.longitude,
});
