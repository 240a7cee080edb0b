import {launch} from '@/platform/launch';
import type {DeepLinks} from './types';

/**
 * `?link=…` simulates the link that launched the app. To open one later, call
 * `window.dispatchEvent(new CustomEvent('link', {detail: url}))`.
 */
export const deepLinks: DeepLinks = {
  subscribe(listener, skipsLaunchLink) {
    if (launch.link && !skipsLaunchLink) listener(launch.link);
    const onLinkEvent = (event: Event) => listener(String((event as CustomEvent).detail));
    window.addEventListener('link', onLinkEvent);
    return () => window.removeEventListener('link', onLinkEvent);
  },
};
