import {ar} from './ar';
import {de} from './de';
import {en, type StringKey} from './en';
import {es} from './es';
import {extraStrings, type ExtraKey} from './extra';
import {fr} from './fr';
import {pt} from './pt';
import {ru} from './ru';
import {sv} from './sv';
import type {LanguageCode, StringTable} from './table';
import {tr} from './tr';
import {zh} from './zh';

export type {LanguageCode} from './table';

// Each entry is a function, so that a language's table is loaded only when that language is used.
const tables: Record<LanguageCode, () => StringTable> = {
  en: () => en,
  ar: () => ar,
  es: () => es,
  de: () => de,
  fr: () => fr,
  tr: () => tr,
  sv: () => sv,
  zh: () => zh,
  ru: () => ru,
  pt: () => pt,
};

let current: LanguageCode = 'en';

/** A tenant may offer a language that has no string table. The app then shows English. */
export const supportedLanguage = (code: string): LanguageCode =>
  code in tables ? (code as LanguageCode) : 'en';

/** All UI strings in the current language. */
export const Strings: Record<StringKey | ExtraKey, string> & {setLanguage(code: string | undefined): void} =
  // English is the prototype because spreading its 700 strings takes several milliseconds at launch.
  Object.assign(Object.create(en), extraStrings('en'), {
    /** An unknown code selects English. An empty or undefined code keeps the current language. */
    setLanguage(code: string | undefined) {
      if (!code || supportedLanguage(code) === current) return;
      current = supportedLanguage(code);
      Object.assign(Strings, tables[current](), extraStrings(current));
    },
  });

export const changeLaguage = (code: string | undefined) => Strings.setLanguage(code);

export const currentLanguage = (): LanguageCode => current;

/** Arabic is the only supported right-to-left language. */
export const isRightToLeft = (code: string | undefined) => code === 'ar';
