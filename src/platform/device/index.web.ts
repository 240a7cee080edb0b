/*
 * Describes the browser as the phone platform chosen at launch, and picks the application id to
 * match. Only the time zone is read on each use.
 */
import {buildSettings} from '@/config';
import {launch} from '@/platform/launch';
import {manifest} from '@/platform/manifest';
import {deviceId} from './id';
import type {Device} from './types';

export const device: Device = {
  platform: launch.platform,
  uniqueId: deviceId(),
  applicationId: buildSettings.applicationIds[launch.platform],
  get timeZone() {
    return Intl.DateTimeFormat().resolvedOptions().timeZone || 'UTC';
  },
  version: manifest?.version ?? '',
  build: 'web',
};
