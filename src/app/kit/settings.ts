import type {TenantColours} from '@/domain/tenant/settings';
import {changeLaguage} from '@/languages/strings';
import {app} from '@/platform/app';
import {loadFonts} from '@/platform/fonts';
import {dispatch} from '@/store/store';

/** Sample tenant colours: a typical one, a dark one, and one too pale to read on white. */
const palettes: TenantColours[] = [
  {primary_color: '#E4572E', secondary_color: '#FFFFFF'},
  {primary_color: '#1B4D3E', secondary_color: '#FFFFFF'},
  {primary_color: '#FFD23F', secondary_color: '#FFFFFF'},
];

export const settingOptions = {
  dark: {'0': 'light', '1': 'dark'},
  language: {en: 'English', ar: 'العربية', de: 'Deutsch'},
  palette: {'0': 'red', '1': 'green', '2': 'yellow'},
  text: {'100': 'A', '150': 'A+'},
} as const;

export type Setting = keyof typeof settingOptions;

const query = new URLSearchParams(window.location.search);

export const getSetting = (name: Setting | 'section') => query.get(name) ?? '';

/** Reloads the page with one setting changed, because layout direction and text size are fixed at startup. */
export function setSetting(name: Setting | 'section', value: string) {
  query.set(name, value);
  window.location.search = query.toString();
}

/** Applies the URL's settings. Returns false if the page must first reload to switch direction. */
export function applySettings(): boolean {
  const isArabic = getSetting('language') === 'ar';
  if (isArabic !== app.isRTL()) {
    app.forceRTL(isArabic);
    window.location.reload();
    return false;
  }
  loadFonts();
  changeLaguage(getSetting('language') || 'en');
  dispatch('theme', getSetting('dark') === '1');
  dispatch('SET_CURRENCY', {primary_currency: {id: 1, symbol: '€', iso_code: 'EUR'}});
  dispatch('APP_INIT', {
    appData: {profile: {code: '', company_name: '', preferences: {is_hyperlocal: 1}}},
    themeColors: palettes[Number(getSetting('palette'))] ?? {},
    appStyle: {fontSizeData: {}, homePageLayout: 1, tabBarLayout: 1},
  });
  return true;
}
