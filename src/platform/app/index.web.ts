/*
 * Keeps the writing direction in storage: `forceRTL` only writes it, and `isRTL` returns the value
 * read at page load until a reload.
 */
import {storage} from '@/platform/storage';
import {RESTART_TIMEOUT_MS, type App} from './types';

const KEY = 'rightToLeft';
const rightToLeft = storage.get(KEY) === 'true';

export const app: App = {
  restart() {
    window.location.reload();
    return new Promise(resolve => setTimeout(resolve, RESTART_TIMEOUT_MS));
  },
  exit: () => window.close(),
  isRTL: () => rightToLeft,
  forceRTL: enabled => storage.set(KEY, String(enabled)),
};
