/** Options read from the browser's URL, for development and tests. On native only `platform` is set. */
export type LaunchOptions = {
  /** `tenant=3`: use the sandbox tenant with that number. */
  tenantCode?: string;
  /** Set by `phone=ios` in the URL, which makes the browser simulate iOS. */
  platform: 'android' | 'ios';
  /** `as=customer`: start signed in to this sandbox account. */
  as?: string;
  /** `open=orderDetail&with={…}`: open this route with these params. */
  open?: string;
  with?: unknown;
  /** `preview=Loyalty`: open this screen, which has no route. */
  preview?: string;
  /** `link=…`: simulate a launch from this deep link. */
  link?: string;
  /** `update=1`: simulate an available update. */
  update?: boolean;
  /** `dark=1`, `language=ar`: for screenshots. `dark=system` follows the browser's colour scheme. */
  dark?: boolean | 'system';
  language?: string;
  /** Set in production web builds, where the back end is served from the page's own origin. */
  origin?: string;
};
