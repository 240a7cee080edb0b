import {requireData} from '@/api/apiError';
import {get, post} from '@/api/endpoint';
import {ApiEndpoints as E} from '@/api/endpoints';
import type {CmsPageDetail, CmsPageItem} from '@/domain/content/records';
import type {SearchResult} from '@/domain/catalogue/product';
import {currencySelection, initPayload, languageSelection} from '@/domain/tenant/choices';
import type {
  AppSettings,
  CurrencyOption,
  CurrencySelection,
  LanguageOption,
  LanguageSelection,
} from '@/domain/tenant/settings';
import {applyDirection} from '@/languages/direction';
import {changeLaguage, supportedLanguage} from '@/languages/strings';
import {app} from '@/platform/app';
import {ActionTypes as T} from '@/store/actionTypes';
import {selectProfile} from '@/store/selectors';
import {removeItem, setItem} from '@/store/storage';
import {AppStore, dispatch} from '@/store/store';

const loadSettings = post<Record<string, never>, AppSettings>(E.APP_INITIAL_SETTINGS, ['language']);

const isEqual = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/**
 * While the tenant loads, nothing has rendered in its language yet, so the strings are simply switched unless the layout
 * direction changes, which takes a restart. A refresh leaves the change to the next launch, because a restart would
 * discard the user's input.
 */
async function applyLanguage(tenantCode: string | undefined, isRefresh: boolean) {
  if (!tenantCode) return;
  const code = supportedLanguage(tenantCode);
  setItem('language', code);
  if (isRefresh) return;
  if (applyDirection(code)) await app.restart();
  changeLaguage(code);
}

/**
 * Loads and stores the tenant's settings. The user's currency and language are kept as long as the tenant offers
 * them. A failed request changes nothing. `code` names another tenant than the current one. If the app has to restart,
 * the promise stays pending, so that no screen opens before: the intro would be marked as seen without having been seen.
 */
async function initApp(code?: string) {
  const isRefresh = !code && selectProfile(AppStore.getState()) !== undefined;
  const settings = requireData((await loadSettings({}, code ? {values: {code}} : undefined)).data);
  // Read after the response: the user may have changed currency or language while it was in flight.
  const {initBoot} = AppStore.getState();
  const payload = initPayload(settings);
  const currencies = currencySelection(settings, initBoot.currencies.primary_currency);
  const languages = languageSelection(settings, initBoot.languages.primary_language);
  setItem('setPrimaryCurrent', currencies);
  setItem('setPrimaryLanguage', languages);
  setItem('appData', payload);
  // Unchanged settings must not cause a re-render.
  if (!isEqual(initBoot.currencies, currencies)) dispatch(T.SET_CURRENCY, currencies);
  if (!isEqual(initBoot.languages, languages)) dispatch(T.SET_LANGUAGE, languages);
  if (!isEqual(initBoot.appData, payload.appData)) dispatch(T.APP_INIT, payload);
  await applyLanguage(languages.primary_language?.sort_code, isRefresh);
  return {data: settings};
}

export const settingsActions = {
  initApp,
  getCmsPageDetail: post<{page_id: CmsPageItem['id'] | undefined}, CmsPageDetail>(E.CMS_PAGE_DETAIL, [
    'base',
  ]),
  getListOfAllCmsLinks: get<CmsPageItem[]>(E.LIST_OF_CMS, ['base']),
  driverRegisteration: post<FormData>(E.DRIVER_REGISTER, ['device']),
  vendorRegisteration: post<FormData>(E.VENDOR_REGISTER, ['device']),
  saveShortCode(code: string) {
    setItem('saveShortCode', code);
    dispatch(T.SAVE_SHORT_CODE, code);
  },
  setAppTheme(dark: boolean) {
    setItem('theme', JSON.stringify(dark));
    dispatch(T.THEME, dark);
  },
  setToggle(followsSystem: boolean) {
    setItem('istoggle', JSON.stringify(followsSystem));
    dispatch(T.THEME_TOGGLE, followsSystem);
  },
  setCurrentcy: (selection: Partial<CurrencySelection>) => dispatch(T.SET_CURRENCY, selection),
  setLanguage: (selection: Partial<LanguageSelection>) => dispatch(T.SET_LANGUAGE, selection),
  updateCurrency: (currency: CurrencyOption) => dispatch(T.UPDATE_CURRENCY, currency),
  updateLanguage: (language: LanguageOption) => dispatch(T.UPDATE_LANGAUGE, language),
  /** Adds a result to the recent searches, unless it is among them. */
  addSearchResults(entry: SearchResult) {
    const getRecent = () => AppStore.getState().initBoot.searchText;
    if (getRecent().some(({id}) => String(id) === String(entry.id))) return;
    dispatch(T.ADD_SEARCH_TEXT, entry);
    setItem('searchResult', getRecent());
  },
  deleteSearchResults() {
    removeItem('searchResult');
    dispatch(T.DELETE_SEARCH_TEXT, undefined);
  },
};
