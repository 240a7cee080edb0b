import {ApiError} from '@/api/apiError';
import {selectAuthToken} from '@/store/selectors';
import {AppStore} from '@/store/store';

export const getAuthToken = () => selectAuthToken(AppStore.getState());

/**
 * Rejects if the auth token changed while the request was in flight. Use it whenever a response leads to writing
 * user data, so that one user's data never reaches the next.
 */
export async function rejectIfSessionChanged<Result>(request: Promise<Result>): Promise<Result> {
  const token = getAuthToken();
  await request.catch(() => undefined);
  if (getAuthToken() !== token) throw new ApiError('session', '');
  return request;
}

/**
 * Returns `request` for later use. It rejects without sending anything if the auth token has changed by then, so that
 * what one user has entered is never sent for the next. A guest who has signed in meanwhile counts as the next user.
 */
export function forThisSession<Arguments extends unknown[], Result>(
  request: (...args: Arguments) => Promise<Result>,
) {
  const token = getAuthToken();
  return async (...args: Arguments): Promise<Result> => {
    if (getAuthToken() !== token) throw new ApiError('session', '');
    return request(...args);
  };
}
