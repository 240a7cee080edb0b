const twoDigits = (n: number) => String(n).padStart(2, '0');

/** Formats seconds as `mm:ss`: 75 becomes "01:15". */
export const otpTimerCounter = (seconds: number) =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;

/** Returns the query string without the "?", still encoded. */
export const getQueryString = (url: string): string => url.split('#')[0]!.split('?').slice(1).join('?');

/** Returns a decoded query parameter: an empty string if it has no value, undefined if it is absent. */
export const getParameterByName = (name: string, url: string): string | undefined =>
  new URLSearchParams(getQueryString(url)).get(name) ?? undefined;

/** Also encodes the five marks that `encodeURIComponent` leaves as they are. Signatures and form bodies need it. */
export const percentEncode = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, mark => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`);

/** Returns null for missing or invalid JSON. */
export function parseJson(text: string | null | undefined): unknown {
  try {
    return text ? JSON.parse(text) : null;
  } catch {
    return null;
  }
}

/** Removes case and accents, for a search: many people type "tiramisu" for "Tiramisù". */
export const foldText = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** These scripts are written without spaces, so each character counts as a word. `scx` includes the vowel mark "ー". */
const UNSPACED =
  /[\p{sc=Han}\p{scx=Hiragana}\p{scx=Katakana}\p{sc=Thai}\p{sc=Lao}\p{sc=Khmer}\p{sc=Myanmar}]/gu;

/** "12b" is one word, but "House3" is two: a floor in Chinese follows a Latin name without a space. */
const markWords = (text: string) =>
  text.replace(UNSPACED, ' $& ').replace(/\p{N}+[\p{L}\p{M}]*|[\p{L}\p{M}]+/gu, '<$&>');

/** Returns true if `text` contains `part` as whole words: "Main Street 12" doesn't contain "Main Street 1". */
export const containsWords = (text: string, part: string) => markWords(text).includes(markWords(part));

export const toLatinDigits = (text: string) =>
  text.replace(/[٠-٩۰-۹]/g, digit => String(digit.charCodeAt(0) & 0xf));

/**
 * Normalises a typed number, code or e-mail address. Arabic and Persian keyboards have their own digits and
 * decimal separator, and text pasted from the contacts app contains invisible direction marks.
 */
export const normalizeInput = (text: string) =>
  toLatinDigits(text)
    .replace(/[\u200E\u200F\u202A-\u202E\u2066-\u2069]/g, '')
    .replace('٫', '.');

/** Numbers from contacts repeat the calling code that the country button already shows, as in "+41 (0)79 123 45 67". */
export function removeCallingCode(text: string, callingCode: string | undefined) {
  const prefix = `+${callingCode}`;
  return text.trim().startsWith(prefix) ? text.trim().slice(prefix.length).replace('(0)', '') : text;
}
