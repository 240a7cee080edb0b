import {isSet} from '@/domain/flag';
import type {StringKey} from '@/languages/en';
import {printer} from '@/platform/printer';
import {openAttachPrinter} from '@/printing/openAttachPrinter';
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

const canPrint = (state: RootState) => canOrder(state) && printer.isAvailable;

const canChat = (state: RootState) =>
  selectSignedIn(state) && Boolean(selectPreferences(state).customer_support_key);

/** What each row says and does. A design gives the order and the icons. */
export const menuRows = {
  profile: {label: 'MY_PROFILE', isVisible: selectSignedIn, onPress: () => openRoute('myProfile')},
  orders: {label: 'MY_ORDERS', isVisible: canOrder, onPress: () => openRoute('myOrders')},
  subscriptions: {label: 'SUBSCRIPTION', isVisible: canSubscribe, onPress: () => openRoute('subscriptions')},
  loyalty: {label: 'LOYALTYPOINTS', isVisible: selectSignedIn, onPress: () => openRoute('loyalty')},
  wallet: {label: 'WALLET', isVisible: selectSignedIn, onPress: () => openRoute('wallet')},
  wishlist: {label: 'WISHLIST', isVisible: canOrder, onPress: () => openRoute('wishlist')},
  links: {label: 'LINKS', onPress: () => openRoute('cmslinks')},
  share: {label: 'SHARE_APP', isVisible: selectSignedIn, onPress: shareApp},
  settings: {label: 'SETTINGS', onPress: () => openRoute('settings')},
  contact: {label: 'CONTACT_US', onPress: () => openRoute('contactus')},
  printer: {label: 'ATTACH_PRINTER', isVisible: canPrint, onPress: () => void openAttachPrinter()},
  support: {label: 'SUPPORT', isVisible: canChat, onPress: () => openRoute('supportChat')},
  stores: {label: 'MYSTORES', isVisible: isStoreOwner, onPress: () => openRoute('tabRoutesVendor')},
} satisfies Record<string, Omit<MenuRow, 'icon'>>;

/** The second and third designs open the profile from a card, not from a row. */
export const accountMenu2: readonly MenuRow[] = [
  {...menuRows.orders, icon: 'myOrder'},
  {...menuRows.subscriptions, icon: 'myOrder'},
  {...menuRows.loyalty, icon: 'myOrder'},
  {...menuRows.wallet, icon: 'wallet'},
  {...menuRows.wishlist, icon: 'fav'},
  {...menuRows.links, icon: 'about'},
  {...menuRows.share, icon: 'share'},
  {...menuRows.settings, icon: 'settings'},
  {...menuRows.contact, icon: 'message'},
  {...menuRows.printer, icon: 'printer'},
  {...menuRows.stores, icon: 'myStoreIcon'},
];

export const accountMenu: readonly MenuRow[] = [{...menuRows.profile, icon: 'icProfile'}, ...accountMenu2];

export const accountMenu3: readonly MenuRow[] = [
  {...menuRows.orders, icon: 'myOrder2'},
  {...menuRows.subscriptions, icon: 'subscription'},
  {...menuRows.loyalty, icon: 'loyalty'},
  {...menuRows.wallet, icon: 'wallet3'},
  {...menuRows.wishlist, icon: 'wishlist', label: 'FAVOURITE'},
  {...menuRows.links, icon: 'links'},
  {...menuRows.share, icon: 'share1'},
  {...menuRows.settings, icon: 'settings1'},
  {...menuRows.printer, icon: 'printer', isVisible: state => canPrint(state) && isStoreOwner(state)},
  {...menuRows.contact, icon: 'contactUs'},
  {...menuRows.support, icon: 'support'},
  {...menuRows.stores, icon: 'mystores2'},
];
