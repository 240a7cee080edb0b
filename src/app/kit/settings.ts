import {app} from '@/platform/app';
import {loadFonts} from '@/platform/fonts';
import {put} from '@/store/store';
import {changeLaguage} from '@/languages/strings';
import type {TenantColours} from '@/domain/tenant/settings';

/** Tenants as they come: a usual one, a dark one, and one whose pale colour nobody can read on white. */
const dresses: TenantColours[] = [
  {primary_color: '#E4572E', secondary_color: '#FFFFFF'},
  {primary_color: '#1B4D3E', secondary_color: '#FFFFFF'},
  {primary_color: '#FFD23F', secondary_color: '#FFFFFF'},
];

export const choices = {
  dark: {'0': 'light', '1': 'dark'},
  language: {en: 'English', ar: 'العربية', de: 'Deutsch'},
  dress: {'0': 'red', '1': 'green', '2': 'yellow'},
  text: {'100': 'A', '150': 'A+'},
} as const;

export type Setting = keyof typeof choices;

const query = new URLSearchParams(window.location.search);

export const setting = (name: Setting | 'section') => query.get(name) ?? '';

/** The same page with one thing changed. Direction and letter size hold from the start, so the page opens afresh. */
export function change(name: Setting | 'section', value: string) {
  query.set(name, value);
  window.location.search = query.toString();
}

/** False when the page must first open once more, the other way round. */
export function applySettings(): boolean {
  const arabic = setting('language') === 'ar';
  if (arabic !== app.isRTL()) {
    app.forceRTL(arabic);
    window.location.reload();
    return false;
  }
  loadFonts();
  changeLaguage(setting('language') || 'en');
  put('theme', setting('dark') === '1');
  put('SET_CURRENCY', {primary_currency: {id: 1, symbol: '€', iso_code: 'EUR'}});
  put('APP_INIT', {
    appData: {profile: {code: '', company_name: '', preferences: {is_hyperlocal: 1}}},
    themeColors: dresses[Number(setting('dress'))] ?? {},
    appStyle: {fontSizeData: {}, homePageLayout: 1, tabBarLayout: 1},
  });
  return true;
}
