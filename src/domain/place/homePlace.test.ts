/*
 * Checks `homePlaceFor` with the phone at a fixed spot while the known place and the address book
 * change, then the rule for leaving a cart behind. Undefined stands for keeping the known place.
 */
import {homePlaceFor, leavesCartBehind} from './homePlace';
import {nowhere, type AddressRecord} from './records';

const phone = {latitude: 47.37, longitude: 8.54};
const at = (latitude: number | string, address = '') => ({latitude, longitude: 8.54, address});
const saved = (latitude: number | '') =>
  ({...at(String(latitude), `Lane ${latitude}`), id: 1, type: 2}) as AddressRecord;

// The walk covers 0.02 degrees of latitude, some 2.2 km, well past the 100 m that still count as
// lying still. Of the two saved addresses, 47.4 wins over 47.5, though it comes second in the
// book.
test.each([
  ['where the phone is, while no place is known', nowhere, [], at(47.37)],
  [
    'the same place, though the phone is told to be a few metres off',
    at('47.3703', 'Mill Lane 1'),
    [],
    undefined,
  ],
  ['another one after a walk', at(47.39, 'Mill Lane 1'), [], at(47.37)],
  [
    'the saved address nearest to the phone',
    at(47.37),
    [saved(47.5), saved(47.4)],
    {address: 'Lane 47.4', latitude: 47.4},
  ],
  ['where the phone is, when the saved address was typed by hand', nowhere, [saved('')], at(47.37)],
  ['nothing new when that is the known one', at(47.4, 'Lane 47.4'), [saved(47.4)], undefined],
])('the home page is for %s', (_, known, book, place) => {
  const found = homePlaceFor(phone, book, known);
  if (place) expect(found).toMatchObject(place);
  else expect(found).toBeUndefined();
});

test('only a place that differs in both coordinates leaves the cart behind', () => {
  const home = {latitude: '47.37', longitude: 8.54};
  // The longitude differs but the latitude doesn't, and both must differ.
  expect(leavesCartBehind(home, {latitude: 47.37, longitude: 8.6})).toBe(false);
  expect(leavesCartBehind(home, {latitude: 47.4, longitude: 8.6})).toBe(true);
});
