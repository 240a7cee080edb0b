import {Actions} from '@/actions/actions';
import type {UserRecord} from '@/domain/account/user';
import {currentAttempt, saveAttempt} from '@/store/attempt';
import {selectUser} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {getAuthToken} from '@/models/requests/rejectIfSessionChanged';

/** Changes the record of whoever is signed in now. An answer that comes after they have left signs nobody in again. */
export function createUserUpdater() {
  const token = getAuthToken();
  return (changes: Partial<UserRecord>) => {
    const user = selectUser(AppStore.getState());
    if (!user || user.auth_token !== token) return;
    // A payment under way is kept under the user's e-mail address and phone number: it moves along.
    const attempt = currentAttempt();
    if (attempt) saveAttempt(undefined);
    Actions.updateProfile({...user, ...changes});
    if (attempt) saveAttempt(attempt);
  };
}
