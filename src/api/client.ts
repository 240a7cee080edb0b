import {buildSettings} from '@/config';
import {launch} from '@/platform/launch';
import {selectUser} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {debugLine} from '@/utils/debug';
import {withTimeout} from '@/utils/withTimeout';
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

const PATIENCE = 60_000;
/** A form carries pictures, and they may take their time. */
const PATIENCE_FOR_FORMS = 300_000;

/** Sends one request. Completes once: with the envelope or with an `ApiError`. Nothing is retried. */
export async function send<Reply extends ApiResponse>(
  method: 'GET' | 'POST',
  path: string,
  headers: Record<string, string>,
  body?: unknown,
): Promise<Reply> {
  const token = selectUser(AppStore.getState())?.auth_token;
  const isForm = typeof FormData !== 'undefined' && body instanceof FormData;
  const request: RequestInit = {
    method,
    headers: {
      accept: 'application/json',
      // A form gets its type, with the boundary, from the platform.
      ...(method === 'POST' && !isForm ? {'content-type': 'application/json'} : {}),
      ...headers,
      ...(token ? {authorization: token} : {}),
    },
    body: method === 'GET' ? undefined : isForm ? (body as FormData) : JSON.stringify(body ?? {}),
  };
  const {response, reply} = await withTimeout(isForm ? PATIENCE_FOR_FORMS : PATIENCE, async signal => {
    const response = await fetch(API_BASE_URL + path, {...request, signal}).catch(() => undefined);
    return {response, reply: (await response?.json().catch(() => undefined)) as unknown};
  });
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
