import {DomainConstants} from '@/domain/constants';
import {isSet} from '@/domain/flag';
import type {StringKey} from '@/languages/en';
import {selectCategories, selectPreferences} from '@/store/selectors';
import type {RootState} from '@/store/store';
import type {ImageMap} from '@/theme/images';
import type {RouteName} from '@/routing/routes';
import type {RouteEntry} from '../routeEntry';
import {ScreensIndex as S} from '../screensIndex';
import {
  accountsStack,
  brandsStack,
  cartStack,
  celebrityStack,
  homeStack,
  vendorOrdersStack,
  vendorProductsStack,
  vendorRevenueStack,
} from '../stacks';

/** In front, behind. */
type Pictures = readonly [keyof typeof ImageMap, keyof typeof ImageMap];
type Look = {label: StringKey; pictures: Pictures};

export type Tab = Look & {
  route: RouteName;
  rows: readonly RouteEntry[];
  /** Other pictures or another label in bars of this style. */
  styles?: {readonly [Style in 4 | 5 | 6]?: Partial<Look>};
  showsCartCount?: true;
  /** Screens that need the bar's place. */
  hidesBarOn?: readonly RouteName[];
  /** Entering the tab starts it at its first screen, which reads its data again. */
  fresh?: true;
  exists?: (state: RootState) => boolean;
};

const home: Tab = {
  route: 'homestack',
  rows: homeStack,
  label: 'HOME',
  pictures: ['tabAActive', 'tabAInActive'],
  styles: {
    4: {pictures: ['homeRedActive', 'homeRedInActive']},
    5: {pictures: ['homeActive', 'homeInActive']},
  },
};

const account: Tab = {
  route: 'accounts',
  rows: accountsStack,
  label: 'ACCOUNTS',
  pictures: ['tabEActive', 'tabEInActive'],
  styles: {
    4: {pictures: ['accountRedActive', 'accountRedInActive']},
    5: {pictures: ['profileActive', 'profileInActive']},
  },
  hidesBarOn: ['pickOrderDetail'],
};

export const customerTabs: readonly Tab[] = [
  {...home, hidesBarOn: ['productList', 'productDetail']},
  {
    route: 'Cart',
    rows: cartStack,
    label: 'CART',
    pictures: ['cartActive', 'cartInActive'],
    styles: {
      4: {pictures: ['cartRedActive', 'cartRedInActive']},
      5: {pictures: ['ordersActive', 'ordersInActive']},
    },
    showsCartCount: true,
    hidesBarOn: ['productList', 'productDetail'],
    fresh: true,
  },
  {
    route: 'brands',
    rows: brandsStack,
    label: 'BRANDS',
    pictures: ['tabCActive', 'tabCInActive'],
    styles: {
      4: {pictures: ['icBrandActive', 'icBrandInActive']},
      5: {pictures: ['brandsActive1', 'brandsInActive1']},
    },
    exists: state => selectCategories(state).some(category => category.redirect_to === DomainConstants.BRAND),
  },
  {
    route: 'celebrity',
    rows: celebrityStack,
    label: 'CELEBRITY',
    pictures: ['tabDActive', 'tabDInActive'],
    styles: {
      4: {pictures: ['celebActive', 'celebInActive']},
      5: {pictures: ['icCelebActive1', 'icCelebInActive1']},
    },
    exists: state => isSet(selectPreferences(state).celebrity_check),
  },
  account,
];

export const taxiTabs: readonly Tab[] = [
  home,
  {
    route: 'myOrders',
    rows: [['myOrders', S.MyOrders]],
    label: 'MYRIDES',
    pictures: ['rideFilled', 'ride'],
    styles: {
      5: {pictures: ['icMyRideActive', 'icMyRideInActive']},
      6: {label: 'SERVICES', pictures: ['settings_red_icon', 'settings_icon']},
    },
  },
  account,
];

export const vendorTabs: readonly Tab[] = [
  {
    route: 'vendorOrder',
    rows: vendorOrdersStack,
    label: 'ORDERS',
    pictures: ['icoSelectOrderActive', 'icoSelectOrderInactive'],
    fresh: true,
  },
  {
    route: 'Products',
    rows: vendorProductsStack,
    label: 'PRODUCTS',
    pictures: ['icoSelectProductActive', 'icoSelectProductInActive'],
    fresh: true,
  },
  {
    route: 'Revenue',
    rows: vendorRevenueStack,
    label: 'REVENUE',
    pictures: ['icoRevenueSelected', 'icoRevenueNonSelected'],
    fresh: true,
  },
];

/** The tabs that this tenant has now: home data and settings can bring some and take them away. */
export const selectCustomerTabs = (state: RootState) =>
  customerTabs.filter(tab => tab.exists?.(state) ?? true);

/** How a tab presents itself in a bar of this style. */
export const lookOf = (tab: Tab, style: unknown): Look => ({
  label: tab.label,
  pictures: tab.pictures,
  ...(style === 4 || style === 5 || style === 6 ? tab.styles?.[style] : undefined),
});
