import {ApiError} from '@/api/apiError';
import {rejectIfSessionChanged} from '@/api/rejectIfSessionChanged';
import {isPaid, isSameAmount, mayReopenFor, transactionIdOf, type Payment} from '@/domain/payment/attempt';
import {Strings} from '@/languages/strings';
import {attemptSlot, type AttemptSlot} from '@/store/attempt';
import {exclusively, isJobRunning} from '@/store/paymentJobs';
import {selectCurrency} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {showInfo} from '@/utils/feedback/messages';
import {openCheckoutSheet} from './checkoutSheet';
import type {Purpose} from './purpose';
import {confirmDropping, confirmPayingTwice, confirmSendingAgain} from './questions';
import {lookUp, sendAttempt, stillFits, type Done} from './send';

// Pays for a purpose exactly once. These are plain functions, so that a job outlives the screen that started it.

/** What the screen shows when the user presses its button. */
export type Draft<Request> = Omit<Payment<Request>, 'currency'> & {
  /** Runs before anything is paid, and stops the payment by throwing. */
  prepare?: () => Promise<void>;
  /** The purpose's evidence as the user saw it. If it shows a result by now, another phone has paid. */
  seen?: number | string;
  /** The purpose's evidence, if the caller has just read it. */
  baseline?: number | string;
  /** Undefined if the card is missing or incomplete. */
  getCardToken?: () => Promise<string> | string;
};

/** Undefined if nothing happened: a job was already running, or the user declined a question. */
type Step<Request, Result> = Done<Request, Result> | {pageUrl: string; payment: Payment<Request>} | undefined;

/** Takes the next step: finishes or ends an earlier attempt, then pays for `draft` if there is one. */
export const pay = <Request, Result>(purpose: Purpose<Request, Result>, draft?: Draft<Request>) =>
  exclusively(purpose.key, async (): Promise<Step<Request, Result>> => {
    const slot = attemptSlot<Request>(purpose.key);
    let done = await lookUp(purpose);
    const unanswered = slot.get();
    if (unanswered?.stage.is === 'sent') {
      if (!(await confirmSendingAgain(unanswered))) return undefined;
      done = await lookUp(purpose); // the question may have been open for a while
    }
    if (done) return done;

    const attempt = slot.get();
    const payment = draft && paymentOf(draft);
    if (attempt && isPaid(attempt)) {
      if (!payment) return finish(purpose, attempt);
      if (isInterchangeable(purpose, attempt, payment))
        return finish(purpose, {...attempt, request: payment.request});
      if (!(await drop(slot))) return undefined;
    }
    return draft && payment && start(purpose, payment, draft);
  });

const paymentOf = <Request>({option, way, cents, request}: Draft<Request>): Payment<Request> => ({
  option,
  way,
  cents,
  currency: selectCurrency(AppStore.getState()),
  request,
});

const isInterchangeable = <Request>(
  {isSameItem}: Purpose<Request, unknown>,
  a: Payment<Request>,
  b: Payment<Request>,
) => isSameAmount(a, b) && (!isSameItem || isSameItem(a.request, b.request));

async function start<Request, Result>(
  purpose: Purpose<Request, Result>,
  payment: Payment<Request>,
  {prepare, seen, baseline, getCardToken}: Draft<Request>,
): Promise<Step<Request, Result>> {
  const slot = attemptSlot<Request>(purpose.key);
  if (payment.way === 'card' && !getCardToken)
    throw new ApiError('refused', Strings.NOT_ADDED_CART_DETAIL_FOR_PAYMENT_METHOD);
  if (prepare) await rejectIfSessionChanged(prepare());
  if (seen !== undefined) {
    const result = await rejectIfSessionChanged(purpose.evidence.find(payment, seen));
    if (result !== undefined) {
      const attempt = slot.get();
      // Probably on the page that the user has left, which can't be paid again.
      if (attempt?.stage.is === 'open' && isInterchangeable(purpose, attempt, payment)) slot.set(undefined);
      if (!(await rejectIfSessionChanged(confirmPayingTwice()))) return undefined;
    }
  }

  const earlier = slot.get();
  if (isPaid(earlier)) return undefined; // its page has reported meanwhile; the notice offers to finish it
  if (earlier?.stage.is === 'open' && earlier.stage.isCancelled) {
    slot.set(undefined); // with its URL, or a sheet that gives no result would open that page later
  } else if (earlier?.stage.is === 'open') {
    const pageUrl = slot.getPageUrl();
    if (pageUrl && mayReopenFor(earlier, earlier.stage.openedAt, payment, Date.now()))
      return {pageUrl, payment};
    // Only the provider's page shows whether it was paid, and it is never fetched in the background.
    if (!(await drop(slot))) return undefined;
  }

  switch (payment.way) {
    case 'direct':
      return sendAttempt(purpose, payment, () => purpose.finish(payment), baseline);
    case 'card': {
      const token = await rejectIfSessionChanged(Promise.resolve(getCardToken!()));
      return sendAttempt(purpose, payment, () => (purpose.charge ?? purpose.finish)(payment, token));
    }
    case 'sheet':
      await rejectIfSessionChanged(payInSheet(purpose.key, payment));
      return finish(purpose, payment);
    case 'page': {
      if (!purpose.requestPage) throw new ApiError('refused', Strings.PLEASE_SELECT_PAYMENT_METHOD);
      const pageUrl = await rejectIfSessionChanged(purpose.requestPage(payment));
      slot.setPageUrl(pageUrl);
      slot.set({...payment, stage: {is: 'open', openedAt: Date.now()}});
      return {pageUrl, payment};
    }
  }
}

async function payInSheet(key: string, payment: Payment) {
  const slot = attemptSlot(key);
  slot.set({...payment, stage: {is: 'open', openedAt: Date.now()}});
  const outcome = await openCheckoutSheet(payment.cents);
  if (outcome.is === 'paid') return slot.set({...payment, stage: {is: 'paid', transactionId: outcome.id}});
  if (outcome.is === 'unknown') throw new ApiError('offline', Strings.NO_CONFIRMATION);
  slot.set(undefined);
  throw new ApiError('refused', outcome.description || Strings.PAYMENT_FAILED);
}

/** Sends the finishing call for the purpose's paid attempt. */
async function finish<Request, Result>(purpose: Purpose<Request, Result>, payment: Payment<Request>) {
  const attempt = attemptSlot(purpose.key).get();
  const transactionId = attempt && transactionIdOf(attempt);
  if (!(await stillFits(purpose, payment))) throw new ApiError('refused', Strings.PAYMENT_DOES_NOT_FIT);
  return sendAttempt(purpose, payment, () => purpose.finish(payment, transactionId));
}

/** Looks for the result of an earlier call, without sending anything and without holding up a press. */
export async function check<Request, Result>(purpose: Purpose<Request, Result>) {
  const isRunning = () => isJobRunning(purpose.key);
  const onNoEffect = () => showInfo(Strings.DID_NOT_GO_THROUGH);
  return isRunning() ? undefined : lookUp(purpose, {isStale: isRunning, onNoEffect});
}

/** Ends the attempt if the user confirms, unless its page reports a payment while the question is open. */
async function drop<Request>(slot: AttemptSlot<Request>): Promise<boolean> {
  const attempt = slot.get();
  if (attempt && !(await confirmDropping(attempt))) return false;
  if (isPaid(slot.get()) && !isPaid(attempt)) return false;
  slot.set(undefined);
  return true;
}

/** Drops the attempt once the user confirms, so that no attempt can block a screen permanently. */
export const dismiss = (key: string) => exclusively(key, () => drop(attemptSlot(key)));
