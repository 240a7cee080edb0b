import {withTimeout} from './withTimeout';

/** Where an address leads in the end; nothing when that cannot be found out soon. */
export const resolveRedirects = (url: string): Promise<string | undefined> =>
  withTimeout(5000, signal => fetch(url, {signal})).then(
    response => response.url,
    () => undefined,
  );
