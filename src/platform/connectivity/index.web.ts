import type {Connectivity} from './types';

export const connectivity: Connectivity = {
  subscribe(report) {
    const tell = () => report(navigator.onLine);
    tell();
    window.addEventListener('online', tell);
    window.addEventListener('offline', tell);
    return () => {
      window.removeEventListener('online', tell);
      window.removeEventListener('offline', tell);
    };
  },
};
