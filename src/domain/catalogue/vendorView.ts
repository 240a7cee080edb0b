import {isSet, type Numeric} from '@/domain/flag';
import {eitherPicture, type ImageRef} from '@/domain/image';
import type {Vendor} from './vendor';

/** A vendor with bookable times takes orders for later while its door is closed. */
export const isVendorOpen = ({show_slot, is_vendor_closed}: Partial<Vendor>): boolean =>
  isSet(show_slot) || !isSet(is_vendor_closed);

/** What the wide cards call open: the vendor has times to offer today. */
export const hasTimes = ({show_slot, slot}: Partial<Vendor>): boolean =>
  isSet(show_slot) || Boolean(slot?.length);

export const vendorPicture = ({banner, image}: Partial<Vendor>): ImageRef => eitherPicture(banner, image);

const STEP = 5;

/** "20-25" for 23 minutes: nobody believes a kitchen that promises the minute. */
export function minutesRange(minutes: Numeric | null | undefined): string {
  const from = Math.floor(Number(minutes) / STEP) * STEP;
  return Number(minutes) ? `${from}-${from + STEP}` : '';
}
