import {useSyncExternalStore} from 'react';
import type {Attempt} from '@/domain/payment/attempt';
import {parseJson} from '@/utils/text';
import {selectProfile, selectUser} from './selectors';
import {getText, setItem} from './storage';
import {AppStore} from './store';

/**
 * Pending payments and orders, one per user of this device. They survive signing out, because a session can expire
 * between a payment and its order.
 */
type Attempts = Record<string, Attempt | undefined>;

const listeners = new Set<() => void>();
let cache: {text: string | null; attempts: Attempts} = {text: null, attempts: {}};

/** Returns the same objects until the next write, so that callers can detect a change by reference. */
function readAttempts(): Attempts {
  const text = getText('checkoutAttempt');
  if (text !== cache.text) cache = {text, attempts: (parseJson(text) as Attempts | null) ?? {}};
  return cache.attempts;
}

/** Returns a hash that identifies the signed-in user without storing personal data. */
function currentUserKey(): string | undefined {
  const state = AppStore.getState();
  const user = selectUser(state);
  if (!user?.auth_token) return undefined;
  const name = [selectProfile(state)?.code, user.email, user.dial_code, user.phone_number].join(' ');
  let hash = 0;
  for (const letter of name) hash = (hash * 31 + letter.codePointAt(0)!) % 4_294_967_291;
  return hash.toString(36);
}

/** Returns the signed-in user's pending payment or order. */
export function currentAttempt(): Attempt | undefined {
  const user = currentUserKey();
  return user === undefined ? undefined : readAttempts()[user];
}

function writeAttempt(attempt: Attempt | undefined) {
  const user = currentUserKey();
  if (user === undefined) return;
  setItem('checkoutAttempt', {...readAttempts(), [user]: attempt});
  listeners.forEach(listener => listener());
}

export const saveAttempt = (attempt: Attempt) => writeAttempt(attempt);
export const clearAttempt = () => writeAttempt(undefined);

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const useAttempt = () => useSyncExternalStore(subscribe, currentAttempt);
