import {buildSettings} from '@/config';
import {device} from '@/platform/device';
import {launch} from '@/platform/launch';
import {selectCurrency, selectLanguage, selectLocation, selectProfile} from '@/store/selectors';
import {AppStore} from '@/store/store';

/**
 * `code` alone, `base` with currency and language, `device` also with the id that ties a guest to a cart.
 * Further ones are named one by one.
 */
export type HeaderNeed = 'code' | 'base' | 'device' | 'timezone' | 'place';

export type RequestHeaders = Partial<
  Record<
    'code' | 'currency' | 'language' | 'systemuser' | 'timezone' | 'latitude' | 'longitude' | 'device_token',
    string
  >
>;

/** The tenant for which this app is: known before its settings are. */
export const shortCode = () =>
  selectProfile(AppStore.getState())?.code ?? launch.tenantCode ?? buildSettings.shortCode;

/** The headers of a request, from what the store holds at this moment. Absent values are not sent. */
export function requestHeaders(needs: readonly HeaderNeed[]): RequestHeaders {
  const state = AppStore.getState();
  const {latitude, longitude} = selectLocation(state);
  const headers: Record<string, unknown> = {code: shortCode()};
  if (needs.includes('base') || needs.includes('device')) {
    headers.currency = selectCurrency(state)?.id;
    headers.language = selectLanguage(state)?.id;
  }
  if (needs.includes('device')) headers.systemuser = device.uniqueId;
  if (needs.includes('timezone')) headers.timezone = device.timeZone;
  if (needs.includes('place')) Object.assign(headers, {latitude, longitude});
  return present(headers);
}

export const present = (headers: Record<string, unknown>): Record<string, string> =>
  Object.fromEntries(
    Object.entries(headers).flatMap(([name, value]) =>
      value === undefined || value === null ? [] : [[name, String(value)]],
    ),
  );
