import {isSet} from '@/domain/flag';
import type {
  AppInitPayload,
  AppSettings,
  CurrencyInfo,
  CurrencySelection,
  LanguageInfo,
  LanguageSelection,
} from './settings';

/** What the app keeps of the tenant's settings. */
export function initPayload(settings: AppSettings): AppInitPayload {
  const p = settings.profile.preferences;
  return {
    appData: settings,
    themeColors: {primary_color: p.primary_color, secondary_color: p.secondary_color},
    appStyle: {
      fontSizeData: {regular: p.regular_font, medium: p.medium_font, bold: p.bold_font},
      tabBarLayout: p.tab_bar_style,
      homePageLayout: p.home_page_style,
    },
    businessType: p.business_type,
  };
}

const sameId = (a: {id?: unknown}, b: {id?: unknown}) => a.id !== undefined && String(a.id) === String(b.id);

/** The currencies on offer, with the user's own choice while the tenant still has it, else the tenant's. */
export function currencySelection(settings: AppSettings, chosen?: CurrencyInfo): CurrencySelection {
  const offered = settings.currencies ?? [];
  const kept = chosen && offered.some(c => sameId(c.currency, chosen)) ? chosen : undefined;
  const primary = kept ?? offered.find(c => isSet(c.is_primary))?.currency;
  if (!primary) throw new Error('The tenant has no primary currency');
  return {
    all_currencies: offered.map(({currency}) => ({
      ...currency,
      label: currency.name ?? '',
      value: currency.name ?? '',
    })),
    primary_currency: primary,
  };
}

/** The languages on offer, chosen by the same rule. */
export function languageSelection(settings: AppSettings, chosen?: LanguageInfo): LanguageSelection {
  const offered = settings.languages ?? [];
  const kept = chosen && offered.some(l => sameId(l.language, chosen)) ? chosen : undefined;
  const primary = kept ?? offered.find(l => isSet(l.is_primary))?.language;
  if (!primary) throw new Error('The tenant has no primary language');
  return {
    all_languages: offered.map(({language}) => {
      const label = language.nativeName || language.name || '';
      return {...language, label, value: label};
    }),
    primary_language: primary,
  };
}
