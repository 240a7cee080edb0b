import {ApiError} from '@/api/failure';
import {selectUser} from '@/store/selectors';
import {AppStore} from '@/store/store';

export const tokenNow = () => selectUser(AppStore.getState())?.auth_token;

/**
 * An answer counts only for the user who asked. When somebody else has come meanwhile, what was noted waits for the
 * first one's next sign-in. Whatever is waited for between reading a note and writing it goes through here.
 */
export async function forAsker<Answer>(work: Promise<Answer>): Promise<Answer> {
  const token = tokenNow();
  await work.catch(() => undefined);
  if (tokenNow() !== token) throw new ApiError('session', '');
  return work;
}
