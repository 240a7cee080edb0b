/*
 * Checks the quantity after a tap on + and on − for both kinds of step, with numbers and numeric
 * strings.
 */
import {nextQuantity} from './quantityStep';
import type {CartLine} from './records';

test.each([
  {step: 'single', quantity: '2', batch: 6, minimum: 6, plus: 3, minus: 1},
  {step: 'single', quantity: 1, batch: 1, minimum: 1, plus: 2, minus: 0},
  {step: 'batch', quantity: '12', batch: '6', minimum: '6', plus: 18, minus: 6},
  {step: 'batch', quantity: 3, batch: 1, minimum: 3, plus: 4, minus: 0},
  {step: 'batch', quantity: 1, batch: 2, minimum: undefined, plus: 3, minus: 0},
  {step: 'batch', quantity: 1, batch: 0, minimum: 5, plus: 2, minus: 0},
] as const)(
  '$step step at $quantity with batch $batch and minimum $minimum: + gives $plus, − gives $minus',
  ({step, quantity, batch, minimum, plus, minus}) => {
    // The cast suffices because `nextQuantity` reads only these fields. With quantity 3 and
    // minimum 3, − would give 2, so the line is removed: 0.
    const line = {quantity, product: {batch_count: batch, minimum_order_count: minimum}} as CartLine;
    expect([nextQuantity(line, 1, step), nextQuantity(line, -1, step)]).toEqual([plus, minus]);
  },
);
