import {isSet} from '@/domain/flag';
import type {StringKey} from '@/languages/en';
import {printer} from '@/platform/printer';
import {openAttachPrinter} from '@/printing/openAttachPrinter';
import {openRoute} from '@/routing/navigate';
import {selectHomeData, selectIsTaxi, selectPreferences, selectSignedIn} from '@/store/selectors';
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
const canOrder = (state: RootState) => selectSignedIn(state) && !selectIsTaxi(state);

const canSubscribe = (state: RootState) =>
  selectSignedIn(state) && Number(selectPreferences(state).subscription_mode) === 1;

const isStoreOwner = (state: RootState) => canOrder(state) && isSet(selectHomeData(state).is_admin);

const canPrint = (state: RootState) => canOrder(state) && printer.isAvailable;

const canChat = (state: RootState) =>
  selectSignedIn(state) && Boolean(selectPreferences(state).customer_support_key);

/** What each row says and does. A design gives the order and the icons. */
export const accountRows = {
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
  {...accountRows.orders, icon: 'myOrder'},
  {...accountRows.subscriptions, icon: 'myOrder'},
  {...accountRows.loyalty, icon: 'myOrder'},
  {...accountRows.wallet, icon: 'wallet'},
  {...accountRows.wishlist, icon: 'fav'},
  {...accountRows.links, icon: 'about'},
  {...accountRows.share, icon: 'share'},
  {...accountRows.settings, icon: 'settings'},
  {...accountRows.contact, icon: 'message'},
  {...accountRows.printer, icon: 'printer'},
  {...accountRows.stores, icon: 'myStoreIcon'},
];

export const accountMenu: readonly MenuRow[] = [{...accountRows.profile, icon: 'icProfile'}, ...accountMenu2];

export const accountMenu3: readonly MenuRow[] = [
  {...accountRows.orders, icon: 'myOrder2'},
  {...accountRows.subscriptions, icon: 'subscription'},
  {...accountRows.loyalty, icon: 'loyalty'},
  {...accountRows.wallet, icon: 'wallet3'},
  {...accountRows.wishlist, icon: 'wishlist', label: 'FAVOURITE'},
  {...accountRows.links, icon: 'links'},
  {...accountRows.share, icon: 'share1'},
  {...accountRows.settings, icon: 'settings1'},
  {...accountRows.printer, icon: 'printer', isVisible: state => canPrint(state) && isStoreOwner(state)},
  {...accountRows.contact, icon: 'contactUs'},
  {...accountRows.support, icon: 'support'},
  {...accountRows.stores, icon: 'mystores2'},
];
