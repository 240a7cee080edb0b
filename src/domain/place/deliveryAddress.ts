import {isSet} from '@/domain/flag';
import type {AddressRecord} from './records';

/** Ids come as numbers and as texts. */
export const isSameAddress = (
  one: Pick<AddressRecord, 'id'> | null,
  other: Pick<AddressRecord, 'id'>,
): boolean => one !== null && String(one.id) === String(other.id);

/** The chosen address as the book holds it now. Only when it is gone, the primary one takes its place, else the first. */
export const deliveryAddress = (
  book: readonly AddressRecord[],
  chosen: Pick<AddressRecord, 'id'> | null,
): AddressRecord | null =>
  book.find(address => isSameAddress(chosen, address)) ??
  book.find(address => isSet(address.is_primary)) ??
  book[0] ??
  null;

/** The book after an address was made the primary one. */
export const withPrimary = (book: readonly AddressRecord[], primary: AddressRecord): AddressRecord[] =>
  book.map(address => ({...address, is_primary: isSameAddress(primary, address) ? 1 : 0}));
