import {isSet} from '@/domain/flag';
import type {AddressRecord} from './records';

/** Compares by id. The back end sends ids as numbers or strings. */
export const isSameAddress = (
  address: Pick<AddressRecord, 'id'> | null,
  other: Pick<AddressRecord, 'id'>,
): boolean => address !== null && String(address.id) === String(other.id);

/** Returns the address book's version of the selected address, falling back to the primary one, then the first. */
export const deliveryAddress = (
  addressBook: readonly AddressRecord[],
  selected: Pick<AddressRecord, 'id'> | null,
): AddressRecord | null =>
  addressBook.find(address => isSameAddress(selected, address)) ??
  addressBook.find(address => isSet(address.is_primary)) ??
  addressBook[0] ??
  null;

/** Returns the address book with the given address as its only primary one. */
export const withPrimary = (addressBook: readonly AddressRecord[], primary: AddressRecord): AddressRecord[] =>
  addressBook.map(address => ({...address, is_primary: isSameAddress(primary, address) ? 1 : 0}));
