/*
 * Checks which location `resolveHomeLocation` picks for one fixed device position as the current
 * location and the address book vary, and when a move costs the user the cart. An undefined result
 * means that the current location stays.
 */
import {resolveHomeLocation, requiresClearingCart} from './homeLocation';
import {emptyLocation, type AddressRecord} from './records';

const device = {latitude: 47.37, longitude: 8.54};
const at = (latitude: number | string, address = '') => ({latitude, longitude: 8.54, address});
/**
 * Latitudes are text here, so the rows also cover conversion to numbers. `saved('')` has a blank
 * latitude, which `hasCoordinates` rejects.
 */
const saved = (latitude: number | '') =>
  ({...at(String(latitude), `Lane ${latitude}`), id: 1, type: 2}) as AddressRecord;

// Longitude is the same throughout, so latitude alone sets the distance: 47.3703 is about 33 m
// from the device, under the 100 m limit, while 47.39 is over 2 km away.
test.each([
  ['the device position when there is no location yet', emptyLocation, [], at(47.37)],
  ['no change when the position drifts by a few metres', at('47.3703', 'Mill Lane 1'), [], undefined],
  [
    'the device position after the saved address was deleted',
    {...at(47.37, 'Lane 1'), isPersonal: true},
    [],
    at(47.37),
  ],
  ['the new position after the device has moved', at(47.39, 'Mill Lane 1'), [], at(47.37)],
  [
    'the saved address nearest to the device',
    at(47.37),
    [saved(47.5), saved(47.4)],
    {address: 'Lane 47.4', latitude: 47.4},
  ],
  ['the device position when the saved address has no coordinates', emptyLocation, [saved('')], at(47.37)],
  [
    'the device position when the coordinates of the saved address are zeros as text',
    emptyLocation,
    [{...saved(''), latitude: '0.00000000', longitude: '0.00000000'}],
    at(47.37),
  ],
  [
    'no change when the nearest saved address is already the location',
    {...at(47.4, 'Lane 47.4'), type: 2},
    [saved(47.4)],
    undefined,
  ],
  ['the new type of an edited address', {...at(47.4, 'Lane 47.4'), type: 1}, [saved(47.4)], {type: 2}],
  [
    'the new name of an edited address',
    {...at(47.4, 'Lane 47.4'), type: 3, type_name: 'Gym'},
    [{...saved(47.4), type: 3 as const, type_name: 'Studio'}],
    {type_name: 'Studio'},
  ],
])('the home location resolves to %s', (_, current, addressBook, expected) => {
  const location = resolveHomeLocation(device, addressBook, current);
  // `toMatchObject` compares just the listed fields, so a row needn't repeat `isPersonal` or the
  // type.
  if (expected) expect(location).toMatchObject(expected);
  else expect(location).toBeUndefined();
});

test('only a move that changes both coordinates requires clearing the cart', () => {
  // The latitude is text to show that "47.37" and 47.37 count as equal.
  const home = {latitude: '47.37', longitude: 8.54};
  expect(requiresClearingCart(home, {latitude: 47.37, longitude: 8.6})).toBe(false);
  expect(requiresClearingCart(home, {latitude: 47.4, longitude: 8.6})).toBe(true);
});
