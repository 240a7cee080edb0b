/*
 * Checks stock rules and quantity steps. Products are first reduced by stockOf, and the result
 * goes to the availability and limit functions; the quantity functions take plain rules and a
 * stock number. The two halves share one convention: a limit of 0 means unlimited.
 */
import type {Product} from './product';
import {minQuantity, decreaseQuantity, increaseQuantity} from './quantity';
import {canBeOrdered, isOutOfStock, stockLimit, stockOf} from './stock';

/**
 * By default stock is tracked and there is a single variant. Overrides are spread last, so they
 * can replace any field.
 */
const product = (
  quantity: number | string,
  type_id: number | undefined,
  overrides: Partial<Product> = {},
): Product => ({
  id: 1,
  sku: 'a',
  variant: [{id: 1, sku: 'a', price: 1, multiplier: 1, quantity}],
  category: {category_detail: {type_id}},
  has_inventory: 1,
  ...overrides,
});

// The two results aren't simply opposites: without a category type both are false. The -2 is
// clamped to 0, since any other remainder counts as orderable. A missing variant also gives 0.
test.each([
  ['some left', product('3', 1), true, false],
  ['none left', product(0, 1), false, true],
  ['more sold than there was', product(-2, 1), false, true],
  ['none left, but stock is not tracked', product(0, 1, {has_inventory: '0'}), true, false],
  ['none left, but sold when out of stock', product(0, 1, {sell_when_out_of_stock: 1}), true, false],
  ['a service is never out of stock', product(0, 8), true, false],
  ['none left, without a category type', product(0, undefined), false, false],
  ['no variant at all', {...product(0, 1), variant: []}, false, true],
])('stock: %s', (_, item, orderable, outOfStock) => {
  expect([canBeOrdered(stockOf(item)), isOutOfStock(stockOf(item))]).toEqual([orderable, outOfStock]);
});

test.each([
  ['tracked', product(3, 1), 3],
  ['not tracked', product(3, 1, {has_inventory: 0}), 0],
  ['sold when out of stock', product(3, 1, {sell_when_out_of_stock: 1}), 0],
])('limit of a stock that is %s', (_, item, limit) => expect(stockLimit(stockOf(item))).toBe(limit));

// In the batch case with a stock of 4, 3 + 2 = 5 exceeds it, so the quantity stays at 3. The last
// case starts at 5 despite a stock of 3, because the minimum ignores the stock.
test.each([
  ['one by one up to the stock', {}, 5, [1, 2, 3, 4, 5, 'full']],
  ['in batches from the minimum', {minimum_order_count: '2', batch_count: 2}, 7, [2, 4, 6, 'full']],
  ['a last batch that the stock cannot fill', {batch_count: 2}, 4, [1, 3, 'full']],
  ['0 and null default to one', {minimum_order_count: 0, batch_count: null}, 2, [1, 2, 'full']],
  ['a stock of 0 sets no limit', {}, 0, [1, 2, 3, 4]],
  ['less in stock than the minimum quantity', {minimum_order_count: 5}, 3, [5, 'full']],
])('quantity: %s', (_, rules, stock, steps) => {
  let quantity = minQuantity(rules);
  const seen: (number | string)[] = [quantity];
  // The expected list sets the number of steps, which also ends the loop when there is no limit.
  while (seen.length < steps.length) {
    const next = increaseQuantity(quantity, rules, stock);
    seen.push(next ?? 'full');
    quantity = next ?? quantity;
  }
  expect(seen).toEqual(steps);
});

test('a quantity never falls below the minimum', () => {
  // 5 - 2 gives 3. The 3 is at the minimum and the 1 below it, so both are returned unchanged.
  expect(
    [5, 3, 1].map(quantity => decreaseQuantity(quantity, {minimum_order_count: 3, batch_count: 2})),
  ).toEqual([3, 3, 1]);
});
