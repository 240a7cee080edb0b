import {en} from '@/languages/en';
import {Strings} from '@/languages/strings';
import type {StatusStep} from './records';

export type OrderState = 'placed' | 'rejected' | 'delivered' | 'under way';

/** Known by id. Some replies carry the title alone, in English or in the customer's language. */
export function orderState(step: Partial<StatusStep> | null | undefined): OrderState {
  const {id, title} = step ?? {};
  const isCalled = (...names: string[]) => title !== undefined && names.includes(title);
  if (id === 6 || isCalled(en.DELIVERED, Strings.DELIVERED)) return 'delivered';
  if (id === 3 || isCalled(en.REJECTED, Strings.REJECTED)) return 'rejected';
  if (id === 1 || isCalled('Placed')) return 'placed';
  return 'under way';
}
