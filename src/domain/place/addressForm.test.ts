import {addressRequest, draftOf} from './addressForm';
import {getAddressComponent, type PlaceResult} from './googlePlace';
import type {AddressRecord} from './records';

const part = (type: string, short_name: string, long_name = short_name) => ({
  types: ['political', type],
  short_name,
  long_name,
});
const place: PlaceResult = {
  formatted_address: 'Rue Haute 5, 1000 Brussels, Belgium',
  geometry: {location: {lat: 50.84, lng: 4.35}},
  address_components: [
    part('street_number', '5'),
    part('route', 'Rue Haute'),
    part('locality', 'Brussels'),
    part('administrative_area_level_1', 'BRU', 'Brussels-Capital'),
    part('country', 'BE', 'Belgium'),
    part('postal_code', '1000'),
  ],
};
const work: AddressRecord = {
  id: 7,
  address: 'Lindenstrasse 4',
  street: 'Lindenstrasse',
  city: 'Zürich',
  state: 'ZH',
  pincode: 8001,
  country: 'Switzerland',
  country_code: 'CH',
  phonecode: 41,
  latitude: '47.37',
  longitude: '8.54',
  is_primary: 0,
  type: 2,
};

/**
 * Returns the request after opening the form, optionally with an existing address, and optionally selecting a place.
 */
function buildRequest(existing?: AddressRecord, selected?: PlaceResult) {
  const draft = draftOf(existing);
  if (!selected) return addressRequest(draft, existing);
  return addressRequest({...draftOf(getAddressComponent(selected)), type: draft.type}, existing);
}

const inBrussels = {
  address: 'Rue Haute 5, 1000 Brussels, Belgium',
  street: 'Rue Haute',
  city: 'Brussels',
  state: 'BRU',
  pincode: '1000',
  country: 'Belgium',
  country_code: 'BE',
  phonecode: '32',
  latitude: 50.84,
  longitude: 4.35,
};

test.each([
  [
    'a new address is primary and of type home',
    undefined,
    place,
    {...inBrussels, is_primary: 1, address_type: 1},
  ],
  [
    'a work address keeps its type and takes the country of the selected place',
    work,
    place,
    {...inBrussels, is_primary: '', address_type: 2},
  ],
  [
    'the primary address stays primary',
    {...work, is_primary: '1'},
    undefined,
    {phonecode: '41', pincode: '8001', latitude: '47.37', is_primary: 1, address_type: 2},
  ],
  [
    'fields that the selected place lacks are cleared',
    work,
    {formatted_address: 'Old Mill', geometry: place.geometry},
    {
      address: 'Old Mill',
      street: '',
      city: '',
      state: '',
      pincode: '',
      country: '',
      country_code: '',
      phonecode: '',
    },
  ],
  [
    'an address without a selected place has no coordinates',
    undefined,
    undefined,
    {latitude: '', longitude: ''},
  ],
])('%s', (_, existing, selected, request) => expect(buildRequest(existing, selected)).toMatchObject(request));

test('a new address leaves out the parts that its place lacks', () => {
  const request = buildRequest(undefined, {formatted_address: 'Old Mill', geometry: place.geometry});
  expect(request).toStrictEqual({
    address: 'Old Mill',
    latitude: 50.84,
    longitude: 4.35,
    is_primary: 1,
    address_type: 1,
  });
});
