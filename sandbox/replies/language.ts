import {arabic} from '../world/catalogue/menus/arabic';
import {languages} from '../world/languages';

const tables: Record<string, Readonly<Record<string, string>> | undefined> = {ar: arabic};

/** The words in which somebody reads the town; none for the language in which it is written down. */
export const wordsFor = (headers: Headers) =>
  tables[languages.find(language => String(language.id) === headers.get('language'))?.sort_code ?? ''];

/** For `JSON.stringify`: puts every text that the words know into the reader's language, wherever it stands. */
export const translator = (words: Readonly<Record<string, string>>) =>
  function (this: {redirect_to?: unknown}, key: string, value: unknown): unknown {
    // The app compares where a tile leads, and what that kind is called.
    if (typeof value !== 'string' || key === 'redirect_to' || value === this.redirect_to) return value;
    const paragraph = /^<p>(.*)\.<\/p>$/.exec(value)?.[1];
    if (paragraph !== undefined) return `<p>${words[paragraph] ?? paragraph}.</p>`;
    return words[value] ?? value;
  };
