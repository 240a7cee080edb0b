import {useSyncExternalStore} from 'react';
import type {CartOrder} from '@/domain/cart/order';
import type {Attempt} from '@/domain/payment/attempt';
import {paymentPageStore} from '@/platform/secure';
import {parseJson} from '@/utils/text';
import {getText, setItem} from './storage';
import {AppStore} from './store';
import {currentUserKey} from './userKey';

/**
 * Payments in progress, by user and purpose. They survive signing out, because a session can expire between a
 * payment and its finishing call.
 */
type Attempts = Record<string, Record<string, Attempt | undefined> | undefined>;

const listeners = new Set<() => void>();
let cache: {text: string | null; attempts: Attempts} = {text: null, attempts: {}};

/** Returns the same objects until the next write, so that callers can detect a change by reference. */
function readAttempts(): Attempts {
  const text = getText('paymentAttempts');
  if (text !== cache.text) cache = {text, attempts: (parseJson(text) as Attempts | null) ?? {}};
  return cache.attempts;
}

function writeAttempts(changes: Attempts) {
  setItem('paymentAttempts', {...readAttempts(), ...changes});
  listeners.forEach(listener => listener());
}

/** A page's URL may contain the auth token, so it is kept in the secure store and erased at sign-out. */
const readPageUrls = () => (parseJson(paymentPageStore.get()) ?? {}) as Record<string, string | undefined>;

/**
 * The signed-in user's attempt for one purpose. The slot stays with that user, so that a payment which ends after
 * their session is still recorded for them, and never for the next user.
 */
export function attemptSlot<Request>(key: string) {
  const user = currentUserKey();
  const get = () => readAttempts()[user]?.[key] as Attempt<Request> | undefined;
  const setPageUrl = (url: string | undefined) =>
    paymentPageStore.set(JSON.stringify({...readPageUrls(), [key]: url}));
  return {
    get,
    /** Undefined ends the attempt. */
    set(attempt: Attempt<Request> | undefined) {
      const hadPage = get()?.stage.is === 'open' && attempt?.stage.is !== 'open';
      writeAttempts({[user]: {...readAttempts()[user], [key]: attempt}});
      if (hadPage && user === currentUserKey()) setPageUrl(undefined);
    },
    getPageUrl: () => readPageUrls()[key],
    setPageUrl,
  };
}

export type AttemptSlot<Request> = ReturnType<typeof attemptSlot<Request>>;

export const moveAttempts = (from: string, to: string) =>
  writeAttempts({[from]: undefined, [to]: readAttempts()[from]});

function subscribe(listener: () => void) {
  listeners.add(listener);
  const unsubscribe = AppStore.subscribe(listener); // the user may change
  return () => {
    listeners.delete(listener);
    unsubscribe();
  };
}

export const useAttempt = <Request>(key: string) =>
  useSyncExternalStore(subscribe, () => attemptSlot<Request>(key).get());

export const CART_ATTEMPT = 'cart';

/** The attempt that locks the cart. No other attempt locks anything, and nor does a page that was left. */
export function getCartAttempt() {
  const attempt = attemptSlot<CartOrder>(CART_ATTEMPT).get();
  return attempt?.stage.is === 'open' ? undefined : attempt;
}
export const useCartAttempt = () => useSyncExternalStore(subscribe, getCartAttempt);
