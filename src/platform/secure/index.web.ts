import {storage} from '@/platform/storage';
import type {SecretStore} from './types';

const KEY = 'auth_token';

/**
 * Browsers have no key store. Plain storage is acceptable because this build is for development and tests.
 */
export const secret: SecretStore = {
  get: () => storage.get(KEY),
  set: value => storage.set(KEY, value),
  remove: () => storage.remove(KEY),
};
