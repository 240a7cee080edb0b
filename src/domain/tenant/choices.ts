import {isSet} from '@/domain/flag';
import type {
  AppInitPayload,
  AppSettings,
  CurrencyInfo,
  CurrencySelection,
  LanguageInfo,
  LanguageSelection,
} from './settings';

/** Returns the part of the tenant's settings that the app stores. */
export function initPayload(settings: AppSettings): AppInitPayload {
  const p = settings.profile.preferences;
  return {
    appData: settings,
    themeColors: {primary_color: p.primary_color, secondary_color: p.secondary_color},
    appStyle: {
      fontSizeData: {regular: p.regular_font, medium: p.medium_font, bold: p.bold_font},
      tabBarLayout: Number(p.tab_bar_style) || undefined,
      homePageLayout: Number(p.home_page_style) || undefined,
    },
    businessType: p.business_type,
  };
}

const sameId = (a: {id?: unknown}, b: {id?: unknown}) => a.id !== undefined && String(a.id) === String(b.id);

/**
 * Returns the tenant's currencies. The primary one is the user's selection if still offered, else the tenant's default.
 */
export function currencySelection(settings: AppSettings, selected?: CurrencyInfo): CurrencySelection {
  const offered = settings.currencies ?? [];
  const stillOffered = selected && offered.some(c => sameId(c.currency, selected)) ? selected : undefined;
  const primary = stillOffered ?? offered.find(c => isSet(c.is_primary))?.currency;
  if (offered.length && !primary) throw new Error('The tenant has no primary currency');
  return {
    all_currencies: offered.map(({currency}) => ({
      ...currency,
      label: currency.name ?? '',
      value: currency.name ?? '',
    })),
    primary_currency: primary,
  };
}

/** Returns the tenant's languages. The primary one follows the same rule as in `currencySelection`. */
export function languageSelection(settings: AppSettings, selected?: LanguageInfo): LanguageSelection {
  const offered = settings.languages ?? [];
  const stillOffered = selected && offered.some(l => sameId(l.language, selected)) ? selected : undefined;
  const primary = stillOffered ?? offered.find(l => isSet(l.is_primary))?.language;
  if (offered.length && !primary) throw new Error('The tenant has no primary language');
  return {
    all_languages: offered.map(({language}) => {
      const label = language.nativeName || language.name || '';
      return {...language, label, value: label};
    }),
    primary_language: primary,
  };
}
