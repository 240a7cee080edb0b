import {useState} from 'react';
import {isLeftPage, isPaid, type Attempt, type Payment} from '@/domain/payment/attempt';
import {Strings} from '@/languages/strings';
import {showApiError} from '@/models/requests/showApiError';
import {useBusy} from '@/models/requests/useBusy';
import {attemptSlot, useAttempt} from '@/store/attempt';
import {isJobRunning} from '@/store/paymentJobs';
import {showInfo} from '@/utils/feedback/messages';
import {useFocusPoll} from '@/utils/focus/useFocusPoll';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import {check, dismiss, pay, type Draft} from './pay';
import type {Purpose} from './purpose';
import {describeAttempt} from './questions';
import {stillFits} from './send';

const POLL_MS = 3000;

type Handlers<Request, Result> = {
  /** Also called if a later read shows that a call without a response took effect, even after a restart. */
  onDone: (result: Result, payment: Payment<Request>) => void;
  /** Opens the hosted page. */
  onPage?: (url: string, payment: Payment<Request>) => void;
  /** Called after a failed press, whose message is shown in any case. */
  onError?: (error: unknown) => void;
};

/** Tells the user about an attempt that is neither done nor dropped, apart from a page that was left. */
export type Notice = {text: string; detail: string; onRetry?: () => void; onDismiss: () => void};

function noticeText(attempt: Attempt, fits: boolean) {
  if (attempt.stage.is === 'open') return Strings.PAYMENT_WITHOUT_RESULT;
  if (attempt.stage.is === 'sent') return Strings.PAYMENT_BEING_CHECKED;
  return fits ? Strings.PAYMENT_UNFINISHED : Strings.PAYMENT_DOES_NOT_FIT;
}

/** Connects a screen to the payment of one purpose. While the screen is focused, it follows up a lost response. */
export function usePayment<Request, Result>(
  purpose: Purpose<Request, Result>,
  {onDone, onPage, onError}: Handlers<Request, Result>,
) {
  const {busy, run} = useBusy();
  const attempt = useAttempt<Request>(purpose.key);
  /** The transaction id of a payment that was found not to fit. */
  const [misfit, setMisfit] = useState<string>();

  async function followUp() {
    const slot = attemptSlot<Request>(purpose.key);
    const done = await check(purpose);
    if (done) return onDone(done.result, done.payment);
    const current = slot.get();
    if (current?.stage.is !== 'paid') return;
    setMisfit((await stillFits(purpose, current)) ? undefined : current.stage.transactionId);
  }
  const followUpQuietly = () => void followUp().catch(() => undefined); // the notice stays, and a press reads again

  useFocusPoll(followUp, POLL_MS, {active: attempt?.stage.is === 'sent' && !busy});
  useOnFocus(() => {
    if (attemptSlot(purpose.key).get()?.stage.is === 'paid') followUpQuietly();
  });

  /** Without a message, a press during another screen's job would seem to have done something. */
  function refuseDuringOtherJob(): boolean {
    const isRefused = !busy && isJobRunning(purpose.key);
    if (isRefused) showInfo(Strings.STILL_PROCESSING);
    return isRefused;
  }

  async function submit(draft?: Draft<Request>) {
    if (refuseDuringOtherJob()) return;
    await run(async () => {
      const step = await pay(purpose, draft).catch((error: unknown) => {
        if (attemptSlot(purpose.key).get()?.stage.is === 'paid') followUpQuietly();
        onError?.(error);
        throw error;
      });
      if (step && 'pageUrl' in step) onPage?.(step.pageUrl, step.payment);
      else if (step) onDone(step.result, step.payment);
    });
  }

  const isFinishable = attempt?.stage.is === 'paid' && attempt.stage.transactionId !== misfit;
  const notice: Notice | undefined =
    attempt && !isLeftPage(attempt) && !busy
      ? {
          text: noticeText(attempt, isFinishable),
          detail: describeAttempt(attempt),
          onRetry:
            isFinishable || (attempt.stage.is === 'sent' && isPaid(attempt))
              ? () => void submit()
              : undefined,
          onDismiss() {
            if (!refuseDuringOtherJob()) void dismiss(purpose.key).catch(showApiError);
          },
        }
      : undefined;

  return {
    attempt,
    busy,
    notice,
    pay: (draft: Draft<Request>) => submit(draft),
    /** Finishes a paid attempt as it was stored. */
    resume: () => submit(),
  };
}
