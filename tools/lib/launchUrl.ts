/** The query parameters that the browser build reads at launch. */
export type LaunchParams = {
  tenant?: number;
  /** The sandbox account to sign in with, or `guest`. */
  as?: string;
  /** The route to open, and its params. */
  open?: string;
  /** A screen without a route, to open instead. */
  preview?: string;
  with?: object;
  language?: string;
  dark?: boolean | 'system';
  /** The platform to imitate. */
  phone?: 'android' | 'ios';
};

/** Returns the relative URL that launches the app with these params. */
export function launchUrl({tenant = 1, with: routeParams, ...rest}: LaunchParams = {}): string {
  const query = new URLSearchParams({tenant: String(tenant)});
  for (const [name, value] of Object.entries({...rest, with: routeParams && JSON.stringify(routeParams)})) {
    if (value) query.set(name, value === true ? '1' : value);
  }
  return `/?${query}`;
}
