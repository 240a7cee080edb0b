import {
  addUpdatesStateChangeListener,
  checkForUpdateAsync,
  fetchUpdateAsync,
  isEnabled,
  reloadAsync,
} from 'expo-updates';
import type {Updates} from './types';

export const updates: Updates = {
  isNewer: async () => isEnabled && (await checkForUpdateAsync()).isAvailable,
  async download(report) {
    const subscription = addUpdatesStateChangeListener(({context}) => report(context.downloadProgress));
    // The library refuses a package whose signature does not fit the certificate in this build.
    await fetchUpdateAsync().finally(() => subscription.remove());
  },
  install: reloadAsync,
};
