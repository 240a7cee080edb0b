import {Strings} from '@/languages/strings';

type ApiErrorKind =
  /** No response arrived, or only a gateway's. The server may still have processed the request. */
  | 'offline'
  /** HTTP 5xx, or a response without its data. The server may still have processed the request. */
  | 'server'
  /** The server didn't process the request, and asks to repeat it later. */
  | 'busy'
  /** The session has ended. `sessionHandler` has already shown an alert. */
  | 'session'
  /** The product cannot be added until the cart is cleared. */
  | 'cartConflict'
  /** The server rejected the request; `message` says why. */
  | 'refused';

/** What every failed request rejects with. `message` is shown to the user. */
export class ApiError extends Error {
  override name = 'ApiError';
  constructor(
    readonly kind: ApiErrorKind,
    message: string,
    /** Extra details of a rejection, such as `variant_empty` from a variant lookup. */
    readonly data?: unknown,
  ) {
    super(message);
  }
}

type ErrorBody = {message?: unknown; error?: unknown; data?: unknown};

/** The texts of a failed validation come as a list, or as a list for each field. */
const asText = (value: unknown): string => {
  if (typeof value === 'string') return value;
  if (typeof value !== 'object' || value === null) return '';
  return Object.values(value).map(asText).filter(Boolean).join('\n');
};

/** Sent by a gateway or proxy while the server behind it may still be processing the request. */
const GATEWAY_ERRORS = [502, 503, 504];
/** Request timeout and too many requests. */
const BUSY_ERRORS = [408, 429];

/** Classifies a failed request, so that no other code has to read status codes or messages. */
export function toApiError(httpStatus: number | undefined, body: unknown, hadToken: boolean): ApiError {
  const {message, error, data} = (body ?? {}) as ErrorBody;
  const {alert, error: reason} = (message ?? {}) as {alert?: unknown; error?: unknown};
  const text = asText(reason) || asText(message) || asText(error);
  // Without a token there is no session to end, and so no alert: the caller shows the message.
  if (httpStatus === 401) return new ApiError(hadToken ? 'session' : 'refused', text);
  const hasResponse = httpStatus !== undefined && !GATEWAY_ERRORS.includes(httpStatus);
  if (!hasResponse || typeof body !== 'object' || body === null) {
    // An error page instead of an envelope. Sending the request again would not help.
    if (httpStatus === 404) return new ApiError('refused', Strings.UNEXPECTED_ERROR);
    return new ApiError('offline', text || Strings.NETWORK_ERROR); // a gateway may send a maintenance notice
  }
  if (Number(alert) === 1) return new ApiError('cartConflict', text, data);
  const kind = httpStatus >= 500 ? 'server' : BUSY_ERRORS.includes(httpStatus) ? 'busy' : 'refused';
  return new ApiError(kind, text || Strings.NETWORK_ERROR, data);
}

/** Returns the part of a response that the caller cannot do without. If it is missing, the request has failed. */
export function requireData<Data>(data: Data | null | undefined): Data {
  if (data === null || data === undefined) throw new ApiError('server', Strings.UNEXPECTED_ERROR);
  return data;
}

/** Returns the message to show for any error. Only an `ApiError` has one that is written for users. */
export function errorMessage(error: unknown): string {
  return error instanceof ApiError ? error.message || Strings.NETWORK_ERROR : Strings.UNEXPECTED_ERROR;
}
