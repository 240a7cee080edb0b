import * as SecureStore from 'expo-secure-store';
import type {SecretStore} from './types';

const KEY = 'auth_token';

// A push message can start the app while the phone is locked: the token must be readable then.
const options = {keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK};

export const secret: SecretStore = {
  get() {
    try {
      return SecureStore.getItem(KEY, options);
    } catch {
      // A key store that was reset with the phone's lock cannot be read any more: the user signs in again.
      return null;
    }
  },
  set: text => SecureStore.setItem(KEY, text, options),
  remove: () => void SecureStore.deleteItemAsync(KEY, options).catch(() => undefined),
};
