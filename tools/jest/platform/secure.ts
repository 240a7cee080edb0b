import type {SecretStore} from '@/platform/secure/types';
import {storage} from './storage';

const KEY = 'auth_token';

export const secret: SecretStore = {
  get: () => storage.get(KEY),
  set: value => storage.set(KEY, value),
  remove: () => storage.remove(KEY),
};
