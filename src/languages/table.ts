import type {StringKey} from './en';

export type LanguageCode = 'en' | 'ar' | 'es' | 'de' | 'fr' | 'tr' | 'sv' | 'zh' | 'ru' | 'pt';

/** One language's texts. `Lacks` names the keys that the language leaves to its spare texts or to English. */
export type StringTable<Lacks extends StringKey = never> = Record<Exclude<StringKey, Lacks>, string>;

/** Texts for keys that the language's own table lacks but the app reads. */
export type SpareTexts = Partial<Record<StringKey, string>>;
