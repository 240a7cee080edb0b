/*
 * Turns a user into a short text key, under which createUserValue stores that user's values;
 * everyone without an `auth_token` shares the guest key.
 */
import type {UserRecord} from '@/domain/account/user';
import {selectProfile, selectUser} from './selectors';
import {AppStore} from './store';

export const GUEST = 'guest';

/** Returns a hash that identifies a user without storing personal data. */
export function userKey(user: UserRecord | undefined): string {
  if (!user?.auth_token) return GUEST;
  const {code} = selectProfile(AppStore.getState()) ?? {};
  const name = [code, user.email, user.dial_code, user.phone_number].join(' ');
  let hash = 0;
  // Taking the remainder at each step keeps `hash` small enough for exact integer arithmetic.
  for (const letter of name) hash = (hash * 31 + letter.codePointAt(0)!) % 4_294_967_291;
  return hash.toString(36);
}

export const currentUserKey = () => userKey(selectUser(AppStore.getState()));
