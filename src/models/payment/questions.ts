import {rejectIfSessionChanged} from '@/api/rejectIfSessionChanged';
import {fromCents, money} from '@/domain/money';
import {isLeftPage, isPaid, transactionIdOf, type Attempt} from '@/domain/payment/attempt';
import {Strings} from '@/languages/strings';
import {showConfirm} from '@/utils/feedback/dialogs';

/** What the user needs in order to ask the shop about a payment. */
export function describeAttempt(attempt: Attempt): string {
  const amount = money(attempt.currency, fromCents(attempt.cents));
  const transactionId = transactionIdOf(attempt);
  return transactionId ? `${amount} · ${Strings.TRANSACTION_ID}: ${transactionId}` : amount;
}

const confirm = (question: string) => showConfirm('', question, {no: Strings.CANCEL, yes: Strings.CONFIRM});

const ask = (question: string, attempt: Attempt) =>
  rejectIfSessionChanged(confirm(`${question}\n\n${describeAttempt(attempt)}`));

/** Asks before a payment page is opened again or replaced, on which the user may have paid. */
export const confirmPayingAgain = () => confirm(Strings.PAYMENT_UNCLEAR);

/** Asks before paying for something that another phone seems to have paid. */
export const confirmPayingTwice = () => confirm(Strings.ALREADY_PAID);

export const confirmSendingAgain = (attempt: Attempt) => ask(Strings.MAY_HAVE_GONE_THROUGH, attempt);

export function confirmDropping(attempt: Attempt) {
  if (isPaid(attempt)) return ask(Strings.GIVE_UP_PAYMENT, attempt);
  return isLeftPage(attempt) ? rejectIfSessionChanged(confirmPayingAgain()) : confirmSendingAgain(attempt);
}
