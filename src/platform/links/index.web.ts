import {showToast} from '@/utils/feedback/messages';
import type {Links} from './types';

/** The URLs opened so far, newest last. A browser has no dialer, so tests check this list instead. */
export const openedUrls: string[] = [];

export const links: Links = {
  async open(url) {
    openedUrls.push(url);
    if (/^https?:/.test(url)) window.open(url, '_blank', 'noopener');
    return true;
  },
  openSettings: () => void openedUrls.push('settings:'),
  share(url) {
    openedUrls.push(url);
    navigator.clipboard?.writeText(url).catch(() => undefined);
    showToast(url);
  },
};
