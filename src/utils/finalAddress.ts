import {within} from './within';

/** Where an address leads in the end; nothing when that cannot be found out soon. */
export const finalAddress = (url: string): Promise<string | undefined> =>
  within(5000, signal => fetch(url, {signal})).then(
    response => response.url,
    () => undefined,
  );
