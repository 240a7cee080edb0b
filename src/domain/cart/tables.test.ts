/*
 * Checks how a scanned link is matched to a table of the cart's vendor, and how tables are
 * labelled.
 */
import type {CartDetail} from './records';
import {scannedTable, tableChoices} from './tables';

/**
 * The second table's number is the text "04" and the third has only an id, which covers text
 * matching and the label fallbacks.
 */
const cart = {
  id: 1,
  products: [{vendor_id: 12, vendor_products: []}],
  vendor_details: {
    vendor_address: {id: 12},
    vendor_tables: [
      {id: 31, table_number: 1, category: {title: 'Terrace'}, seating_number: 2},
      {id: 32, table_number: '04', category: {title: 'Hall'}, seating_number: 6},
      {id: 33},
    ],
  },
} as CartDetail;

// Vendor 13 has no products in this cart, so that link is rejected before tables are compared.
test.each([
  ['matched by number, not by position', 'https://shop.example/x?id=12&name=Pizza%20Place&table=04', 32],
  ['unknown table number', 'https://shop.example/x?id=12&name=Pizza%20Place&table=7', undefined],
  ['cart from another vendor', 'https://shop.example/x?id=13&name=Noodle%20Bar&table=4', undefined],
  ['another kind of link', 'https://shop.example/x', undefined],
])('scanned table: %s', (_, link, id) => expect(scannedTable(cart, link)?.id).toBe(id));

test('labels a table with missing fields', () => {
  expect(tableChoices(cart).map(table => table.label)).toEqual([
    'Category: Terrace | Table: 1 | Seat Capacity: 2',
    'Category: Hall | Table: 04 | Seat Capacity: 6',
    'Category:  | Table: 0 | Seat Capacity: 0',
  ]);
  // Without vendor details there is nothing to list, so the result is empty.
  expect(tableChoices({})).toEqual([]);
});
