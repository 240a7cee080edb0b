import {showToast} from '@/utils/feedback/messages';
import type {Links} from './types';

/** Addresses that were opened, newest last: a browser has no dialer, and tests can look here. */
export const opened: string[] = [];

export const links: Links = {
  async open(url) {
    opened.push(url);
    if (/^https?:/.test(url)) window.open(url, '_blank', 'noopener');
    return true;
  },
  openSettings: () => void opened.push('settings:'),
  share(url) {
    opened.push(url);
    navigator.clipboard?.writeText(url).catch(() => undefined);
    showToast(url);
  },
};
