import * as SecureStore from 'expo-secure-store';
import type {SecretStore} from './types';

const KEY = 'auth_token';

// A push message can start the app while the device is locked, and the token must be readable then.
const options = {keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK};

export const secret: SecretStore = {
  get() {
    try {
      return SecureStore.getItem(KEY, options);
    } catch {
      // The key store becomes unreadable when it is reset along with the screen lock. The user signs in
      // again.
      return null;
    }
  },
  set: value => SecureStore.setItem(KEY, value, options),
  remove: () => void SecureStore.deleteItemAsync(KEY, options).catch(() => undefined),
};
