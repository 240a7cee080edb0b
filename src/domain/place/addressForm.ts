import {isSet, type Numeric} from '@/domain/flag';
import {countryCodeOf} from './countries';
import {hasCoordinates} from './homeLocation';
import {isSamePlace, mentions} from './label';
import type {AddressRecord, AddressType} from './records';
import type {AddressRequest} from './request';

/** The values of an address form's inputs. */
type AddressValues = {
  address: string;
  street: string;
  city: string;
  states: string;
  country: string;
  pincode: string;
};

/** The address fields that have no input: they come from the selected place. */
type AddressPlace = {
  latitude: Numeric;
  longitude: Numeric;
  country_code: string;
  phonecode: string;
};

/** The inputs that only the detailed form has. `customAddress` names an address of type "other". */
type AddressDetails = {houseNo: string; customAddress: string};

export type AddressDraft = {
  values: AddressValues;
  details: AddressDetails;
  place: AddressPlace;
  type: AddressType;
};

export const OTHER_ADDRESS_TYPE = 3;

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
  details: {houseNo: toInputValue(source.house_number), customAddress: toInputValue(source.type_name)},
  place: {
    latitude: (hasCoordinates(source) && source.latitude) || '',
    longitude: (hasCoordinates(source) && source.longitude) || '',
    country_code: toInputValue(source.country_code),
    phonecode: toInputValue(source.phonecode),
  },
  type: (Number(source.type) || 1) as AddressType,
});

function isOtherCountry(name: string, previous: string): boolean {
  const [code, previousCode] = [countryCodeOf(name), countryCodeOf(previous)];
  return code !== undefined && previousCode !== undefined && code !== previousCode;
}

/**
 * Returns what still holds of the selected place after the user has edited the inputs. Coordinates survive small
 * corrections, but must not be saved with another address.
 */
export function placeAfterEdits(
  values: AddressValues,
  {values: previous, place}: AddressDraft,
): AddressPlace {
  if (isOtherCountry(values.country, previous.country)) return draftOf().place;
  const isOtherCity =
    mentions(previous.address, previous.city) &&
    !mentions(values.address, previous.city) &&
    mentions(values.address, values.city);
  return !isOtherCity && isSamePlace(values.address, previous.address, previous.street)
    ? place
    : {...place, latitude: '', longitude: ''};
}

/** A new address becomes primary. */
const primaryFlag = (existing: AddressRecord | undefined) =>
  !existing || isSet(existing.is_primary) ? 1 : '';

const withoutEmpty = (parts: Record<string, string | undefined>) =>
  Object.fromEntries(Object.entries(parts).filter(([, value]) => value));

/**
 * Builds the request body. A new address leaves out the parts that its place lacks. An edit sends them empty, so
 * that the back end clears them.
 */
export function addressRequest(
  {values, place, type}: AddressDraft,
  existing?: AddressRecord,
): AddressRequest {
  const {address, states: state, ...inputs} = values;
  const {latitude, longitude, ...codes} = place;
  const parts = {...inputs, state, ...codes};
  const isNewPlace = !existing && latitude !== '';
  return {
    address,
    ...(isNewPlace ? withoutEmpty(parts) : parts),
    latitude,
    longitude,
    is_primary: primaryFlag(existing),
    address_type: type,
  };
}

/** Like `addressRequest`, with the house number and the name of an "other" address. */
export const detailedAddressRequest = (draft: AddressDraft, existing?: AddressRecord): AddressRequest => ({
  ...addressRequest(draft, existing),
  house_number: draft.details.houseNo,
  type_name: draft.type === OTHER_ADDRESS_TYPE && draft.details.customAddress,
});
