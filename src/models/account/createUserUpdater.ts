import {Actions} from '@/actions/actions';
import type {UserRecord} from '@/domain/account/user';
import {getAuthToken} from '@/models/requests/rejectIfSessionChanged';
import {clearAttempt, currentAttempt, saveAttempt} from '@/store/attempt';
import {selectUser} from '@/store/selectors';
import {AppStore} from '@/store/store';

/**
 * Returns a function that updates the current user's record. It does nothing once the session has changed, so a
 * response that arrives after logout can't sign the user in again.
 */
export function createUserUpdater() {
  const token = getAuthToken();
  return (changes: Partial<UserRecord>) => {
    const user = selectUser(AppStore.getState());
    if (!user || user.auth_token !== token) return;
    // A pending payment attempt is stored under the user's e-mail and phone number, so move it to the new key.
    const attempt = currentAttempt();
    if (attempt) clearAttempt();
    Actions.updateProfile({...user, ...changes});
    if (attempt) saveAttempt(attempt);
  };
}
