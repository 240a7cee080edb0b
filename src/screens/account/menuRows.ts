import {isSet} from '@/domain/flag';
import type {StringKey} from '@/languages/en';
import {device} from '@/platform/device';
import {openRoute} from '@/routing/navigate';
import {selectHomeData, selectLayout, selectPreferences, selectSignedIn} from '@/store/selectors';
import type {RootState} from '@/store/store';
import type {ImageMap} from '@/theme/images';
import {shareApp} from './shareApp';

export type MenuRow = {
  label: StringKey;
  icon: keyof typeof ImageMap;
  /** Omit it to show the row to everyone. */
  isVisible?: (state: RootState) => boolean;
  onPress: () => void;
};

/** The taxi design has no vendors to order from. */
const canOrder = (state: RootState) => selectSignedIn(state) && selectLayout(state) !== 4;

const canSubscribe = (state: RootState) =>
  selectSignedIn(state) && Number(selectPreferences(state).subscription_mode) === 1;

const isStoreOwner = (state: RootState) => canOrder(state) && isSet(selectHomeData(state).is_admin);

/** Receipt printing is supported on Android only. */
const canPrint = (state: RootState) => canOrder(state) && device.platform === 'android';

/** The rows of the account menu. Designs differ only in their order and appearance. */
export const menuRows: readonly MenuRow[] = [
  {label: 'MY_PROFILE', icon: 'icProfile', isVisible: selectSignedIn, onPress: () => openRoute('myProfile')},
  {label: 'MY_ORDERS', icon: 'myOrder', isVisible: canOrder, onPress: () => openRoute('myOrders')},
  {
    label: 'SUBSCRIPTION',
    icon: 'myOrder',
    isVisible: canSubscribe,
    onPress: () => openRoute('subscriptions'),
  },
  {label: 'LOYALTYPOINTS', icon: 'myOrder', isVisible: selectSignedIn, onPress: () => openRoute('loyalty')},
  {label: 'WALLET', icon: 'wallet', isVisible: selectSignedIn, onPress: () => openRoute('wallet')},
  {label: 'WISHLIST', icon: 'fav', isVisible: canOrder, onPress: () => openRoute('wishlist')},
  {label: 'LINKS', icon: 'about', onPress: () => openRoute('cmslinks')},
  {label: 'SHARE_APP', icon: 'share', isVisible: selectSignedIn, onPress: shareApp},
  {label: 'SETTINGS', icon: 'settings', onPress: () => openRoute('settings')},
  {label: 'CONTACT_US', icon: 'message', onPress: () => openRoute('contactus')},
  {label: 'ATTACH_PRINTER', icon: 'printer', isVisible: canPrint, onPress: () => openRoute('AttachPrinter')},
  {
    label: 'MYSTORES',
    icon: 'myStoreIcon',
    isVisible: isStoreOwner,
    onPress: () => openRoute('tabRoutesVendor'),
  },
];
