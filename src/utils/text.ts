const twoDigits = (n: number) => String(n).padStart(2, '0');

/** Seconds as minutes and seconds: 75 is 01:15. */
export const otpTimerCounter = (seconds: number) =>
  `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;

/** A piece of a link's path: 0 is the host. */
export const getUrlRoutes = (url: string, index: number): string | undefined =>
  url.replace(/^.*?:\/\//, '').split('/')[index];

/** What stands behind a link's question mark, still encoded. */
export const queryOf = (url: string): string => url.split('#')[0]!.split('?').slice(1).join('?');

/** A query value of a link, decoded: empty when the name stands without one, nothing when it is absent. */
export const getParameterByName = (name: string, url: string): string | undefined =>
  new URLSearchParams(queryOf(url)).get(name) ?? undefined;

/** What cannot be decoded or parsed counts as nothing. */
export function parseJson(text: string | null | undefined): unknown {
  try {
    return text ? JSON.parse(text) : null;
  } catch {
    return null;
  }
}

/**
 * Numbers, codes and e-mail addresses as machines read them. Arabic and Persian keyboards write digits, and the decimal
 * point, in signs of their own; text copied from an address book carries unseen marks of its direction.
 */
export const normalizeInput = (text: string) =>
  text
    .replace(/[\u200E\u200F\u202A-\u202E\u2066-\u2069]/g, '')
    .replace(/[٠-٩۰-۹]/g, digit => String(digit.charCodeAt(0) & 0xf))
    .replace('٫', '.');
