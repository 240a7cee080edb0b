import Constants from 'expo-constants';
import {buildSettings} from '@/config';
import {launch} from '@/platform/launch';
import {deviceId} from './id';
import type {Device} from './types';

export const device: Device = {
  platform: launch.platform,
  uniqueId: deviceId(),
  applicationId: buildSettings.applicationIds[launch.platform],
  get timeZone() {
    return Intl.DateTimeFormat().resolvedOptions().timeZone || 'UTC';
  },
  version: Constants.expoConfig?.version ?? '',
  build: 'web',
};
