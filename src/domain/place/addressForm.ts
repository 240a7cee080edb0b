import {isSet, type Numeric} from '@/domain/flag';
import type {AddressRecord, AddressType} from './records';
import type {AddressRequest} from './request';

/** What stands in the fields of an address form. */
export type AddressTexts = {
  address: string;
  street: string;
  city: string;
  states: string;
  country: string;
  pincode: string;
};

/** What belongs to an address and nobody types: it comes with a chosen place. */
export type AddressPlace = {
  latitude: Numeric;
  longitude: Numeric;
  country_code: string;
  phonecode: string;
};

export type AddressDraft = {texts: AddressTexts; place: AddressPlace; type: AddressType};

const text = (value: Numeric | null | undefined) => (value ? String(value) : '');

/** The form for an entry of the address book or a chosen place. What these do not know is empty, never left over. */
export const draftOf = (from: Partial<AddressRecord> = {}): AddressDraft => ({
  texts: {
    address: text(from.address),
    street: text(from.street),
    city: text(from.city),
    states: text(from.state),
    country: text(from.country),
    pincode: text(from.pincode),
  },
  place: {
    latitude: from.latitude || '',
    longitude: from.longitude || '',
    country_code: text(from.country_code),
    phonecode: text(from.phonecode),
  },
  type: from.type || 1,
});

/** Emptied fields are sent as well, so that they are emptied in the address book too. A new address is the main one. */
export const addressRequest = (
  {texts: {states, ...texts}, place, type}: AddressDraft,
  entry?: AddressRecord,
): AddressRequest => ({
  ...texts,
  state: states,
  ...place,
  is_primary: !entry || isSet(entry.is_primary) ? 1 : '',
  address_type: type,
});
