import {storage} from '@/platform/storage';
import type {SecretStore} from './types';

/**
 * Browsers have no key store. Plain storage is acceptable because this build is for development and tests.
 */
const createStore = (key: string): SecretStore => ({
  get: () => storage.get(key),
  set: value => storage.set(key, value),
  remove: () => storage.remove(key),
});

export const authTokenStore = createStore('auth_token');
export const paymentPageStore = createStore('payment_pages');
