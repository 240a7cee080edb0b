import {Actions} from '@/actions/actions';
import {getAuthToken} from '@/api/rejectIfSessionChanged';
import type {UserRecord} from '@/domain/account/user';
import {selectUser} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {keepUnfinished} from './keepUnfinished';

type UserChanges = {[Field in keyof UserRecord]?: UserRecord[Field] | null};

/**
 * Returns a function that updates the current user's record and returns the new one. Fields that a response lacks or
 * sends as null keep their value. Once the session has changed it does nothing, so a response that arrives after logout
 * can't sign the user in again.
 */
export function createUserUpdater() {
  const token = getAuthToken();
  return (changes: UserChanges): UserRecord | undefined => {
    const user = selectUser(AppStore.getState());
    if (!user || user.auth_token !== token) return undefined;
    const known = Object.entries(changes).filter(([, value]) => value !== null && value !== undefined);
    const updated: UserRecord = {...user, ...Object.fromEntries(known)};
    keepUnfinished(() => Actions.updateProfile(updated));
    return updated;
  };
}
