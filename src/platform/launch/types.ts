/** What the browser's address asks for, in development and tests. A phone asks for nothing. */
export type Launch = {
  /** `tenant=3`: the sandbox's tenant of that number. */
  tenantCode?: string;
  /** `phone=ios`: the browser plays an iPhone. */
  phone: 'android' | 'ios';
  /** `as=customer`: signed in from the start as this account of the sandbox. */
  as?: string;
  /** `open=orderDetail&with={…}`: this route first. */
  open?: string;
  with?: unknown;
  /** `link=…`: launched by this link. */
  link?: string;
  /** `update=1`: a new version is waiting. */
  update?: boolean;
  /** `dark=1`, `language=ar`: for pictures of screens. */
  dark?: boolean;
  language?: string;
  /** The back end stands where the page came from. */
  origin?: string;
};
