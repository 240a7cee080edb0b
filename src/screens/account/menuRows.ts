import {isSet} from '@/domain/flag';
import type {StringKey} from '@/languages/en';
import {openRoute} from '@/routing/navigate';
import {device} from '@/platform/device';
import {selectHomeData, selectLayout, selectPreferences, selectSignedIn} from '@/store/selectors';
import type {RootState} from '@/store/store';
import type {ImageMap} from '@/theme/images';
import {shareApp} from './shareApp';

export type MenuRow = {
  label: StringKey;
  icon: keyof typeof ImageMap;
  /** For everybody unless it says for whom. */
  isFor?: (state: RootState) => boolean;
  open: () => void;
};

const isCustomer = selectSignedIn;

/** Riders order nothing from shops. */
const isShopper = (state: RootState) => selectSignedIn(state) && selectLayout(state) !== 4;

const isSubscriber = (state: RootState) =>
  selectSignedIn(state) && Number(selectPreferences(state).subscription_mode) === 1;

const isShopOwner = (state: RootState) => isShopper(state) && isSet(selectHomeData(state).is_admin);

/** Receipt printers are reached from Android phones only. */
const canPrint = (state: RootState) => isShopper(state) && device.platform === 'android';

/** What an account offers. The designs differ in order and looks. */
export const menuRows: readonly MenuRow[] = [
  {label: 'MY_PROFILE', icon: 'icProfile', isFor: isCustomer, open: () => openRoute('myProfile')},
  {label: 'MY_ORDERS', icon: 'myOrder', isFor: isShopper, open: () => openRoute('myOrders')},
  {label: 'SUBSCRIPTION', icon: 'myOrder', isFor: isSubscriber, open: () => openRoute('subscriptions')},
  {label: 'LOYALTYPOINTS', icon: 'myOrder', isFor: isCustomer, open: () => openRoute('loyalty')},
  {label: 'WALLET', icon: 'wallet', isFor: isCustomer, open: () => openRoute('wallet')},
  {label: 'WISHLIST', icon: 'fav', isFor: isShopper, open: () => openRoute('wishlist')},
  {label: 'LINKS', icon: 'about', open: () => openRoute('cmslinks')},
  {label: 'SHARE_APP', icon: 'share', isFor: isCustomer, open: shareApp},
  {label: 'SETTINGS', icon: 'settings', open: () => openRoute('settings')},
  {label: 'CONTACT_US', icon: 'message', open: () => openRoute('contactus')},
  {label: 'ATTACH_PRINTER', icon: 'printer', isFor: canPrint, open: () => openRoute('AttachPrinter')},
  {label: 'MYSTORES', icon: 'myStoreIcon', isFor: isShopOwner, open: () => openRoute('tabRoutesVendor')},
];
