import {en} from '@/languages/en';
import {Strings} from '@/languages/strings';
import type {OrderSummary, StatusStep} from './records';

/** The back end's ids of the statuses that the app treats specially. */
export const statusIds = {placed: 1, accepted: 2, rejected: 3, delivered: 6};

type OrderState = 'placed' | 'rejected' | 'delivered' | 'inProgress';

/** Matches by id, or by title (English or translated), since some responses omit the id. */
export function orderState(step: Partial<StatusStep> | null | undefined): OrderState {
  const {id, title} = step ?? {};
  const is = (known: number, ...names: string[]) =>
    Number(id) === known || (title !== undefined && names.includes(title));
  if (is(statusIds.delivered, en.DELIVERED, Strings.DELIVERED)) return 'delivered';
  if (is(statusIds.rejected, en.REJECTED, Strings.REJECTED)) return 'rejected';
  if (is(statusIds.placed, 'Placed')) return 'placed';
  return 'inProgress';
}

export const isFinal = (step: Partial<StatusStep> | null | undefined) =>
  ['delivered', 'rejected'].includes(orderState(step));

/** Returns the server's arrival text, or an empty string once the order is delivered or rejected. */
export function arrivalTime(part: Pick<OrderSummary, 'order_status' | 'scheduled_date_time' | 'ETA'>) {
  return isFinal(part.order_status?.current_status) ? '' : part.scheduled_date_time || part.ETA || '';
}
