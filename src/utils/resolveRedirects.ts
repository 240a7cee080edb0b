import {withTimeout} from './withTimeout';

const REDIRECT_TIMEOUT_MS = 5000;

/** Follows redirects and returns the final URL, or undefined on an error or timeout. */
export const resolveRedirects = (url: string): Promise<string | undefined> =>
  withTimeout(REDIRECT_TIMEOUT_MS, signal => fetch(url, {signal})).then(
    response => response.url,
    () => undefined,
  );
