import type {Vendor} from './catalogue/records';
import {distance, type Point} from './city';

/** How far a shop delivers, in metres. */
const DELIVERS = 12_000;
const HOUR = 3_600_000;

export const delivers = (vendor: Vendor, to: Point) => distance(vendor.place, to) <= DELIVERS;

/** Hours may run over midnight: 18 to 2. */
export function isOpen(vendor: Vendor, now: number): boolean {
  const [open, close] = vendor.hours;
  if (close - open === 24) return true;
  const hour = Number(
    new Date(now).toLocaleString('en-GB', {timeZone: 'Europe/Zurich', hour: '2-digit', hourCycle: 'h23'}),
  );
  return open <= close ? hour >= open && hour < close : hour >= open || hour < close;
}

/** The full hour at which a closed shop opens again. */
export function nextOpening(vendor: Vendor, now: number): number {
  let hour = Math.ceil(now / HOUR) * HOUR;
  while (!isOpen(vendor, hour)) hour += HOUR;
  return hour;
}
