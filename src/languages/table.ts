import type {StringKey} from './en';

export type LanguageCode = 'en' | 'ar' | 'es' | 'de' | 'fr' | 'tr' | 'sv' | 'zh' | 'ru' | 'pt';

/** One language's strings. `Missing` lists the keys that come from its supplement or fall back to English. */
export type StringTable<Missing extends StringKey = never> = Record<Exclude<StringKey, Missing>, string>;

/** Strings that the language's main table lacks. */
export type SupplementalStrings = Partial<Record<StringKey, string>>;

/** Strings by key, each in every language. */
export type Translations = Record<string, Record<LanguageCode, string>>;
