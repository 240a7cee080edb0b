import {ApiError} from '@/api/failure';
import {selectUser} from '@/store/selectors';
import {AppStore} from '@/store/store';

export const tokenNow = () => selectUser(AppStore.getState())?.auth_token;

/**
 * An answer counts only for the user who asked: nobody else may find it in the app. Whatever is waited for before
 * something of a user's own is written goes through here.
 */
export async function forAsker<Answer>(work: Promise<Answer>): Promise<Answer> {
  const token = tokenNow();
  await work.catch(() => undefined);
  if (tokenNow() !== token) throw new ApiError('session', '');
  return work;
}
