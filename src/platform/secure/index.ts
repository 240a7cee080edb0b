import * as SecureStore from 'expo-secure-store';
import type {SecretStore} from './types';

// A push message can start the app while the device is locked, and the token must be readable then.
const options = {keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK};

const createStore = (key: string): SecretStore => ({
  get() {
    try {
      return SecureStore.getItem(key, options);
    } catch {
      // The key store becomes unreadable when it is reset along with the screen lock. The user signs in
      // again.
      return null;
    }
  },
  set: value => SecureStore.setItem(key, value, options),
  remove: () => void SecureStore.deleteItemAsync(key, options).catch(() => undefined),
});

export const secret = createStore('auth_token');
export const pageSecret = createStore('payment_pages');
