import {Strings} from '@/languages/strings';

export type FailureKind =
  /** No answer came. What was asked may have been done all the same. */
  | 'offline'
  /** The back end broke down over it. Here too it may have been done all the same. */
  | 'broken'
  /** The session has ended; the person has been told. */
  | 'session'
  /** The cart holds things that cannot go together with the new one: it can be cleared first. */
  | 'cartConflict'
  /** The back end said no, and why. */
  | 'refused';

/** The one form of every failed request. `message` is what a person is shown. */
export class ApiError extends Error {
  override name = 'ApiError';
  constructor(
    readonly kind: FailureKind,
    message: string,
    /** Some refusals say more: a variant look-up tells that there is no such variant. */
    readonly data?: unknown,
  ) {
    super(message);
  }
}

type FailedBody = {message?: unknown; error?: unknown; data?: unknown};

const text = (value: unknown) => (typeof value === 'string' ? value : '');

/** A gateway gives up with these, while the back end behind it may still be at work. */
const GATEWAY_FAILURES = [502, 503, 504];

/** Gives a failure its kind. After this nobody looks at status codes or message texts. */
export function toApiError(httpStatus: number | undefined, body: unknown): ApiError {
  const {message, error, data} = (body ?? {}) as FailedBody;
  if (httpStatus === 401) return new ApiError('session', text(message) || text(error));
  const isAnswered = httpStatus !== undefined && !GATEWAY_FAILURES.includes(httpStatus);
  if (!isAnswered || typeof body !== 'object' || body === null) {
    return new ApiError('offline', Strings.NETWORK_ERROR);
  }
  if (typeof message === 'object' && message !== null) {
    const {alert, error: reason} = message as {alert?: unknown; error?: unknown};
    return new ApiError(Number(alert) === 1 ? 'cartConflict' : 'refused', text(reason) || text(error), data);
  }
  return new ApiError(
    httpStatus >= 500 ? 'broken' : 'refused',
    text(message) || text(error) || Strings.NETWORK_ERROR,
    data,
  );
}

/** What to tell a person of any failure. */
export const errorText = (error: unknown): string =>
  error instanceof Error && error.message ? error.message : Strings.NETWORK_ERROR;
