import {deliveryAddress} from './deliveryAddress';
import type {AddressRecord} from './records';

const at = (id: number | string, is_primary: 0 | 1 = 0) =>
  ({id, is_primary, address: `Lane ${id}`}) as AddressRecord;

test.each([
  ['the tapped one, though an older book calls another primary', [at(1, 1), at(2)], at(2, 1), 2],
  ['the tapped one, its id written as text', [at(1, 1), at(2)], at('2'), 2],
  ['the primary one when the tapped one is gone', [at(1), at(3, 1)], at(2), 3],
  ['the primary one when none was tapped', [at(1), at(3, 1)], null, 3],
  ['the first one when none is primary', [at(4), at(1)], null, 4],
  ['none from an empty book', [], at(1, 1), undefined],
])('the order goes to %s', (_, book, chosen, id) => expect(deliveryAddress(book, chosen)?.id).toBe(id));
