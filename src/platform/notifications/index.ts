import * as Expo from 'expo-notifications';
import {device} from '@/platform/device';
import type {Notifications} from './types';

// Only what the app posts itself is shown while it is in front: a push message would appear twice.
Expo.setNotificationHandler({
  async handleNotification({request: {trigger}}) {
    const own = !(trigger && 'type' in trigger && trigger.type === 'push');
    return {shouldShowBanner: own, shouldShowList: own, shouldPlaySound: own, shouldSetBadge: false};
  },
});

export const notifications: Notifications = {
  async askPermission() {
    const {granted, ios} = await Expo.requestPermissionsAsync();
    return granted || ios?.status === Expo.IosAuthorizationStatus.PROVISIONAL;
  },
  async createChannels(channels) {
    if (device.platform !== 'android') return;
    for (const {id, sound, ...channel} of channels) {
      await Expo.setNotificationChannelAsync(id, {
        ...channel,
        ...(sound === 'default' ? {} : {sound}), // by that name the library would look for a file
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
