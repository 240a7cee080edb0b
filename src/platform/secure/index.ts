import * as SecureStore from 'expo-secure-store';
import type {SecretStore} from './types';

// A push message can start the app while the device is locked, and the token must be readable then.
const options = {keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK};

function createStore(key: string): SecretStore {
  const remove = () => void SecureStore.deleteItemAsync(key, options).catch(() => undefined);
  return {
    get() {
      try {
        return SecureStore.getItem(key, options);
      } catch {
        // The key store becomes unreadable when it is reset along with the screen lock. The user signs in again.
        return null;
      }
    },
    set(value) {
      try {
        SecureStore.setItem(key, value, options);
      } catch {
        // Some devices' key stores fail. The app works without the value, but must not read the previous one later.
        remove();
      }
    },
    remove,
  };
}

export const authTokenStore = createStore('auth_token');
export const paymentPageStore = createStore('payment_pages');
