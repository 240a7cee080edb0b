import {ar, arSupplement} from './ar';
import {de, deSupplement} from './de';
import {en, type StringKey} from './en';
import {es, esSupplement} from './es';
import {extraStrings, type ExtraKey} from './extra';
import {fr, frSupplement} from './fr';
import {pt, ptSupplement} from './pt';
import {ru, ruSupplement} from './ru';
import {sv, svSupplement} from './sv';
import type {LanguageCode, SupplementalStrings} from './table';
import {tr, trSupplement} from './tr';
import {zh, zhSupplement} from './zh';

export type {LanguageCode} from './table';

// Each entry is a function, so that a language's table is loaded only when that language is used. A supplement
// holds the strings that the language's main table lacks.
const tables: Record<LanguageCode, () => SupplementalStrings> = {
  en: () => en,
  ar: () => ({...arSupplement, ...ar}),
  es: () => ({...esSupplement, ...es}),
  de: () => ({...deSupplement, ...de}),
  fr: () => ({...frSupplement, ...fr}),
  tr: () => ({...trSupplement, ...tr}),
  sv: () => ({...svSupplement, ...sv}),
  zh: () => ({...zhSupplement, ...zh}),
  ru: () => ({...ruSupplement, ...ru}),
  pt: () => ({...ptSupplement, ...pt}),
};

let current: LanguageCode = 'en';

/** A tenant may offer a language that has no string table. The app then shows English. */
export const supportedLanguage = (code: string): LanguageCode =>
  code in tables ? (code as LanguageCode) : 'en';

/** All UI strings in the current language. Missing translations fall back to English. */
export const Strings: Record<StringKey | ExtraKey, string> & {setLanguage(code: string | undefined): void} =
  // English is the prototype because spreading its 700 strings takes several milliseconds at launch.
  Object.assign(Object.create(en), extraStrings('en'), {
    /** An unknown code selects English. An empty or undefined code keeps the current language. */
    setLanguage(code: string | undefined) {
      if (!code || supportedLanguage(code) === current) return;
      current = supportedLanguage(code);
      Object.assign(Strings, en, tables[current](), extraStrings(current));
    },
  });

export const changeLaguage = (code: string | undefined) => Strings.setLanguage(code);

export const currentLanguage = (): LanguageCode => current;

/** Arabic is the only supported right-to-left language. */
export const isRightToLeft = (code: string | undefined) => code === 'ar';
