/*
 * Describes the phone and the installed app. The values are read once when the module loads,
 * except the time zone; details the system lacks become empty strings.
 */
import * as Application from 'expo-application';
import {getCalendars} from 'expo-localization';
import {Platform} from 'react-native';
import {deviceId} from './id';
import type {Device} from './types';

export const device: Device = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  uniqueId: deviceId(),
  applicationId: Application.applicationId ?? '',
  get timeZone() {
    return getCalendars()[0]?.timeZone ?? 'UTC';
  },
  version: Application.nativeApplicationVersion ?? '',
  build: Application.nativeBuildVersion ?? '',
};
