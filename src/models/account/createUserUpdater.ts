import {Actions} from '@/actions/actions';
import type {UserRecord} from '@/domain/account/user';
import {getAuthToken} from '@/models/requests/rejectIfSessionChanged';
import {keepAttempts} from '@/store/attempt';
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
    keepAttempts(() => Actions.updateProfile({...user, ...changes}));
  };
}
