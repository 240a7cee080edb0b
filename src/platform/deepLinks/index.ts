/*
 * Delivers the launch link asynchronously, after `subscribe` has returned; if looking it up fails,
 * it counts as no link.
 */
import {Linking} from 'react-native';
import type {DeepLinks} from './types';

export const deepLinks: DeepLinks = {
  subscribe(listener, skipsLaunchLink) {
    Linking.getInitialURL().then(
      url => url && !skipsLaunchLink && listener(url),
      () => undefined,
    );
    const subscription = Linking.addEventListener('url', ({url}) => listener(url));
    return () => subscription.remove();
  },
};
