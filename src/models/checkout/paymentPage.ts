import {parseSuccessUrl} from '@/domain/payment/outcome';
import {Strings} from '@/languages/strings';
import {rejectIfSessionChanged} from '@/models/requests/rejectIfSessionChanged';
import {clearAttempt, currentAttempt, saveAttempt} from '@/store/attempt';
import {showConfirm} from '@/utils/feedback/dialogs';
import {resolveRedirects} from '@/utils/resolveRedirects';

/** Records that the hosted page reported success. Returns true only for the first report. */
export function markPaid(transactionId: string): boolean {
  const attempt = currentAttempt();
  if (attempt?.stage.is !== 'paying') return false;
  saveAttempt({...attempt, stage: {is: 'paid', transactionId}});
  return true;
}

/**
 * Clears an attempt whose payment page is open. The page may have been paid unnoticed, in which case its URL
 * redirects to the success URL and the attempt becomes `paid`. If that cannot be checked, the attempt is kept
 * unless `confirmAbandon` resolves with true.
 */
export async function abandonPaymentPage(confirmAbandon = () => Promise.resolve(false)) {
  const attempt = currentAttempt();
  if (attempt?.stage.is !== 'paying') return;
  const finalUrl = await rejectIfSessionChanged(resolveRedirects(attempt.stage.pageUrl));
  if (finalUrl === undefined && !(await rejectIfSessionChanged(confirmAbandon()))) return;
  if (currentAttempt() !== attempt) return; // marked as paid in the meantime
  const paid = finalUrl === undefined ? undefined : parseSuccessUrl(finalUrl);
  if (paid) saveAttempt({...attempt, stage: {is: 'paid', ...paid}});
  else clearAttempt();
}

/**
 * Clears the attempt when another method is selected. If it was already paid, the user agreed to
 * give up that payment before the picker opened.
 */
export async function changeMethod() {
  if (currentAttempt()?.stage.is === 'paid') return clearAttempt();
  await abandonPaymentPage(() =>
    showConfirm('', Strings.PAYMENT_UNCLEAR, {no: Strings.CANCEL, yes: Strings.CONFIRM}),
  );
}
