import {Actions} from '@/actions/actions';
import type {AuthDeviceFields} from '@/domain/account/requests';
import {missingVerification} from '@/domain/account/verification';
import {Strings} from '@/languages/strings';
import {fetchCart} from '@/models/cart/cartRequests';
import {device} from '@/platform/device';
import {hasSessionExpired, takeRoutes} from '@/routing/interruptedScreens';
import {resetRoutes} from '@/routing/navigate';
import {selectUser} from '@/store/selectors';
import {getText} from '@/store/storage';
import {AppStore} from '@/store/store';
import {showConfirm} from '@/utils/feedback/dialogs';

/** Returns the device fields sent with every sign-in request, so that the back end can send push notifications. */
export const getAuthDeviceFields = (): AuthDeviceFields => ({
  device_type: device.platform,
  device_token: device.uniqueId,
  fcm_token: getText('fcmToken') || device.uniqueId,
});

/**
 * Opens the app for the user who has just signed in, or for a guest, with the verification screen on top if anything is
 * unverified. Reloads the cart badge, because the cart may be a different one now.
 */
export function enterApp({skipsVerification = false} = {}) {
  const user = selectUser(AppStore.getState());
  const routes = takeRoutes(user);
  const needsVerification = !skipsVerification && missingVerification(user).length > 0;
  resetRoutes(needsVerification ? [...routes, {name: 'verifyAccount'}] : routes);
  fetchCart(undefined, {groups: ['device']}).catch(() => undefined);
}

/** Asks first if that gives up what the user was doing when their session expired. */
export async function enterAsGuest() {
  const buttons = {no: Strings.CANCEL, yes: Strings.GUEST_LOGIN};
  if (hasSessionExpired() && !(await showConfirm('', Strings.LOST_WITHOUT_LOGIN, buttons))) return;
  Actions.userLogout();
  enterApp();
}
