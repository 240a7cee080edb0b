/*
 * Checks that table links yield a vendor and a table, and that other links yield undefined.
 */
import {readTableLink} from './tableLink';

// In `?12&Pizza`, `indexOf` gives -1, so the slice starts at 0 and keeps the whole text.
// `%E0%A4%A` is malformed, decodes to an empty string and so rejects the link.
test.each([
  ['app://h/p?id=12&name=Pizza%20Place&table=4', {vendorId: '12', vendorName: 'Pizza Place', table: 4}],
  [
    'https://order.example/t?v=5&n=Fish%20%26%20Chips&table=11',
    {vendorId: '5', vendorName: 'Fish & Chips', table: 11},
  ],
  ['app://h/p?12&Pizza&table=4', {vendorId: '12', vendorName: 'Pizza', table: 4}],
  ['app://h/vendor/x?id=5&name=Foo&table=3', {vendorId: '5', vendorName: 'Foo', table: 3}],
  ['https://h/vendor/x', undefined],
  ['app://h/p?id=12&name=Pizza', undefined],
  ['app://h/p?id=12&name=Pizza&table=A4', {vendorId: '12', vendorName: 'Pizza', table: 'A4'}],
  ['app://h/p?id=12&name=Pizza&table=', undefined],
  ['app://h/p?id=12&name=%E0%A4%A&table=4', undefined],
  ['https://order.example/?utm_source=mail&utm_medium=spring&utm_campaign=2026', undefined],
  ['app://authorize#access_token=abc&expires=5&state=1', undefined],
  ['', undefined],
])('%s', (url, link) => expect(readTableLink(url)).toEqual(link));
