import type {UserRecord} from '@/domain/account/user';
import {secret} from '@/platform/secure';
import {storage} from '@/platform/storage';
import {parseJson} from '@/utils/text';

/** What survives a restart. Values are JSON texts but for `fcmToken`, `autoConnectEnabled` and `BleDevice2`. */
export type StorageKey =
  | 'userData'
  | 'appData'
  | 'walletData'
  | 'saveSelectedAddress'
  | 'saveShortCode'
  | 'saveUserAddress'
  | 'cartItemCount'
  | 'location'
  | 'dine_in_type'
  | 'theme'
  | 'istoggle'
  | 'setPrimaryCurrent'
  | 'setPrimaryLanguage'
  | 'searchResult'
  | 'language'
  | 'fcmToken'
  | 'firstTime'
  | 'homeData'
  | 'deepLinkUrl'
  | 'selectedTable'
  | 'BleDevice'
  | 'BleDevice2'
  | 'autoConnectEnabled'
  // A payment or order under way: see domain/payment.
  | 'checkoutAttempt';

/** The stored value, or null when there is none or it cannot be read. */
export const getItem = (key: StorageKey): unknown => parseJson(storage.get(key));
export const setItem = (key: StorageKey, value: unknown) => storage.set(key, JSON.stringify(value ?? null));
export const removeItem = (key: StorageKey) => storage.remove(key);

export const getText = (key: StorageKey) => storage.get(key);
export const setText = (key: StorageKey, text: string) => storage.set(key, text);

/**
 * The user's record and token lie apart: the token in the phone's key store, which outlives the app.
 * Neither counts without the other, so a fresh installation starts as a guest.
 */
export function getUserData(): UserRecord | null {
  const record = getItem('userData');
  const auth_token = secret.get();
  return record && typeof record === 'object' && auth_token ? {...(record as UserRecord), auth_token} : null;
}

export function setUserData({auth_token, ...record}: UserRecord) {
  secret.set(auth_token);
  setItem('userData', record);
}

export function clearUserData() {
  removeItem('userData');
  secret.remove();
}
