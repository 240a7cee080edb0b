import type {Product} from './product';
import {leastQuantity, lessOf, moreOf} from './quantity';
import {canBeOrdered, isOutOfStock, stockOf} from './stock';

const product = (
  quantity: number | string,
  type_id: number | undefined,
  more: Partial<Product> = {},
): Product => ({
  id: 1,
  sku: 'a',
  variant: [{id: 1, sku: 'a', price: 1, multiplier: 1, quantity}],
  category: {category_detail: {type_id}},
  has_inventory: 1,
  ...more,
});

test.each([
  ['some left', product('3', 1), true, false],
  ['none left', product(0, 1), false, true],
  ['none left, but nobody counts', product(0, 1, {has_inventory: '0'}), true, false],
  ['none left, sold all the same', product(0, 1, {sell_when_out_of_stock: 1}), true, false],
  ['a service does not run out', product(0, 8), true, false],
  ['none left of an unknown kind', product(0, undefined), false, false],
  ['no variant at all', {...product(0, 1), variant: []}, false, true],
])('stock: %s', (_, what, orderable, marked) => {
  expect([canBeOrdered(stockOf(what)), isOutOfStock(stockOf(what))]).toEqual([orderable, marked]);
});

test.each([
  ['one by one up to the stock', {}, 5, [1, 2, 3, 4, 5, 'full']],
  ['in batches from the least', {minimum_order_count: '2', batch_count: 2}, 7, [2, 4, 6, 'full']],
  ['a last batch that the stock cannot fill', {batch_count: 2}, 4, [1, 3, 'full']],
  ['0 and nothing mean one', {minimum_order_count: 0, batch_count: null}, 2, [1, 2, 'full']],
  ['what is not counted has no end', {}, 0, [1, 2, 3, 4]],
  ['less in stock than the least that is sold', {minimum_order_count: 5}, 3, [5, 6]],
])('quantity: %s', (_, batches, left, steps) => {
  let quantity = leastQuantity(batches);
  const seen: (number | string)[] = [quantity];
  while (seen.length < steps.length) {
    const next = moreOf(quantity, batches, left);
    seen.push(next ?? 'full');
    quantity = next ?? quantity;
  }
  expect(seen).toEqual(steps);
});

test('a quantity never falls below the least', () => {
  expect([5, 3, 1].map(quantity => lessOf(quantity, {minimum_order_count: 3, batch_count: 2}))).toEqual([
    3, 3, 1,
  ]);
});
