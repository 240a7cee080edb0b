import {isSet, type Numeric} from '@/domain/flag';
import {mergeImageRefs, type ImageRef} from '@/domain/image';
import type {Vendor} from './vendor';

/** Returns true if the vendor accepts orders. A closed vendor with bookable slots accepts scheduled orders. */
export const isVendorOpen = ({show_slot, is_vendor_closed}: Partial<Vendor>): boolean =>
  isSet(show_slot) || !isSet(is_vendor_closed);

/** Returns true if the vendor has time slots today, which is what banner cards show as "open". */
export const hasSlots = ({show_slot, slot}: Partial<Vendor>): boolean =>
  isSet(show_slot) || Boolean(slot?.length);

export const vendorImage = ({banner, image}: Partial<Vendor>): ImageRef => mergeImageRefs(banner, image);

const STEP_MINUTES = 5;

/** Formats a time estimate as a five-minute range, e.g. "20-25" for 23. */
export function minutesRange(minutes: Numeric | null | undefined): string {
  const from = Math.floor(Number(minutes) / STEP_MINUTES) * STEP_MINUTES;
  return Number(minutes) ? `${from}-${from + STEP_MINUTES}` : '';
}
