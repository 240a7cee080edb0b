export type PathPart = string | number;
export type Query = Record<string, string | number | boolean | null | undefined>;

/** Slashes and spaces of a value that the back end wants to see as they are stay readable; what could break out is escaped. */
const escape = (value: PathPart | boolean) => encodeURIComponent(value);

/**
 * The one place where outside values enter an address. A value that is absent is left out of the query;
 * an empty one stays.
 */
export function buildPath(endpoint: string, parts: readonly PathPart[] = [], query: Query = {}): string {
  const path = [endpoint.replace(/\/$/, ''), ...parts.map(escape)].join('/');
  const pairs = Object.entries(query).flatMap(([name, value]) =>
    value === undefined || value === null ? [] : [`${escape(name)}=${escape(value).replace(/%2F/g, '/')}`],
  );
  return pairs.length ? `${path}?${pairs.join('&')}` : path;
}
