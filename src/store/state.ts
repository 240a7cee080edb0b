import type {UserRecord} from '@/domain/account/user';
import type {CartCountSummary} from '@/domain/cart/records';
import type {Product, SearchResult} from '@/domain/catalogue/product';
import type {HomePageData, ServiceMode} from '@/domain/home/records';
import type {OrderSummary, OwnedStore} from '@/domain/order/records';
import type {WalletData} from '@/domain/payment/records';
import {emptyLocation, type AddressRecord, type HomeLocation} from '@/domain/place/records';
import type {
  AppSettings,
  AppStyle,
  CurrencySelection,
  LanguageSelection,
  TenantColours,
} from '@/domain/tenant/settings';

export type InitBootState = {
  themeColors: TenantColours;
  /** Empty until the tenant's settings have loaded. */
  appData: Partial<AppSettings>;
  currencies: Partial<CurrencySelection>;
  languages: Partial<LanguageSelection>;
  /** The address book as last loaded. */
  allAddresss: AddressRecord[];
  /** The saved short code that identifies the tenant, or null if none is saved. */
  shortCodeStatus: string | null;
  appStyle: AppStyle;
  /** True if the user selected dark mode. */
  themeColor: boolean;
  /** True if the appearance follows the system setting. */
  themeToggle: boolean;
  /** Recent searches, oldest first. */
  searchText: SearchResult[];
  internetConnection?: boolean;
};

export type RootState = {
  auth: {userData?: UserRecord};
  initBoot: InitBootState;
  home: {
    appMainData: HomePageData;
    location: HomeLocation;
    /** The address last added or updated in the profile. */
    profileAddress: {addAddress: string; updatedAddress: string};
    dineInType: ServiceMode;
  };
  product: {walletData: WalletData | null; productListData: Product[]};
  cart: {cartItemCount: CartCountSummary; selectedAddress: AddressRecord | null};
  order: {storeSelectedVendor: OwnedStore | null};
  /** A store owner's pending orders. `isVendorNotification` is true while their list should be shown. */
  pendingNotifications: {pendingNotifications: OrderSummary[]; isVendorNotification: boolean};
  addressSearch: {addressSearch: boolean};
};

export const initialState: RootState = {
  auth: {},
  initBoot: {
    themeColors: {primary_color: '#41A2E6', secondary_color: '#FFFFFF'},
    appData: {},
    currencies: {},
    languages: {},
    allAddresss: [],
    shortCodeStatus: null,
    appStyle: {fontSizeData: {}, tabBarLayout: 1, homePageLayout: 1},
    themeColor: false,
    themeToggle: false,
    searchText: [],
  },
  home: {
    appMainData: {},
    location: emptyLocation,
    profileAddress: {addAddress: '', updatedAddress: ''},
    dineInType: 'delivery',
  },
  product: {walletData: null, productListData: []},
  cart: {cartItemCount: {}, selectedAddress: null},
  order: {storeSelectedVendor: null},
  pendingNotifications: {pendingNotifications: [], isVendorNotification: false},
  addressSearch: {addressSearch: false},
};
