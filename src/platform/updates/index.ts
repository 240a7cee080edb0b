import {
  addUpdatesStateChangeListener,
  checkForUpdateAsync,
  fetchUpdateAsync,
  isEnabled,
  reloadAsync,
} from 'expo-updates';
import type {Updates} from './types';

export const updates: Updates = {
  isAvailable: async () => isEnabled && (await checkForUpdateAsync()).isAvailable,
  async download(onProgress) {
    const subscription = addUpdatesStateChangeListener(({context}) => onProgress(context.downloadProgress));
    // The library rejects an update whose signature doesn't match the certificate in this build.
    await fetchUpdateAsync().finally(() => subscription.remove());
  },
  install: reloadAsync,
};
