import {ApiError} from '@/api/failure';
import {selectUser} from '@/store/selectors';
import {AppStore} from '@/store/store';

export const getAuthToken = () => selectUser(AppStore.getState())?.auth_token;

/**
 * An answer counts only for the user who asked: nobody else may find it in the app. Whatever is waited for before
 * something of a user's own is written goes through here.
 */
export async function rejectIfSessionChanged<Answer>(work: Promise<Answer>): Promise<Answer> {
  const token = getAuthToken();
  await work.catch(() => undefined);
  if (getAuthToken() !== token) throw new ApiError('session', '');
  return work;
}
