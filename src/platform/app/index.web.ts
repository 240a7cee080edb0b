import {storage} from '@/platform/storage';
import type {App} from './types';

const KEY = 'rightToLeft';
const rightToLeft = storage.get(KEY) === 'true';

export const app: App = {
  restart: () => window.location.reload(),
  exit: () => window.close(),
  isRTL: () => rightToLeft,
  forceRTL: enabled => storage.set(KEY, String(enabled)),
};
