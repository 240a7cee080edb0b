import {storage} from '@/platform/storage';
import type {SecretStore} from './types';

const KEY = 'auth_token';

/** A browser has no key store; this build is for development and tests. */
export const secret: SecretStore = {
  get: () => storage.get(KEY),
  set: text => storage.set(KEY, text),
  remove: () => storage.remove(KEY),
};
