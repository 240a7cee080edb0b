import type {StringKey} from './en';

export type LanguageCode = 'en' | 'ar' | 'es' | 'de' | 'fr' | 'tr' | 'sv' | 'zh' | 'ru' | 'pt';

export type StringTable = Record<StringKey, string>;

/** Strings by key, each in every language. */
export type Translations = Record<string, Record<LanguageCode, string>>;
