import {Actions} from '@/actions/actions';
import type {AuthDeviceFields} from '@/domain/account/requests';
import {missingVerification} from '@/domain/account/verification';
import {fetchCart} from '@/models/cart/cartRequests';
import {device} from '@/platform/device';
import {getInterruptedScreens} from '@/routing/interruptedScreens';
import {getActiveTab, resetRoutes} from '@/routing/navigate';
import {selectUser} from '@/store/selectors';
import {getText} from '@/store/storage';
import {AppStore} from '@/store/store';

/** Returns the device fields sent with every sign-in request, so that the back end can send push notifications. */
export const getAuthDeviceFields = (): AuthDeviceFields => ({
  device_type: device.platform,
  device_token: device.uniqueId,
  fcm_token: getText('fcmToken') || device.uniqueId,
});

/**
 * Resets navigation to the tabs, for the user who has just signed in or a guest, with the verification screen on top if
 * anything is unverified. Reloads the cart badge, because the cart may be a different one now.
 *
 * A user who signed in from the cart tab or while entering something returns there; everyone else starts on the home
 * tab.
 */
export function enterApp({skipsVerification = false} = {}) {
  const user = selectUser(AppStore.getState());
  const tab = user && getActiveTab() === 'Cart' ? {screen: 'Cart'} : undefined;
  const routes = (user && getInterruptedScreens(user)) || [{name: 'tabRoutes', params: tab}];
  const needsVerification = !skipsVerification && missingVerification(user).length > 0;
  resetRoutes(needsVerification ? [...routes, {name: 'verifyAccount'}] : routes);
  fetchCart(undefined, {groups: ['device']}).catch(() => undefined);
}

export function enterAsGuest() {
  Actions.userLogout();
  enterApp();
}
