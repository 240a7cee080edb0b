import {launch} from '@/platform/launch';
import type {KeyValueStore} from './types';

// Several tenants share one origin in the browser; each keeps its own things.
const prefix = `${launch.tenantCode ?? 'app'}:`;

export const storage: KeyValueStore = {
  get: key => localStorage.getItem(prefix + key),
  set: (key, text) => localStorage.setItem(prefix + key, text),
  remove: key => localStorage.removeItem(prefix + key),
  clear() {
    for (const key of Object.keys(localStorage)) if (key.startsWith(prefix)) localStorage.removeItem(key);
  },
};
