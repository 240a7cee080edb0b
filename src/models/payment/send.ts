import {ApiError} from '@/api/apiError';
import {rejectIfSessionChanged} from '@/api/rejectIfSessionChanged';
import {
  isSameCurrency,
  mayBeProcessing,
  transactionIdOf,
  type Attempt,
  type Payment,
} from '@/domain/payment/attempt';
import {attemptSlot} from '@/store/attempt';
import {selectCurrency} from '@/store/selectors';
import {AppStore} from '@/store/store';
import type {Purpose} from './purpose';

// To take effect exactly once, a call is stored before it is sent, and its result is looked up before a retry.

export type Done<Request, Result> = {result: Result; payment: Payment<Request>};

async function findResult<Request, Result>({evidence}: Purpose<Request, Result>, attempt: Attempt<Request>) {
  if (attempt.baseline === undefined) return undefined;
  return rejectIfSessionChanged(evidence.find(attempt, attempt.baseline));
}

/** Sends the call that charges or finishes. If it fails, the attempt says what is still unknown. */
export async function sendAttempt<Request, Result>(
  purpose: Purpose<Request, Result>,
  payment: Payment<Request>,
  call: () => Promise<Result>,
  freshBaseline?: number | string,
): Promise<Done<Request, Result>> {
  const slot = attemptSlot<Request>(purpose.key);
  const earlier = slot.get();
  // An earlier call may still take effect, so its baseline stays.
  const baseline =
    earlier?.baseline ??
    freshBaseline ??
    (await rejectIfSessionChanged(purpose.evidence.readBaseline(payment)));
  const stage = {is: 'sent', transactionId: earlier && transactionIdOf(earlier)} as const;
  const attempt = {...payment, baseline, stage};
  slot.set(attempt);
  try {
    const result = await rejectIfSessionChanged(call());
    slot.set(undefined);
    return {result, payment};
  } catch (error) {
    const kind = error instanceof ApiError ? error.kind : undefined;
    if (kind === 'session') throw error; // looked up after the next sign-in
    slot.set({...attempt, stage: {...stage, failedAt: Date.now()}});
    // Also after a refusal: the OS may have resent a request whose response was lost, and only the copy was refused.
    const read = await findResult(purpose, attempt).then(
      result => ({result}),
      () => undefined,
    );
    if (read?.result !== undefined) {
      slot.set(undefined);
      return {result: read.result, payment};
    }
    const hadNoEffect = kind === 'refused' || kind === 'busy' || kind === 'server';
    if (read && hadNoEffect) slot.set(earlier);
    throw error;
  }
}

type LookUpOptions = {
  /** True if a payment job has started since, which reads for itself. */
  isStale?: () => boolean;
  /** Called if the attempt ends because nothing came of it. */
  onNoEffect?: () => void;
};

/**
 * Reads whether an earlier call took effect. If it cannot any more, the attempt goes back to `paid`, or ends if
 * nothing was paid.
 */
export async function lookUp<Request, Result>(
  purpose: Purpose<Request, Result>,
  {isStale, onNoEffect}: LookUpOptions = {},
): Promise<Done<Request, Result> | undefined> {
  const slot = attemptSlot<Request>(purpose.key);
  let attempt = slot.get();
  if (attempt?.stage.is === 'sent' && attempt.stage.failedAt === undefined) {
    // The app or the session ended while the call was in flight. The wait starts now.
    slot.set({...attempt, stage: {...attempt.stage, failedAt: Date.now()}});
    attempt = slot.get();
  }
  if (!attempt) return undefined;

  const {stage} = attempt;
  const isLastRead = stage.is === 'sent' && !mayBeProcessing(stage.failedAt ?? 0, Date.now());
  const result = await findResult(purpose, attempt);
  if (isStale?.() || slot.get() !== attempt) return undefined;
  if (result !== undefined) {
    slot.set(undefined);
    return {result, payment: attempt};
  }
  if (!isLastRead) return undefined;
  const {transactionId} = stage;
  if (transactionId !== undefined) {
    // Without the baseline, an order that another phone places from now on is not taken for this one.
    slot.set({...attempt, baseline: undefined, stage: {is: 'paid', transactionId}});
  } else {
    slot.set(undefined);
    onNoEffect?.();
  }
  return undefined;
}

/** A payment is used only for the amount and the currency that were paid. */
export async function stillFits<Request, Result>(
  purpose: Purpose<Request, Result>,
  payment: Payment<Request>,
) {
  if (!isSameCurrency(payment.currency, selectCurrency(AppStore.getState()))) return false;
  return !purpose.fits || rejectIfSessionChanged(purpose.fits(payment));
}
