/** Thrown for a request that the app must never send. The sandbox responds with 422 and records it for tests. */
export class InvalidRequestError extends Error {
  override name = 'InvalidRequestError';
}

export type InvalidRequest = {method: string; path: string; reason: string};
