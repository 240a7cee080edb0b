import {isSet, type Numeric} from '@/domain/flag';
import type {AddressRecord, AddressType} from './records';
import type {AddressRequest} from './request';

/** The values of an address form's inputs. */
export type AddressValues = {
  address: string;
  street: string;
  city: string;
  states: string;
  country: string;
  pincode: string;
};

/** The address fields that have no input: they come from the selected place. */
export type AddressPlace = {
  latitude: Numeric;
  longitude: Numeric;
  country_code: string;
  phonecode: string;
};

export type AddressDraft = {values: AddressValues; place: AddressPlace; type: AddressType};

const toInputValue = (value: Numeric | null | undefined) => (value ? String(value) : '');

/** Returns the form values for a saved address or a selected place. Unknown fields are empty, not carried over. */
export const draftOf = (source: Partial<AddressRecord> = {}): AddressDraft => ({
  values: {
    address: toInputValue(source.address),
    street: toInputValue(source.street),
    city: toInputValue(source.city),
    states: toInputValue(source.state),
    country: toInputValue(source.country),
    pincode: toInputValue(source.pincode),
  },
  place: {
    latitude: source.latitude || '',
    longitude: source.longitude || '',
    country_code: toInputValue(source.country_code),
    phonecode: toInputValue(source.phonecode),
  },
  type: source.type || 1,
});

/** Builds the request body. Empty fields are sent too, so the back end clears them. A new address becomes primary. */
export const addressRequest = (
  {values: {states, ...values}, place, type}: AddressDraft,
  existing?: AddressRecord,
): AddressRequest => ({
  ...values,
  state: states,
  ...place,
  is_primary: !existing || isSet(existing.is_primary) ? 1 : '',
  address_type: type,
});
