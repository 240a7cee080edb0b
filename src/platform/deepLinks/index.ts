import {Linking} from 'react-native';
import type {DeepLinks} from './types';

export const deepLinks: DeepLinks = {
  subscribe(follow) {
    Linking.getInitialURL().then(
      url => url && follow(url),
      () => undefined,
    );
    const subscription = Linking.addEventListener('url', ({url}) => follow(url));
    return () => subscription.remove();
  },
};
