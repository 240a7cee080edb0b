import {ApiError} from '@/api/apiError';
import {isPaid, type Attempt} from '@/domain/payment/attempt';
import {Strings} from '@/languages/strings';
import {currentAttempt} from '@/store/attempt';
import {selectCartCount} from '@/store/selectors';
import {AppStore} from '@/store/store';

/**
 * Wraps a request that changes the cart, and rejects it while a payment or order is pending: the amount was
 * computed for the cart as it is.
 */
export const withCartLock =
  <Arguments extends unknown[], Result>(call: (...args: Arguments) => Promise<Result>) =>
  async (...args: Arguments): Promise<Result> => {
    const attempt = currentAttempt();
    // An empty cart needs no lock, unless an order without a response has to be reconciled first.
    const isLocked = selectCartCount(AppStore.getState()) > 0 || attempt?.stage.is === 'sent';
    if (attempt && isLocked) throw new ApiError('refused', cartLockMessage(attempt));
    return call(...args);
  };

/** Returns the message that explains the lock. */
export function cartLockMessage(attempt: Attempt): string {
  if (isPaid(attempt)) return Strings.ALREADY_PAID;
  return attempt.stage.is === 'paying' ? Strings.PAYMENT_PENDING : Strings.ORDER_UNCONFIRMED;
}
