import {ar, arSpare} from './ar';
import {de, deSpare} from './de';
import {en, type StringKey} from './en';
import {es, esSpare} from './es';
import {extraTexts, type ExtraKey} from './extra';
import {fr, frSpare} from './fr';
import {pt, ptSpare} from './pt';
import {ru, ruSpare} from './ru';
import {sv, svSpare} from './sv';
import type {LanguageCode, SpareTexts} from './table';
import {tr, trSpare} from './tr';
import {zh, zhSpare} from './zh';

export type {LanguageCode} from './table';

// Functions, so that a language's texts are read only when it is used.
const tables: Record<LanguageCode, () => SpareTexts> = {
  en: () => en,
  ar: () => ({...arSpare, ...ar}),
  es: () => ({...esSpare, ...es}),
  de: () => ({...deSpare, ...de}),
  fr: () => ({...frSpare, ...fr}),
  tr: () => ({...trSpare, ...tr}),
  sv: () => ({...svSpare, ...sv}),
  zh: () => ({...zhSpare, ...zh}),
  ru: () => ({...ruSpare, ...ru}),
  pt: () => ({...ptSpare, ...pt}),
};

let current: LanguageCode = 'en';

/** Every text of the app in the current language. A text that the language lacks is read in English. */
export const Strings: Record<StringKey | ExtraKey, string> & {setLanguage(code: string | undefined): void} = {
  ...en,
  ...extraTexts('en'),
  /** A language without a table shows English; no code at all keeps the current language. */
  setLanguage(code) {
    if (!code) return;
    current = code in tables ? (code as LanguageCode) : 'en';
    Object.assign(Strings, en, tables[current](), extraTexts(current));
  },
};

export const changeLaguage = (code: string | undefined) => Strings.setLanguage(code);

export const currentLanguage = (): LanguageCode => current;

/** Arabic alone is written from right to left here. */
export const isRightToLeft = (code: string | undefined) => code === 'ar';
