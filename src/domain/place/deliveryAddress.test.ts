/*
 * Walks `deliveryAddress` down its fallbacks: the selected id, the primary entry, the first entry,
 * then null.
 */
import {deliveryAddress} from './deliveryAddress';
import type {AddressRecord} from './records';

/**
 * The cast admits a string id, although `AddressRecord` declares a number.
 */
const address = (id: number | string, is_primary: 0 | 1 = 0) =>
  ({id, is_primary, address: `Lane ${id}`}) as AddressRecord;

// The last column is the expected id. For an empty book it is undefined, because `?.` turns the
// null result into that.
test.each([
  [
    'the selected address, even if a stale address book has another as primary',
    [address(1, 1), address(2)],
    address(2, 1),
    2,
  ],
  ['the selected address when its id is a string', [address(1, 1), address(2)], address('2'), 2],
  ['the primary address when the selected one was deleted', [address(1), address(3, 1)], address(2), 3],
  ['the primary address when none is selected', [address(1), address(3, 1)], null, 3],
  ['the first address when none is primary', [address(4), address(1)], null, 4],
  ['no address when the address book is empty', [], address(1, 1), undefined],
])('returns %s', (_, addressBook, selected, id) =>
  expect(deliveryAddress(addressBook, selected)?.id).toBe(id),
);
