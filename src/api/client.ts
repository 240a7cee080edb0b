import {buildSettings} from '@/config';
import {launch} from '@/platform/launch';
import {selectUser} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {debugLine} from '@/utils/debug';
import {toApiError} from './failure';
import {sessionHandler} from './session';

/** The back end's envelope. `status` is only a failure when it is exactly `false`. */
export type ApiResponse<Data = unknown> = {
  status?: unknown;
  message?: string;
  /** What the password calls say in place of a message. */
  success?: string;
  data: Data;
  error?: string;
};

export const API_BASE_URL = `${launch.origin ?? buildSettings.backEnd}/api/v1`;

/** On a line that has gone dead some phones would wait for ever. A picture may take its time. */
const PATIENCE = 60_000;

/** Sends one request. Completes once: with the envelope or with an `ApiError`. Nothing is retried. */
export async function send<Reply extends ApiResponse>(
  method: 'GET' | 'POST',
  path: string,
  headers: Record<string, string>,
  body?: unknown,
): Promise<Reply> {
  const token = selectUser(AppStore.getState())?.auth_token;
  const isForm = typeof FormData !== 'undefined' && body instanceof FormData;
  const leash = new AbortController();
  const timer = isForm ? undefined : setTimeout(() => leash.abort(), PATIENCE);
  const response = await fetch(API_BASE_URL + path, {
    method,
    headers: {
      accept: 'application/json',
      // A form gets its type, with the boundary, from the platform.
      ...(method === 'POST' && !isForm ? {'content-type': 'application/json'} : {}),
      ...headers,
      ...(token ? {authorization: token} : {}),
    },
    body: method === 'GET' ? undefined : isForm ? (body as FormData) : JSON.stringify(body ?? {}),
    signal: leash.signal,
  }).catch(() => undefined);
  const reply: unknown = await response?.json().catch(() => undefined);
  clearTimeout(timer);
  debugLine('api', {method, path: path.split('?')[0], status: response?.status});
  if (
    response?.ok &&
    typeof reply === 'object' &&
    reply !== null &&
    (reply as ApiResponse).status !== false
  ) {
    return reply as Reply;
  }
  const error = toApiError(response?.status, reply);
  if (error.kind === 'session') sessionHandler(token, error.message);
  throw error;
}
