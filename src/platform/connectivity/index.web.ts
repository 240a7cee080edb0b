/*
 * Reports the browser's online state at once, since its events fire only on changes, and then
 * after each event.
 */
import type {Connectivity} from './types';

export const connectivity: Connectivity = {
  subscribe(listener) {
    const notify = () => listener(navigator.onLine);
    notify();
    window.addEventListener('online', notify);
    window.addEventListener('offline', notify);
    return () => {
      window.removeEventListener('online', notify);
      window.removeEventListener('offline', notify);
    };
  },
};
