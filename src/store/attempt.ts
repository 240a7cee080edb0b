import {useSyncExternalStore} from 'react';
import type {Attempt} from '@/domain/payment/attempt';
import {parseJson} from '@/utils/text';
import {selectProfile, selectUser} from './selectors';
import {getText, setItem} from './storage';
import {AppStore} from './store';

/**
 * Payments and orders under way, one for each user of this phone. Signing out does not drop them: a session can end
 * between a payment and its order.
 */
type Attempts = Record<string, Attempt | undefined>;

const listeners = new Set<() => void>();
let read: {text: string | null; attempts: Attempts} = {text: null, attempts: {}};

/** The same objects until something is written: whoever holds one can tell by it whether anything has changed. */
function attempts(): Attempts {
  const text = getText('checkoutAttempt');
  if (text !== read.text) read = {text, attempts: (parseJson(text) as Attempts | null) ?? {}};
  return read.attempts;
}

/** Tells the users of a phone apart without keeping who they are. */
function owner(): string | undefined {
  const state = AppStore.getState();
  const user = selectUser(state);
  if (!user?.auth_token) return undefined;
  const name = [selectProfile(state)?.code, user.email, user.dial_code, user.phone_number].join(' ');
  let sum = 0;
  for (const letter of name) sum = (sum * 31 + letter.codePointAt(0)!) % 4_294_967_291;
  return sum.toString(36);
}

/** What the signed-in user has begun to pay or order, if anything. */
export function currentAttempt(): Attempt | undefined {
  const user = owner();
  return user === undefined ? undefined : attempts()[user];
}

export function saveAttempt(attempt: Attempt | undefined) {
  const user = owner();
  if (user === undefined) return;
  setItem('checkoutAttempt', {...attempts(), [user]: attempt});
  listeners.forEach(tell => tell());
}

const watch = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const useAttempt = () => useSyncExternalStore(watch, currentAttempt);
