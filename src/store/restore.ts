import type {AppInitPayload, CurrencySelection, LanguageSelection} from '@/domain/tenant/settings';
import {Strings} from '@/languages/strings';
import {parseJson} from '@/utils/text';
import {ActionTypes as T} from './actionTypes';
import type {Payloads} from './reducers';
import {getItem, getUserData, type StorageKey} from './storage';
import {put} from './store';

type Test = (value: unknown) => boolean;

const isRecord: Test = value => typeof value === 'object' && value !== null && !Array.isArray(value);
const isText: Test = value => typeof value === 'string' && value !== '';

/** Stored values that go back into the store as they are, if they still look like what was stored. */
const mirrored: [StorageKey, keyof Payloads, Test][] = [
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
  ['walletData', T.WALLET_DATA, isRecord],
  ['saveSelectedAddress', T.SELECTED_ADDRESS, isRecord],
  ['homeData', T.HOME_DATA, isRecord],
  ['dine_in_type', T.DINE_IN_DATA, value => ['delivery', 'dine_in', 'takeaway'].includes(value as string)],
  ['searchResult', T.ALL_RECENT_SEARCH, Array.isArray],
  ['saveShortCode', T.SAVE_SHORT_CODE, isText],
];

/** The two appearance choices are stored as texts of texts. */
const storedFlag = (key: 'theme' | 'istoggle') => parseJson(String(getItem(key))) === true;

/**
 * Puts what was stored back into the store, before the first screen is drawn. Each value is read by itself:
 * one that cannot be read costs only itself.
 */
export function restoreStore(phoneIsDark: boolean) {
  const user = getUserData();
  if (user) put(T.LOGIN, user);
  for (const [key, type, looksRight] of mirrored) {
    const value = getItem(key);
    if (looksRight(value)) put(type, value as never);
  }
  const followsPhone = storedFlag('istoggle');
  put(T.THEME_TOGGLE, followsPhone);
  put(T.THEME, followsPhone ? phoneIsDark : storedFlag('theme'));
  const language =
    getItem('language') ||
    (getItem('setPrimaryLanguage') as LanguageSelection | null)?.primary_language?.sort_code;
  if (isText(language)) Strings.setLanguage(language as string);
}
