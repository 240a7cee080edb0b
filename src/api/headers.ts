import {buildSettings} from '@/config';
import {device} from '@/platform/device';
import {launch} from '@/platform/launch';
import {selectCurrency, selectLanguage, selectLocation, selectProfile} from '@/store/selectors';
import {AppStore, type RootState} from '@/store/store';

type RequestHeaders = Partial<
  Record<
    'code' | 'currency' | 'language' | 'systemuser' | 'timezone' | 'latitude' | 'longitude' | 'device_token',
    string | number | null
  >
>;

const language = (state: RootState) => ({language: selectLanguage(state)?.id});
const base = (state: RootState) => ({currency: selectCurrency(state)?.id, ...language(state)});

/** The headers that each group adds to `code`, which is always sent. */
const headerGroups = {
  code: () => ({}),
  language,
  base,
  // `systemuser` ties a guest to their cart.
  device: state => ({...base(state), systemuser: device.uniqueId}),
  deviceToken: () => ({device_token: device.uniqueId}),
  timezone: () => ({timezone: device.timeZone}),
  place: state => ({latitude: selectLocation(state).latitude, longitude: selectLocation(state).longitude}),
} satisfies Record<string, (state: RootState) => RequestHeaders>;

export type HeaderGroup = keyof typeof headerGroups;

/** For endpoints whose callers send different headers. */
export type HeaderOptions = {
  /** Replaces the endpoint's default groups. */
  groups?: readonly HeaderGroup[];
  /** Overrides single headers. Null or undefined omits the header. */
  values?: RequestHeaders;
};

/** Returns the tenant's short code, which is known before its settings have loaded. */
const getShortCode = () =>
  selectProfile(AppStore.getState())?.code ?? launch.tenantCode ?? buildSettings.shortCode;

/** Builds a request's headers from the current store state. Headers without a value are omitted. */
export function requestHeaders(
  defaultGroups: readonly HeaderGroup[],
  {groups = defaultGroups, values}: HeaderOptions = {},
): Record<string, string> {
  const state = AppStore.getState();
  const headers: RequestHeaders = {code: getShortCode()};
  Object.assign(headers, ...groups.map(group => headerGroups[group](state)), values);
  return Object.fromEntries(
    Object.entries(headers).flatMap(([name, value]) =>
      value === undefined || value === null ? [] : [[name, String(value)]],
    ),
  );
}
