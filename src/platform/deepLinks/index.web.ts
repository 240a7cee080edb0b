import {launch} from '@/platform/launch';
import type {DeepLinks} from './types';

/** `?link=…` launches the app by that link; `window.dispatchEvent(new CustomEvent('link', {detail}))` opens a later one. */
export const deepLinks: DeepLinks = {
  subscribe(follow) {
    if (launch.link) follow(launch.link);
    const listener = (event: Event) => follow(String((event as CustomEvent).detail));
    window.addEventListener('link', listener);
    return () => window.removeEventListener('link', listener);
  },
};
