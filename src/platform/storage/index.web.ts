import {launch} from '@/platform/launch';
import type {KeyValueStore} from './types';

// Tenants share one origin in the browser, so keys are prefixed per tenant.
const prefix = `${launch.tenantCode ?? 'app'}:`;

export const storage: KeyValueStore = {
  get: key => localStorage.getItem(prefix + key),
  set: (key, value) => localStorage.setItem(prefix + key, value),
  remove: key => localStorage.removeItem(prefix + key),
  clear() {
    for (const key of Object.keys(localStorage)) if (key.startsWith(prefix)) localStorage.removeItem(key);
  },
};
