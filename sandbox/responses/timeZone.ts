/** The back end writes dates and times in the zone that a request names, or else in its own. */
export const requestTimeZone = (headers: Headers) => headers.get('timezone') || 'Europe/Zurich';
