import {arabic} from '../db/catalogue/menus/arabic';
import {requestLanguage} from '../db/languages';

const translationsByLanguage: Record<string, Readonly<Record<string, string>> | undefined> = {ar: arabic};

/** Returns the translations for the request's language, or undefined if there are none (as for English). */
export const translationsFor = (headers: Headers) => translationsByLanguage[requestLanguage(headers)];

/** Creates a `JSON.stringify` replacer that translates every known string in a response. */
export const createTranslator = (translations: Readonly<Record<string, string>>) =>
  function (this: {redirect_to?: unknown}, key: string, value: unknown): unknown {
    // The app compares `redirect_to` and the matching type title with fixed strings, so both stay
    // untranslated.
    if (typeof value !== 'string' || key === 'redirect_to' || value === this.redirect_to) return value;
    const paragraph = /^<p>(.*)\.<\/p>$/.exec(value)?.[1];
    if (paragraph !== undefined) return `<p>${translations[paragraph] ?? paragraph}.</p>`;
    return translations[value] ?? value;
  };
