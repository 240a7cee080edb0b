/*
 * Finds out where a request comes from and describes a vendor relative to that point.
 * `requestLocation` supplies the default origin for `vendorResponse`, which derives distance,
 * travel time and opening state from it and the current time.
 */
import type {RequestContext} from '../engine/route';
import type {Vendor} from '../db/catalogue/types';
import {nearCityOrCentre, CENTRE, distance, type Point} from '../db/city';
import {isOpen} from '../db/availability';

/**
 * A vendor 2400 metres away takes 10 minutes to reach. With the preparation time, the response
 * says 22 minutes and 2.4 km.
 */
const METRES_PER_MINUTE = 240;
const PREPARATION_MINUTES = 12;

type LocationFields = {latitude?: unknown; longitude?: unknown};

/** Returns the request's location: from the body, else from the headers, else the city centre. */
export function requestLocation(context: Pick<RequestContext, 'headers'>, body: LocationFields = {}): Point {
  const latitude = toNumber(body.latitude) ?? toNumber(context.headers.get('latitude'));
  const longitude = toNumber(body.longitude) ?? toNumber(context.headers.get('longitude'));
  // One coordinate alone is no location, so both must be known. The `??` above keeps a coordinate
  // of 0.
  return latitude === undefined || longitude === undefined ? CENTRE : nearCityOrCentre({latitude, longitude});
}

/**
 * `Number` turns both '' and null into 0, so blanks must be caught first or they would count as a
 * real coordinate.
 */
const toNumber = (value: unknown): number | undefined =>
  value === '' || value === null || value === undefined ? undefined : Number(value);

/** Builds the vendor record used in lists, carts and orders. */
export function vendorResponse(
  context: Pick<RequestContext, 'headers' | 'now'>,
  vendor: Vendor,
  from: Point = requestLocation(context),
) {
  // The fields named here are kept out of the response unless they are added again below. Any
  // field added to `Vendor` reaches the app through `record` until it is listed here.
  const {kind, cuisine, place, modes, hours, takesPreorders, singleVendorOnly, menu, ...record} = vendor;
  const metres = distance(place, from);
  const open = isOpen(vendor, context.now);
  return {
    ...record,
    latitude: place.latitude,
    longitude: place.longitude,
    is_vendor_closed: open ? 0 : 1,
    show_slot: takesPreorders ? 1 : 0,
    slot: open ? [{id: vendor.id, start_time: formatHour(hours[0]), end_time: formatHour(hours[1])}] : [],
    lineOfSightDistance: `${(metres / 1000).toFixed(1)} km`,
    timeofLineOfSightDistance: Math.round(PREPARATION_MINUTES + metres / METRES_PER_MINUTE),
  };
}

/**
 * Hours may run past midnight: 9 gives 09:00:00, 24 gives 00:00:00 and 26 gives 02:00:00.
 */
const formatHour = (hour: number) => `${String(hour % 24).padStart(2, '0')}:00:00`;
