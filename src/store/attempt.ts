import {useSyncExternalStore} from 'react';
import type {CartOrder} from '@/domain/cart/order';
import type {Attempt} from '@/domain/payment/attempt';
import {paymentPageStore} from '@/platform/secure';
import {parseJson} from '@/utils/text';
import {currentUserKey} from './userKey';
import {createUserValue} from './userValue';

/** Payments in progress, by purpose. */
export const attempts = createUserValue<Record<string, Attempt | undefined>>('paymentAttempts');

/** A page's URL may contain the auth token, so it is kept in the secure store and erased at sign-out. */
const readPageUrls = () => (parseJson(paymentPageStore.get()) ?? {}) as Record<string, string | undefined>;

/**
 * The signed-in user's attempt for one purpose. The slot stays with that user, so that a payment which ends after
 * their session is still recorded for them, and never for the next user.
 */
export function attemptSlot<Request>(key: string) {
  const user = currentUserKey();
  const get = () => attempts.get(user)?.[key] as Attempt<Request> | undefined;
  const setPageUrl = (url: string | undefined) =>
    paymentPageStore.set(JSON.stringify({...readPageUrls(), [key]: url}));
  return {
    get,
    /** Undefined ends the attempt. */
    set(attempt: Attempt<Request> | undefined) {
      const hadPage = get()?.stage.is === 'open' && attempt?.stage.is !== 'open';
      attempts.set({...attempts.get(user), [key]: attempt}, user);
      if (hadPage && user === currentUserKey()) setPageUrl(undefined);
    },
    getPageUrl: () => readPageUrls()[key],
    setPageUrl,
  };
}

export type AttemptSlot<Request> = ReturnType<typeof attemptSlot<Request>>;

export const useAttempt = <Request>(key: string) =>
  useSyncExternalStore(attempts.subscribe, () => attemptSlot<Request>(key).get());

export const CART_ATTEMPT = 'cart';

/** The attempt that locks the cart. No other attempt locks anything, and nor does a page that was left. */
export function getCartAttempt() {
  const attempt = attemptSlot<CartOrder>(CART_ATTEMPT).get();
  return attempt?.stage.is === 'open' ? undefined : attempt;
}
export const useCartAttempt = () => useSyncExternalStore(attempts.subscribe, getCartAttempt);
