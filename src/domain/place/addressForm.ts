import {isSet, type Numeric} from '@/domain/flag';
import {containsWords} from '@/utils/text';
import {hasCoordinates} from './homeLocation';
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
export type AddressPlace = {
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
    states: toInputValue(source.states || source.state),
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

/** The inputs that say where an address is, in the order of a search for it. */
const LOCATING_FIELDS = ['houseNo', 'address', 'street', 'city', 'states', 'country', 'pincode'] as const;

const partsOf = (text: string) => text.split(/[,،，]/).map(part => part.trim());

/**
 * True if only a note to the selected street has changed, such as the floor in "Lindenstrasse, 3rd floor". A number alone
 * may be that of another house.
 */
function isSameStreet(street: string, selected: AddressValues) {
  const parts = partsOf(street);
  // An earlier note isn't in the address line, but the street is.
  const known = partsOf(selected.street).filter(part => part && containsWords(selected.address, part));
  return known.some(part => parts.includes(part)) && !parts.some(part => /^\p{N}+$/u.test(part));
}

/**
 * Returns the address to look up if the user has typed any of it since selecting its place. The other inputs may describe
 * the previous place, so only the house number and the address line are added to what was typed.
 */
export function addressToLookUp(
  {values, details}: Pick<AddressDraft, 'values' | 'details'>,
  selected: AddressDraft,
): string | undefined {
  const typed = {...values, ...details};
  const previous = {...selected.values, ...selected.details};
  const edited = LOCATING_FIELDS.filter(
    field =>
      typed[field] &&
      typed[field] !== previous[field] &&
      !(field === 'street' && isSameStreet(typed.street, selected.values)),
  );
  if (!edited.length || !hasCoordinates(selected.place)) return undefined;
  const fields = new Set(['houseNo', ...edited, 'address'] as const);
  return [...fields]
    .map(field => typed[field])
    .filter(Boolean)
    .join(', ');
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
