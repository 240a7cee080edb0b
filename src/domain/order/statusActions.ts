import type {Numeric} from '@/domain/flag';
import {Strings} from '@/languages/strings';
import type {OrderStatus} from './records';
import {statusIds} from './status';

/** A button that changes an order's status. `id` is the status to request. */
type StatusAction = {kind: 'reject' | 'accept' | 'next'; label: string; id: Numeric};

export type StatusRules = {
  rejectId: number;
  acceptId: number;
  /** Offers REJECT beside the next step. */
  canRejectLater: boolean;
  /** Statuses that have no next step, even if the back end names one. */
  finalIds: readonly number[];
};

// The back end has two pairs of ids for rejecting and accepting, depending on where the owner answers.
export const promptRules: StatusRules = {rejectId: 8, acceptId: 7, canRejectLater: false, finalIds: []};
export const storeRules: StatusRules = {
  rejectId: statusIds.rejected,
  acceptId: statusIds.accepted,
  canRejectLater: true,
  finalIds: [statusIds.rejected, statusIds.delivered],
};

export const isAcceptance = (statusId: Numeric) =>
  [promptRules, storeRules].some(rules => rules.acceptId === Number(statusId));

export function statusActions(status: OrderStatus | null | undefined, rules: StatusRules): StatusAction[] {
  const current = Number(status?.current_status?.id);
  const upcoming = status?.upcoming_status;
  const reject: StatusAction = {kind: 'reject', label: Strings.REJECT, id: rules.rejectId};
  if (current === statusIds.placed)
    return [reject, {kind: 'accept', label: Strings.ACCEPT, id: rules.acceptId}];
  if (!upcoming?.id || rules.finalIds.includes(current)) return [];
  const next: StatusAction = {kind: 'next', label: upcoming.title, id: upcoming.id};
  return rules.canRejectLater ? [reject, next] : [next];
}
