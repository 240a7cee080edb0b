import {Actions} from '@/actions/actions';
import type {AuthDeviceFields} from '@/domain/account/requests';
import type {UserRecord} from '@/domain/account/user';
import {missingVerification} from '@/domain/account/verification';
import {getActiveTab, resetTo} from '@/routing/navigate';
import {device} from '@/platform/device';
import {selectSignedIn} from '@/store/selectors';
import {getText} from '@/store/storage';
import {AppStore} from '@/store/store';

/** Goes with everything that signs in, so that the back end knows where this person's messages go. */
export const thisPhone = (): AuthDeviceFields => ({
  device_type: device.platform,
  device_token: device.uniqueId,
  fcm_token: getText('fcmToken') || device.uniqueId,
});

/**
 * The way in for everybody, user or guest: fresh tabs in place of all that was open. Whoever still has to verify
 * something is asked on top of them. The badge follows, since the cart may now be another one.
 *
 * Who signs in on the way to paying goes on with the cart; everybody else begins at home.
 */
export function enterApp(user?: UserRecord) {
  const isPaying = selectSignedIn(AppStore.getState()) && getActiveTab() === 'Cart';
  const tab = isPaying ? {screen: 'Cart'} : undefined;
  resetTo('tabRoutes', tab, missingVerification(user).length ? 'verifyAccount' : undefined);
  Actions.getCartDetail().then(Actions.cartItemQty, () => undefined);
}
