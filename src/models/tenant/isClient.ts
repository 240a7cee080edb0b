import {buildSettings, type ClientKey} from '@/config';
import {device} from '@/platform/device';
import {selectProfile} from '@/store/selectors';
import {AppStore} from '@/store/store';

/** Whether the build settings list this app's id, or this tenant's code, under a client with behaviour of its own. */
export function isClient(key: ClientKey): boolean {
  const applicationId = buildSettings.appIds?.[key]?.[device.platform];
  const shortCode = buildSettings.shortCodes?.[key];
  if (applicationId && applicationId === device.applicationId) return true;
  return Boolean(shortCode) && shortCode === selectProfile(AppStore.getState())?.code;
}
