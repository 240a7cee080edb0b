import {paidPayment} from '@/domain/payment/outcome';
import {Strings} from '@/languages/strings';
import {currentAttempt, saveAttempt} from '@/store/attempt';
import {showConfirm} from '@/utils/feedback/dialogs';
import {resolveRedirects} from '@/utils/resolveRedirects';
import {rejectIfSessionChanged} from '@/models/requests/rejectIfSessionChanged';

/** A provider's page says that it is paid: from now on only the order is missing. True for the first report alone. */
export function paymentDone(transactionId: string): boolean {
  const attempt = currentAttempt();
  if (attempt?.stage.is !== 'paying') return false;
  saveAttempt({...attempt, stage: {is: 'paid', transactionId}});
  return true;
}

/**
 * The page that waits for a payment is given up. But it may have been paid without our hearing of it, and then it leads
 * straight to its success. Where nobody can tell, the page stays, unless the customer wants to take the risk.
 */
export async function leavePaymentPage(takesRisk = () => Promise.resolve(false)) {
  const attempt = currentAttempt();
  if (attempt?.stage.is !== 'paying') return;
  const end = await rejectIfSessionChanged(resolveRedirects(attempt.stage.pageUrl));
  if (end === undefined && !(await rejectIfSessionChanged(takesRisk()))) return;
  if (currentAttempt() !== attempt) return; // it was reported as paid while we looked
  const paid = end === undefined ? undefined : paidPayment(end);
  saveAttempt(paid && {...attempt, stage: {is: 'paid', ...paid}});
}

/** Another method was chosen. Whoever has paid already was asked before they could choose. */
export async function changeMethod() {
  if (currentAttempt()?.stage.is === 'paid') return saveAttempt(undefined);
  await leavePaymentPage(() =>
    showConfirm('', Strings.PAYMENT_UNCLEAR, {no: Strings.CANCEL, yes: Strings.CONFIRM}),
  );
}
