import {buildSettings} from '@/config';
import {launch} from '@/platform/launch';
import {selectAuthToken} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {debugLog} from '@/utils/debug';
import {withTimeout} from '@/utils/withTimeout';
import {toApiError} from './apiError';
import {holdsUpCart} from './endpoints';
import {normaliseLists} from './normaliseLists';
import {sessionHandler} from './session';

/** The response envelope. Only a `status` of exactly `false` means failure. */
export type ApiResponse<Data = unknown> = {
  status?: unknown;
  message?: string;
  /** The password endpoints send this instead of `message`. */
  success?: string;
  /** The upload of a ride's photo sends its reference here instead of in `data`. */
  image?: unknown;
  /** Even a successful response may lack it. A caller that needs it uses `requireData`. */
  data?: Data | null;
  error?: string;
};

const API_BASE_URL = `${launch.origin ?? buildSettings.backEnd}/api/v1`;

const REQUEST_TIMEOUT_MS = 60_000;
const CART_TIMEOUT_MS = 15_000;
/** Multipart bodies carry images, which are slow on a weak connection. */
const UPLOAD_TIMEOUT_MS = 300_000;

function timeoutFor(path: string, isForm: boolean) {
  if (isForm) return UPLOAD_TIMEOUT_MS;
  return holdsUpCart(path) ? CART_TIMEOUT_MS : REQUEST_TIMEOUT_MS;
}

/** Sends one request, without retries. Resolves with the envelope or rejects with an `ApiError`. */
export async function sendRequest<Envelope extends ApiResponse>(
  method: 'GET' | 'POST' | 'PUT' | 'DELETE',
  path: string,
  headers: Record<string, string>,
  body?: unknown,
): Promise<Envelope> {
  const token = selectAuthToken(AppStore.getState());
  const hasBody = method === 'POST' || method === 'PUT';
  const isForm = body instanceof FormData;
  const request: RequestInit = {
    method,
    headers: {
      accept: 'application/json',
      // For multipart bodies, fetch sets the content type itself, including the boundary.
      ...(hasBody && !isForm ? {'content-type': 'application/json'} : {}),
      ...headers,
      ...(token ? {authorization: token} : {}),
    },
    body: !hasBody ? undefined : isForm ? body : JSON.stringify(body ?? {}),
  };
  const {response, json} = await withTimeout(timeoutFor(path, isForm), async signal => {
    const response = await fetch(API_BASE_URL + path, {...request, signal}).catch(() => undefined);
    return {response, json: (await response?.json().catch(() => undefined)) as unknown};
  });
  debugLog('api', {method, path: path.split('?')[0], status: response?.status});
  if (response?.ok && typeof json === 'object' && json !== null && (json as ApiResponse).status !== false) {
    return normaliseLists(json) as Envelope;
  }
  const error = toApiError(response?.status, json, Boolean(token));
  if (error.kind === 'session') sessionHandler(token, error.message);
  throw error;
}
