import {ApiError} from '@/api/failure';
import {isPaid, type Attempt} from '@/domain/payment/attempt';
import {Strings} from '@/languages/strings';
import {currentAttempt} from '@/store/attempt';
import {selectCartCount} from '@/store/selectors';
import {AppStore} from '@/store/store';

/**
 * Wraps what changes a cart: a payment was made, or is being made, for the cart as it is. Until its order is
 * accepted nothing in it may change, wherever in the app somebody tries.
 */
export const unlessPaying =
  <Arguments extends unknown[], Reply>(call: (...given: Arguments) => Promise<Reply>) =>
  async (...given: Arguments): Promise<Reply> => {
    const attempt = currentAttempt();
    // An empty cart has nothing to keep; but an order without an answer must be found before a new cart begins.
    const isKept = selectCartCount(AppStore.getState()) > 0 || attempt?.stage.is === 'sent';
    if (attempt && isKept) throw new ApiError('refused', lockText(attempt));
    return call(...given);
  };

/** Why the cart cannot be changed. */
export function lockText(attempt: Attempt): string {
  if (isPaid(attempt)) return Strings.ALREADY_PAID;
  return attempt.stage.is === 'paying' ? Strings.PAYMENT_OPEN : Strings.ORDER_UNANSWERED;
}
