export type PathPart = string | number;
export type Query = Record<string, string | number | boolean | null | undefined>;

const escape = (value: PathPart | boolean) => encodeURIComponent(value);

/** Slashes are safe in a query string, and return URLs stay readable with them. */
const escapeInQuery = (value: PathPart | boolean) => escape(value).replaceAll('%2F', '/');

/**
 * Builds a request path with all values percent-encoded. Null and undefined query values are omitted; empty
 * strings are kept.
 */
export function buildPath(endpoint: string, parts: readonly PathPart[] = [], query: Query = {}): string {
  const path = [endpoint.replace(/\/$/, ''), ...parts.map(escape)].join('/');
  const pairs = Object.entries(query).flatMap(([name, value]) =>
    value === undefined || value === null ? [] : [`${escape(name)}=${escapeInQuery(value)}`],
  );
  return pairs.length ? `${path}?${pairs.join('&')}` : path;
}
