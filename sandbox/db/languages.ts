/**
 * Lists the languages and finds the one a request asks for by the id in its `language` header,
 * falling back to English. Ids follow the table's order, so inserting an entry anywhere but the
 * end renumbers those after it.
 */
const TABLE: Record<string, [name: string, nativeName: string]> = {
  en: ['English', 'English'],
  ar: ['Arabic', 'العربية'],
  es: ['Spanish', 'Español'],
  de: ['German', 'Deutsch'],
  fr: ['French', 'Français'],
  tr: ['Turkish', 'Türkçe'],
  sv: ['Swedish', 'Svenska'],
  zh: ['Chinese', '中文'],
  ru: ['Russian', 'Русский'],
  pt: ['Portuguese', 'Português'],
};

export const languages = Object.entries(TABLE).map(([sort_code, [name, nativeName]], i) => ({
  id: i + 1,
  name,
  nativeName,
  sort_code,
}));

export const requestLanguage = (headers: Headers) =>
  languages.find(language => String(language.id) === headers.get('language'))?.sort_code ?? 'en';
