import {launch} from '@/platform/launch';
import type {Updates} from './types';

/** A web page is always up to date. `?update=1` simulates an available update. */
export const updates: Updates = {
  isAvailable: async () => launch.update === true,
  async download(onProgress) {
    for (let progress = 0; progress <= 1; progress += 0.05) {
      onProgress(progress);
      await new Promise(resolve => setTimeout(resolve, 100));
    }
  },
  install: async () => {
    const url = new URL(window.location.href);
    url.searchParams.delete('update');
    window.location.replace(url);
  },
};
