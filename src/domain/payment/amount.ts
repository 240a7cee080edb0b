import type {Numeric} from '@/domain/flag';
import {normalizeInput} from '@/utils/text';

/**
 * Returns a typed amount as the server reads it, or undefined unless it is above 0 and in whole cents. A third
 * decimal is refused because "1,000" may mean a thousand.
 */
export function payableAmount(amount: Numeric): Numeric | undefined {
  const text = normalizeInput(String(amount)).trim().replace(',', '.');
  if (!/^\d{0,9}(\.\d{0,2})?$/.test(text) || !(Number(text) > 0)) return undefined;
  return typeof amount === 'number' ? amount : text;
}
