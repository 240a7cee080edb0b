import type {SecretStore} from '@/platform/secure/types';
import {storage} from './storage';

const KEY = 'auth_token';

export const secret: SecretStore = {
  get: () => storage.get(KEY),
  set: text => storage.set(KEY, text),
  remove: () => storage.remove(KEY),
};
