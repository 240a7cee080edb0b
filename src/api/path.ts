export type PathPart = string | number;
export type Query = Record<string, string | number | boolean | null | undefined>;

const escape = (value: PathPart | boolean) => encodeURIComponent(value);

/** Return addresses keep their slashes: in a query they cannot break out. */
const escapeInQuery = (value: PathPart | boolean) => escape(value).replaceAll('%2F', '/');

/**
 * The one place where outside values enter an address. A value that is absent is left out of the query;
 * an empty one stays.
 */
export function buildPath(endpoint: string, parts: readonly PathPart[] = [], query: Query = {}): string {
  const path = [endpoint.replace(/\/$/, ''), ...parts.map(escape)].join('/');
  const pairs = Object.entries(query).flatMap(([name, value]) =>
    value === undefined || value === null ? [] : [`${escape(name)}=${escapeInQuery(value)}`],
  );
  return pairs.length ? `${path}?${pairs.join('&')}` : path;
}
