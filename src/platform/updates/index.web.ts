import {launch} from '@/platform/launch';
import type {Updates} from './types';

/** Whoever opens a page has its newest version. `?update=1` plays a phone that finds one. */
export const updates: Updates = {
  isNewer: async () => launch.update === true,
  async download(report) {
    for (let share = 0; share <= 1; share += 0.05) {
      report(share);
      await new Promise(resolve => setTimeout(resolve, 100));
    }
  },
  install: async () => {
    const address = new URL(window.location.href);
    address.searchParams.delete('update');
    window.location.replace(address);
  },
};
