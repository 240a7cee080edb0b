import {Linking, Platform, Share} from 'react-native';
import type {Links} from './types';

export const links: Links = {
  open: url =>
    Linking.openURL(url).then(
      () => true,
      () => false,
    ),
  openSettings: () => void Linking.openSettings(),
  // Android knows texts only. Whoever closes the sheet has shared nothing, and that is no failure.
  share: url => void Share.share(Platform.OS === 'ios' ? {url} : {message: url}).catch(() => undefined),
};
