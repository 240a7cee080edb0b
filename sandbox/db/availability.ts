import type {Vendor} from './catalogue/types';
import {distance, type Point} from './city';

const DELIVERY_RADIUS_METRES = 12_000;
const HOUR_MS = 3_600_000;

export const deliversTo = (vendor: Vendor, to: Point) => distance(vendor.place, to) <= DELIVERY_RADIUS_METRES;

/** Opening hours may span midnight, e.g. 18 to 2. */
export function isOpen(vendor: Vendor, now: number): boolean {
  const [open, close] = vendor.hours;
  if (close - open === 24) return true;
  const hour = Number(
    new Date(now).toLocaleString('en-GB', {timeZone: 'Europe/Zurich', hour: '2-digit', hourCycle: 'h23'}),
  );
  return open <= close ? hour >= open && hour < close : hour >= open || hour < close;
}

/** Returns the timestamp of the next full hour at which the vendor is open. */
export function nextOpening(vendor: Vendor, now: number): number {
  let hour = Math.ceil(now / HOUR_MS) * HOUR_MS;
  while (!isOpen(vendor, hour)) hour += HOUR_MS;
  return hour;
}
