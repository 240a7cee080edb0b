import {batchSize, minQuantity} from '@/domain/catalogue/quantity';
import type {CartLine} from './records';

/** `single` steps by one. `batch` steps by the product's batch size and respects its minimum quantity. */
export type QuantityStep = 'single' | 'batch';

/** Returns a line's quantity after a tap on + or −. 0 means that the line is removed. */
export function nextQuantity(
  {quantity, product}: Pick<CartLine, 'quantity' | 'product'>,
  direction: 1 | -1,
  step: QuantityStep,
): number {
  const rules = (step === 'batch' && product) || {};
  const next = Number(quantity) + direction * batchSize(rules);
  return direction < 0 && next < minQuantity(rules) ? 0 : next;
}
