import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {RouteNames} from '@/routing/routes';
import {ActionTypes as T} from '@/store/actionTypes';
import {selectUser} from '@/store/selectors';
import {clearUserData, removeItem, type StorageKey} from '@/store/storage';
import {AppStore, put} from '@/store/store';
import {showAlert} from '@/utils/feedback/dialogs';

const usersOwn: StorageKey[] = [
  'cartItemCount',
  'saveUserAddress',
  'saveSelectedAddress',
  'walletData',
  'selectedTable',
];

/**
 * Signs the user out, with everything that was theirs: the next person must not see it, nor order to their
 * address. A guest loses nothing, so that "continue as guest" keeps the cart.
 */
export function userLogout() {
  const wasSignedIn = selectUser(AppStore.getState()) !== undefined;
  clearUserData();
  put(T.USER_LOGOUT, undefined);
  if (!wasSignedIn) return;
  usersOwn.forEach(removeItem);
  put(T.CART_ITEM_COUNT, {});
  put(T.SAVE_ALL_ADDRESS, []);
  put(T.SELECTED_ADDRESS, null);
  put(T.WALLET_DATA, null);
  put(T.PENDING_NOTIFICATIONS, []);
  put(T.IS_VENDOR_NOTIFICATIONS, false);
  put(T.STORE_SELECTED_VENDOR, null);
}

/**
 * The back end no longer knows the session. Only the answer to the token that is still in use ends it, so that
 * several calls of one session, or late ones of an older, end no more than that one.
 */
export function sessionHandler(token: string | undefined, message: string) {
  if (!token || token !== selectUser(AppStore.getState())?.auth_token) return;
  userLogout();
  openRoute(RouteNames.OUTER_SCREEN);
  showAlert(message, '', [{text: Strings.OK}]);
}
