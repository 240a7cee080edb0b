import type {Product} from '@/domain/catalogue/product';
import {steppedQuantity} from './inlineLines';

test.each<[Partial<Product>, from: number, up: number, down: number]>([
  [{}, 1, 2, 0],
  [{minimum_order_count: 3}, 3, 4, 0],
  [{minimum_order_count: '3'}, 4, 5, 3],
  [{batch_count: '2'}, 4, 6, 2],
  [{batch_count: 6, minimum_order_count: 6}, 6, 12, 0],
  [{batch_count: 6, minimum_order_count: null}, 1, 7, 0],
])('with %j, %i steps to %i or %i', (rules, from, up, down) => {
  const product = {id: 1, sku: '', ...rules};
  expect([steppedQuantity(from, 1, product), steppedQuantity(from, -1, product)]).toEqual([up, down]);
});
