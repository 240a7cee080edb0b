import {saysUnpaid, type Outcome} from '@/domain/payment/outcome';
import {Strings} from '@/languages/strings';
import type {AttemptSlot} from '@/store/attempt';
import {showError} from '@/utils/feedback/messages';

/** Stores how the page of an open attempt has ended. */
export function recordOutcome(slot: AttemptSlot<unknown>, outcome: Outcome) {
  const attempt = slot.get();
  if (attempt?.stage.is !== 'open') return;
  if (outcome.isPaid)
    return slot.set({...attempt, stage: {is: 'paid', transactionId: outcome.transactionId}});
  slot.set(undefined);
  showError(Strings.PAYMENT_FAILED);
}

/** Stores whether the page now says "not paid". That is no outcome: the provider may still go on to the success path. */
export function recordNavigation(slot: AttemptSlot<unknown>, url: string) {
  const attempt = slot.get();
  if (attempt?.stage.is === 'open')
    slot.set({...attempt, stage: {...attempt.stage, isCancelled: saysUnpaid(url)}});
}
