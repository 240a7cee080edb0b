import {Actions} from '@/actions/actions';
import type {AuthDeviceFields} from '@/domain/account/requests';
import type {UserRecord} from '@/domain/account/user';
import {missingVerification} from '@/domain/account/verification';
import {fetchCart} from '@/models/cart/cartRequests';
import {device} from '@/platform/device';
import {getActiveTab, resetRoutes} from '@/routing/navigate';
import {selectSignedIn} from '@/store/selectors';
import {getText} from '@/store/storage';
import {AppStore} from '@/store/store';
import {getInterruptedBooking} from './interruptedBooking';

/** Returns the device fields sent with every sign-in request, so that the back end can send push notifications. */
export const getAuthDeviceFields = (): AuthDeviceFields => ({
  device_type: device.platform,
  device_token: device.uniqueId,
  fcm_token: getText('fcmToken') || device.uniqueId,
});

/**
 * Resets navigation to the tabs, for a user or a guest, with the verification screen on top if anything is unverified.
 * Reloads the cart badge, because the cart may be a different one now.
 *
 * A user who signed in from the cart tab or during a booking returns there; everyone else starts on the home tab.
 */
export function enterApp(user?: UserRecord) {
  const isSignedIn = selectSignedIn(AppStore.getState());
  const tab = isSignedIn && getActiveTab() === 'Cart' ? {screen: 'Cart'} : undefined;
  const routes = (isSignedIn && getInterruptedBooking()) || [{name: 'tabRoutes', params: tab}];
  resetRoutes(missingVerification(user).length ? [...routes, {name: 'verifyAccount'}] : routes);
  fetchCart(undefined, {groups: ['device']}).catch(() => undefined);
}

export function enterAsGuest() {
  Actions.userLogout();
  enterApp();
}
