import {paidPayment} from '@/domain/payment/outcome';
import {Strings} from '@/languages/strings';
import {currentAttempt, keepAttempt} from '@/store/attempt';
import {ask} from '@/utils/dialogs';
import {finalAddress} from '@/utils/finalAddress';
import {forAsker} from '../forAsker';

/** A provider's page says that it is paid: from now on only the order is missing. True for the first report alone. */
export function paymentDone(transactionId: string): boolean {
  const attempt = currentAttempt();
  if (attempt?.stage.is !== 'paying') return false;
  keepAttempt({...attempt, stage: {is: 'paid', transactionId}});
  return true;
}

/**
 * The page that waits for a payment is given up. But it may have been paid without our hearing of it, and then it leads
 * straight to its success. Where nobody can tell, the page stays, unless the customer wants to take the risk.
 */
export async function leavePaymentPage(takesRisk = () => Promise.resolve(false)) {
  const attempt = currentAttempt();
  if (attempt?.stage.is !== 'paying') return;
  const end = await forAsker(finalAddress(attempt.stage.pageUrl));
  if (end === undefined && !(await forAsker(takesRisk()))) return;
  if (currentAttempt() !== attempt) return; // it was reported as paid while we looked
  const paid = end === undefined ? undefined : paidPayment(end);
  keepAttempt(paid && {...attempt, stage: {is: 'paid', ...paid}});
}

/** Another method was chosen. Whoever has paid already was asked before they could choose. */
export async function changeMethod() {
  if (currentAttempt()?.stage.is === 'paid') return keepAttempt(undefined);
  await leavePaymentPage(() => ask('', Strings.PAYMENT_UNCLEAR, {no: Strings.CANCEL, yes: Strings.CONFIRM}));
}
