type Fact = string | number | boolean | undefined;

/** Development only, and only plain facts: never an address with its query, a token or a person's data. */
export function debugLine(tag: string, facts: Record<string, Fact> = {}) {
  if (__DEV__ && process.env.NODE_ENV !== 'test') console.debug(tag, facts);
}
