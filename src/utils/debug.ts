type LogValue = string | number | boolean | undefined;

/** Logs in development only. Never pass a URL with its query string, a token or personal data. */
export function debugLog(tag: string, details: Record<string, LogValue> = {}) {
  if (__DEV__ && process.env.NODE_ENV !== 'test') console.debug(tag, details);
}
