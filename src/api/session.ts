import {isSet} from '@/domain/flag';
import {Strings} from '@/languages/strings';
import {openLandingScreen} from '@/routing/interruptedScreens';
import {openRoute} from '@/routing/navigate';
import {ActionTypes as T} from '@/store/actionTypes';
import {
  selectHomeData,
  selectHomeQueryKey,
  selectLocation,
  selectProfile,
  selectServiceMode,
  selectUser,
} from '@/store/selectors';
import {clearUserData, removeItem, setItem, userStorageKeys} from '@/store/storage';
import {AppStore, dispatch} from '@/store/store';
import {userKey} from '@/store/userKey';
import {showAlert} from '@/utils/feedback/dialogs';

/**
 * Signs the user out and removes their data, so that the next user neither sees it nor orders to their address.
 * For a guest nothing is removed: "continue as guest" keeps the cart.
 */
export function userLogout() {
  const wasSignedIn = selectUser(AppStore.getState()) !== undefined;
  clearUserData();
  if (!wasSignedIn) return;
  userStorageKeys.forEach(removeItem);
  dispatch(T.USER_LOGOUT, undefined);
  setItem('location', selectLocation(AppStore.getState())); // only a personal one has been cleared
}

/**
 * Handles HTTP 401. Only a response to the current token ends the session, so parallel requests show one alert and
 * a late response from an earlier session is ignored.
 */
export function sessionHandler(token: string | undefined, message: string) {
  const state = AppStore.getState();
  const user = selectUser(state);
  if (!token || token !== user?.auth_token) return;
  userLogout();
  // New orders for their store still arrive. Until their home page has loaded, they may own one.
  const {is_admin, queryKey} = selectHomeData(state);
  const isCustomer = !isSet(is_admin) && queryKey === selectHomeQueryKey(state, selectServiceMode(state));
  if (!isCustomer) setItem('expiredUser', userKey(user));
  // Until the tenant's settings have loaded, the start screen has to stay open.
  if (selectProfile(state)) openLandingScreen(user);
  else openRoute('outerScreen');
  showAlert(message || Strings.UNAUTHORIZED_MESSAGE, '', [{text: Strings.OK}]);
}
