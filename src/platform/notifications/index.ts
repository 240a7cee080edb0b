import * as Expo from 'expo-notifications';
import {device} from '@/platform/device';
import type {Notifications} from './types';

// In the foreground, show only local notifications. The app posts a local copy of each push message, which
// would otherwise appear twice.
Expo.setNotificationHandler({
  async handleNotification({request: {trigger}}) {
    const isLocal = !(trigger && 'type' in trigger && trigger.type === 'push');
    return {
      shouldShowBanner: isLocal,
      shouldShowList: isLocal,
      shouldPlaySound: isLocal,
      shouldSetBadge: false,
    };
  },
});

export const notifications: Notifications = {
  async requestPermission() {
    const {granted, ios} = await Expo.requestPermissionsAsync();
    return granted || ios?.status === Expo.IosAuthorizationStatus.PROVISIONAL;
  },
  async createChannels(channels) {
    if (device.platform !== 'android') return;
    for (const {id, sound, ...channel} of channels) {
      await Expo.setNotificationChannelAsync(id, {
        ...channel,
        ...(sound === 'default' ? {} : {sound}), // the library would treat "default" as a file name
        importance: Expo.AndroidImportance.HIGH,
        enableVibrate: true,
      });
    }
  },
  async post({id, title, body, channelId, sound}) {
    await Expo.scheduleNotificationAsync({
      identifier: id,
      content: {title, body, sound},
      trigger: channelId ? {channelId} : null,
    });
  },
};
