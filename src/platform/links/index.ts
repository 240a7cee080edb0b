import {Linking, Platform, Share} from 'react-native';
import type {Links} from './types';

export const links: Links = {
  open: url =>
    Linking.openURL(url).then(
      () => true,
      () => false,
    ),
  openSettings: () => void Linking.openSettings(),
  // Android can only share a message, not a URL. Dismissing the share sheet is not an error.
  share: (url, onError) =>
    void Share.share(Platform.OS === 'ios' ? {url} : {message: url}).catch((error: Error) =>
      onError?.(error),
    ),
};
