import * as Application from 'expo-application';
import {Platform} from 'react-native';
import {deviceId, timeZone} from './id';
import type {Device} from './types';

export const device: Device = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  uniqueId: deviceId(),
  applicationId: Application.applicationId ?? '',
  timeZone: timeZone(),
  version: Application.nativeApplicationVersion ?? '',
  build: Application.nativeBuildVersion ?? '',
};
