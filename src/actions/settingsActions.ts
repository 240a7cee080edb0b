import {ApiEndpoints as E} from '@/api/endpoints';
import {get, post} from '@/api/endpoint';
import type {SearchResult} from '@/domain/catalogue/product';
import {currencySelection, initPayload, languageSelection} from '@/domain/tenant/choices';
import type {
  AppSettings,
  CurrencyOption,
  CurrencySelection,
  LanguageOption,
  LanguageSelection,
} from '@/domain/tenant/settings';
import {changeLaguage, currentLanguage, isRightToLeft} from '@/languages/strings';
import {app} from '@/platform/app';
import {ActionTypes as T} from '@/store/actionTypes';
import {selectLanguage} from '@/store/selectors';
import {removeItem, setItem} from '@/store/storage';
import {AppStore, put} from '@/store/store';

const loadSettings = post<Record<string, never>, AppSettings>(E.APP_INITIAL_SETTINGS, ['code']);

const same = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/**
 * Texts and writing direction change together. Before anything is drawn in a language the texts can simply be
 * changed; afterwards, and always for another direction, the app starts anew.
 */
function showLanguage(code: string | undefined, firstStart: boolean) {
  if (!code) return;
  const turns = isRightToLeft(code) !== app.isRTL();
  if (code === currentLanguage() && !turns) return;
  setItem('language', code);
  app.forceRTL(isRightToLeft(code));
  if (firstStart && !turns) changeLaguage(code);
  else app.restart();
}

/**
 * Asks the back end for whom this app is, and dresses it accordingly. The user's currency and language stay as
 * long as the tenant offers them. A failure changes nothing.
 */
async function initApp() {
  const known = selectLanguage(AppStore.getState());
  const reply = await loadSettings({}, {language: known && String(known.id)});
  // Read only now: somebody may have chosen others while the answer was on its way.
  const {initBoot} = AppStore.getState();
  const payload = initPayload(reply.data);
  const currencies = currencySelection(reply.data, initBoot.currencies.primary_currency);
  const languages = languageSelection(reply.data, initBoot.languages.primary_language);
  setItem('setPrimaryCurrent', currencies);
  setItem('setPrimaryLanguage', languages);
  setItem('appData', payload);
  // Equal settings redraw nothing.
  if (!same(initBoot.currencies, currencies)) put(T.SET_CURRENCY, currencies);
  if (!same(initBoot.languages, languages)) put(T.SET_LANGUAGE, languages);
  if (!same(initBoot.appData, payload.appData)) put(T.APP_INIT, payload);
  showLanguage(languages.primary_language.sort_code, known === undefined);
  return reply;
}

export const settingsActions = {
  initApp,
  getCmsPageDetail: post<{page_id: number}>(E.CMS_PAGE_DETAIL, ['base']),
  getListOfAllCmsLinks: get(E.LIST_OF_CMS, ['base']),
  saveShortCode(code: string) {
    setItem('saveShortCode', code);
    put(T.SAVE_SHORT_CODE, code);
  },
  setAppTheme(dark: boolean) {
    setItem('theme', JSON.stringify(dark));
    put(T.THEME, dark);
  },
  setToggle(followsPhone: boolean) {
    setItem('istoggle', JSON.stringify(followsPhone));
    put(T.THEME_TOGGLE, followsPhone);
  },
  setCurrentcy: (selection: Partial<CurrencySelection>) => put(T.SET_CURRENCY, selection),
  setLanguage: (selection: Partial<LanguageSelection>) => put(T.SET_LANGUAGE, selection),
  updateCurrency: (currency: CurrencyOption) => put(T.UPDATE_CURRENCY, currency),
  updateLanguage: (language: LanguageOption) => put(T.UPDATE_LANGAUGE, language),
  addSearchResults: (entry: SearchResult) => put(T.ADD_SEARCH_TEXT, entry),
  deleteSearchResults() {
    removeItem('searchResult');
    put(T.DELETE_SEARCH_TEXT, undefined);
  },
};
