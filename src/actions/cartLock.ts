import {ApiError} from '@/api/apiError';
import {Strings} from '@/languages/strings';
import {CART_ATTEMPT, getCartAttempt} from '@/store/attempt';
import {isJobRunning} from '@/store/paymentJobs';
import {selectCartCount} from '@/store/selectors';
import {AppStore} from '@/store/store';

/**
 * Wraps a request that changes the cart, and rejects it while a payment or order is pending: the amount was
 * computed for the cart as it is.
 */
export const withCartLock =
  <Arguments extends unknown[], Result>(call: (...args: Arguments) => Promise<Result>) =>
  async (...args: Arguments): Promise<Result> => {
    const attempt = getCartAttempt();
    // An empty cart needs no lock, unless the server may still be working on an order.
    const isLocked = selectCartCount(AppStore.getState()) > 0 || attempt?.stage.is === 'sent';
    if (isJobRunning(CART_ATTEMPT) || (attempt && isLocked))
      throw new ApiError('refused', Strings.CART_LOCKED);
    return call(...args);
  };
