import type {UserRecord} from '@/domain/account/user';
import {authTokenStore, paymentPageStore} from '@/platform/secure';
import {storage} from '@/platform/storage';
import {parseJson} from '@/utils/text';

/** Persisted keys. Values are JSON, except `fcmToken`, `autoConnectEnabled` and `BleDevice2`. */
export type StorageKey =
  | 'userData'
  | 'appData'
  | 'walletData'
  | 'saveSelectedAddress'
  | 'saveShortCode'
  | 'buildShortCode'
  | 'restartedForLanguage'
  | 'saveUserAddress'
  | 'profileAddress'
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
  | 'skipsLaunchLink'
  | 'orderEntries'
  | 'BleDevice'
  | 'BleDevice2'
  | 'autoConnectEnabled'
  | 'printerLost'
  | 'receiptJobs'
  // The key (see `userKey`) of the store owner whose session expired last, until somebody signs out.
  | 'expiredUser'
  // Payments in progress: see domain/payment/attempt.ts.
  | 'paymentAttempts';

/** What belongs to the user, besides their record. */
export const userStorageKeys: StorageKey[] = [
  'cartItemCount',
  'saveUserAddress',
  'profileAddress',
  'saveSelectedAddress',
  'walletData',
  'expiredUser',
  // The location may be one of the user's addresses, and the home page says whether they own a store.
  'location',
  'homeData',
];

/** Returns null if the value is missing or not valid JSON. */
export const getItem = (key: StorageKey): unknown => parseJson(storage.get(key));
export const setItem = (key: StorageKey, value: unknown) => storage.set(key, JSON.stringify(value ?? null));
export const removeItem = (key: StorageKey) => storage.remove(key);

export const getText = (key: StorageKey) => storage.get(key);
export const setText = (key: StorageKey, text: string) => storage.set(key, text);

/**
 * The token is kept in the device's secure store, which survives uninstalling; the rest of the user record is not. Both
 * are required, so that a reinstalled app starts as a guest.
 */
export function getUserData(): UserRecord | null {
  const record = getItem('userData');
  const auth_token = authTokenStore.get();
  return record && typeof record === 'object' && auth_token ? {...(record as UserRecord), auth_token} : null;
}

export function setUserData({auth_token, ...record}: UserRecord) {
  authTokenStore.set(auth_token);
  setItem('userData', record);
}

export function clearUserData() {
  removeItem('userData');
  authTokenStore.remove();
  paymentPageStore.remove();
}

/** Removes everything that another tenant's back end does not know, except the tenant's settings. */
export function clearTenantData() {
  clearUserData();
  for (const key of [...userStorageKeys, 'orderEntries', 'searchResult', 'deepLinkUrl'] as const)
    removeItem(key);
}

/** Erases everything that the app has persisted, including the secure store. */
export function clearAsyncStorate() {
  clearUserData();
  storage.clear();
}
