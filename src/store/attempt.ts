import {useSyncExternalStore} from 'react';
import type {CartOrder} from '@/domain/cart/order';
import type {Attempt} from '@/domain/payment/attempt';
import {paymentPageStore} from '@/platform/secure';
import {parseJson} from '@/utils/text';
import {selectProfile, selectUser} from './selectors';
import {getItem, getText, setItem} from './storage';
import {AppStore} from './store';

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

/** Returns a hash that identifies the signed-in user without storing personal data. */
export function currentUserKey(): string {
  const state = AppStore.getState();
  const user = selectUser(state);
  if (!user?.auth_token) return 'guest';
  const name = [selectProfile(state)?.code, user.email, user.dial_code, user.phone_number].join(' ');
  let hash = 0;
  for (const letter of name) hash = (hash * 31 + letter.codePointAt(0)!) % 4_294_967_291;
  return hash.toString(36);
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

/**
 * Payments and receipts in progress are stored under the user's e-mail address and phone number, so they move when
 * `change` edits those.
 */
export function keepUnfinished(change: () => void) {
  const before = currentUserKey();
  change();
  const after = currentUserKey();
  if (after === before) return;
  writeAttempts({[before]: undefined, [after]: readAttempts()[before]});
  const receipts = getItem('receiptJobs') as {owner: string}[] | null;
  if (receipts)
    setItem(
      'receiptJobs',
      receipts.map(job => (job.owner === before ? {...job, owner: after} : job)),
    );
}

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
