/*
 * Shapes a vendor for the app, with distance and time measured from where the customer is.
 * Coordinates come from the call or fall back to the centre, and the opening state from the call's
 * clock.
 */
import type {Call} from '../engine/route';
import type {Vendor} from '../world/catalogue/records';
import {besideUs, CENTRE, distance, type Point} from '../world/city';
import {isOpen} from '../world/service';

const METRES_PER_MINUTE = 240;
const COOKING = 12;

type Place = {latitude?: unknown; longitude?: unknown};

/** The place for which a call asks: in its body, else in its headers; the town's centre when it names none. */
export function placeOf(call: Pick<Call, 'headers'>, named: Place = {}): Point {
  // Each coordinate falls back to its header separately, and if either is still missing the centre
  // replaces both.
  const latitude = number(named.latitude) ?? number(call.headers.get('latitude'));
  const longitude = number(named.longitude) ?? number(call.headers.get('longitude'));
  return latitude === undefined || longitude === undefined ? CENTRE : besideUs({latitude, longitude});
}

/**
 * Zero is a valid coordinate, so only empty values count as missing.
 */
const number = (value: unknown): number | undefined =>
  value === '' || value === null || value === undefined ? undefined : Number(value);

/** A vendor as lists, carts and orders show it. */
export function vendorReply(
  call: Pick<Call, 'headers' | 'now'>,
  vendor: Vendor,
  from: Point = placeOf(call),
) {
  // Fields named here are kept out of the spread; a new vendor field reaches the app unless it is
  // added. At 2400 metres the time is 12 + 10 = 22.
  const {kind, cuisine, place, modes, hours, takesPreorders, sellsAlone, menu, ...record} = vendor;
  const metres = distance(place, from);
  const open = isOpen(vendor, call.now);
  return {
    ...record,
    latitude: place.latitude,
    longitude: place.longitude,
    is_vendor_closed: open ? 0 : 1,
    show_slot: takesPreorders ? 1 : 0,
    slot: open ? [{id: vendor.id, start_time: clock(hours[0]), end_time: clock(hours[1])}] : [],
    lineOfSightDistance: `${(metres / 1000).toFixed(1)} km`,
    timeofLineOfSightDistance: Math.round(COOKING + metres / METRES_PER_MINUTE),
  };
}

/**
 * Hours may run past midnight: 26 becomes 02:00:00.
 */
const clock = (hour: number) => `${String(hour % 24).padStart(2, '0')}:00:00`;
