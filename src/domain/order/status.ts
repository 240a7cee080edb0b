import {en} from '@/languages/en';
import {Strings} from '@/languages/strings';
import type {OrderSummary, StatusStep} from './records';

export type OrderState = 'placed' | 'rejected' | 'delivered' | 'under way';

/** Known by id. Some replies carry the title alone, in English or in the customer's language. */
export function orderState(step: Partial<StatusStep> | null | undefined): OrderState {
  const {id, title} = step ?? {};
  const is = (known: number, ...names: string[]) =>
    Number(id) === known || (title !== undefined && names.includes(title));
  if (is(6, en.DELIVERED, Strings.DELIVERED)) return 'delivered';
  if (is(3, en.REJECTED, Strings.REJECTED)) return 'rejected';
  if (is(1, 'Placed')) return 'placed';
  return 'under way';
}

/** Nothing more will happen to it. */
export const isOver = (step: Partial<StatusStep> | null | undefined) =>
  ['delivered', 'rejected'].includes(orderState(step));

/** When it should be there, in the back end's words. Nothing once it is over. */
export function arrivalOf(part: Pick<OrderSummary, 'order_status' | 'scheduled_date_time' | 'ETA'>) {
  return isOver(part.order_status?.current_status) ? '' : part.scheduled_date_time || part.ETA || '';
}
