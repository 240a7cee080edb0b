import {buildSettings} from '@/config';
import type {AppInitPayload, CurrencySelection, LanguageSelection} from '@/domain/tenant/settings';
import {Strings} from '@/languages/strings';
import {parseJson} from '@/utils/text';
import {ActionTypes as T} from './actionTypes';
import type {Payloads} from './reducers';
import {clearTenantData, getItem, getUserData, removeItem, setItem, type StorageKey} from './storage';
import {dispatch} from './store';

type Validator = (value: unknown) => boolean;

const isRecord: Validator = value => typeof value === 'object' && value !== null && !Array.isArray(value);
const isNonEmptyString = (value: unknown): value is string => typeof value === 'string' && value !== '';

/** Persisted values that are dispatched unchanged if they pass their validator. */
const persisted: [StorageKey, keyof Payloads, Validator][] = [
  [
    'setPrimaryCurrent',
    T.SET_CURRENCY,
    value => isRecord((value as CurrencySelection | null)?.primary_currency),
  ],
  [
    'setPrimaryLanguage',
    T.SET_LANGUAGE,
    value => isRecord((value as LanguageSelection | null)?.primary_language),
  ],
  [
    'appData',
    T.APP_INIT,
    value =>
      isRecord((value as AppInitPayload | null)?.appData?.profile?.preferences) &&
      isRecord((value as AppInitPayload).appStyle),
  ],
  ['location', T.LOCATION_DATA, isRecord],
  ['cartItemCount', T.CART_ITEM_COUNT, isRecord],
  ['saveUserAddress', T.SAVE_ALL_ADDRESS, Array.isArray],
  ['profileAddress', T.PROFILE_ADDRESS, isRecord],
  ['walletData', T.WALLET_DATA, isRecord],
  ['saveSelectedAddress', T.SELECTED_ADDRESS, isRecord],
  ['homeData', T.HOME_DATA, isRecord],
  ['dine_in_type', T.DINE_IN_DATA, value => ['delivery', 'dine_in', 'takeaway'].includes(value as string)],
  ['searchResult', T.ALL_RECENT_SEARCH, Array.isArray],
  ['saveShortCode', T.SAVE_SHORT_CODE, isNonEmptyString],
];

/** An update of the app may bring another tenant. Its back end knows neither the user nor their cart. */
function dropPreviousTenant() {
  const previousCode = getItem('buildShortCode');
  if (previousCode === buildSettings.shortCode) return;
  setItem('buildShortCode', buildSettings.shortCode);
  if (previousCode === null || getItem('saveShortCode')) return; // a saved code overrides the build's
  clearTenantData();
  removeItem('appData');
}

/** These two flags are JSON-encoded twice. */
const storedFlag = (key: 'theme' | 'istoggle') => parseJson(String(getItem(key))) === true;

/**
 * Rehydrates the store before the first render. Keys are validated one by one, so that a corrupt value does not
 * discard the others.
 */
export function restoreStore(systemIsDark: boolean) {
  dropPreviousTenant();
  const user = getUserData();
  if (user) dispatch(T.LOGIN, user);
  for (const [key, type, isValid] of persisted) {
    const value = getItem(key);
    if (isValid(value)) dispatch(type, value as never);
  }
  const followsSystem = storedFlag('istoggle');
  dispatch(T.THEME_TOGGLE, followsSystem);
  dispatch(T.THEME, followsSystem ? systemIsDark : storedFlag('theme'));
  const language =
    getItem('language') ||
    (getItem('setPrimaryLanguage') as LanguageSelection | null)?.primary_language?.sort_code;
  if (isNonEmptyString(language)) Strings.setLanguage(language);
}
