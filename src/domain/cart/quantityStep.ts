import {batchSize, minQuantity} from '@/domain/catalogue/quantity';
import type {CartLine} from './records';

/** `single` steps by one. `batch` steps by the product's batch size and respects its minimum quantity. */
export type QuantityStep = 'single' | 'batch';

/** Returns a line's quantity after a tap on + or −. 0 means that the line is removed. */
export function nextQuantity({quantity, product}: CartLine, direction: 1 | -1, step: QuantityStep): number {
  const size = step === 'batch' ? batchSize(product ?? {}) : 1;
  const minimum = step === 'batch' ? minQuantity(product ?? {}) : 1;
  const next = Number(quantity) + direction * size;
  return direction < 0 && next < minimum ? 0 : next;
}
