import {DomainConstants} from '@/domain/constants';
import {isSet} from '@/domain/flag';
import type {StringKey} from '@/languages/en';
import type {RouteName} from '@/routing/params';
import {selectCategories, selectPreferences} from '@/store/selectors';
import type {RootState} from '@/store/store';
import type {ImageMap} from '@/theme/images';
import type {RouteEntry} from '../routeEntry';
import {
  accountsStack,
  brandsStack,
  cartPaymentRoutes,
  cartStack,
  celebrityStack,
  homeStack,
  ridesStack,
  vendorOrdersStack,
  vendorProductsStack,
  vendorRevenueStack,
} from '../stacks';

type TabIcons = readonly [active: keyof typeof ImageMap, inactive: keyof typeof ImageMap];
type TabAppearance = {label: StringKey; icons: TabIcons};

export type Tab = TabAppearance & {
  route: RouteName;
  stack: readonly RouteEntry[];
  /** Icon and label overrides by tab bar style. */
  styleOverrides?: {readonly [Style in 4 | 5 | 6]?: Partial<TabAppearance>};
  showsCartCount?: true;
  /** Routes on which the tab bar is hidden. */
  hidesBarOn?: readonly RouteName[];
  /** Returns the tab to its first screen when another is selected. That screen keeps its state. */
  popToTopOnBlur?: true;
  /** Unmounts the tab when another is selected, so that it reopens on its first screen and refetches. */
  resetOnLeave?: true;
  isAvailable?: (state: RootState) => boolean;
};

const homeTab: Tab = {
  route: 'homestack',
  stack: homeStack,
  label: 'HOME',
  icons: ['tabAActive', 'tabAInActive'],
  styleOverrides: {
    4: {icons: ['homeRedActive', 'homeRedInActive']},
    5: {icons: ['homeActive', 'homeInActive']},
  },
};

const accountTab: Tab = {
  route: 'accounts',
  stack: accountsStack,
  label: 'ACCOUNTS',
  icons: ['tabEActive', 'tabEInActive'],
  styleOverrides: {
    4: {icons: ['accountRedActive', 'accountRedInActive']},
    5: {icons: ['profileActive', 'profileInActive']},
  },
  hidesBarOn: ['pickOrderDetail'],
};

const customerTabs: readonly Tab[] = [
  {...homeTab, hidesBarOn: ['productList', 'productDetail']},
  {
    route: 'Cart',
    stack: cartStack,
    label: 'CART',
    icons: ['cartActive', 'cartInActive'],
    styleOverrides: {
      4: {icons: ['cartRedActive', 'cartRedInActive']},
      5: {icons: ['ordersActive', 'ordersInActive']},
    },
    showsCartCount: true,
    // Leaving the tab would unmount a payment page before it has reported.
    hidesBarOn: ['productList', 'productDetail', ...cartPaymentRoutes.map(({name}) => name)],
    // Not `resetOnLeave`: a customer who goes back for one more dish must not lose the payment method.
    popToTopOnBlur: true,
  },
  {
    route: 'brands',
    stack: brandsStack,
    label: 'BRANDS',
    icons: ['tabCActive', 'tabCInActive'],
    styleOverrides: {
      4: {icons: ['icBrandActive', 'icBrandInActive']},
      5: {icons: ['brandsActive1', 'brandsInActive1']},
    },
    isAvailable: state =>
      selectCategories(state).some(category => category.redirect_to === DomainConstants.BRAND),
  },
  {
    route: 'celebrity',
    stack: celebrityStack,
    label: 'CELEBRITY',
    icons: ['tabDActive', 'tabDInActive'],
    styleOverrides: {
      4: {icons: ['celebActive', 'celebInActive']},
      5: {icons: ['icCelebActive1', 'icCelebInActive1']},
    },
    isAvailable: state => isSet(selectPreferences(state).celebrity_check),
  },
  accountTab,
];

export const taxiTabs: readonly Tab[] = [
  homeTab,
  {
    route: 'myOrders',
    stack: ridesStack,
    label: 'MYRIDES',
    icons: ['rideFilled', 'ride'],
    styleOverrides: {
      5: {icons: ['icMyRideActive', 'icMyRideInActive']},
      6: {label: 'SERVICES', icons: ['settings_red_icon', 'settings_icon']},
    },
  },
  accountTab,
];

export const vendorTabs: readonly Tab[] = [
  {
    route: 'vendorOrder',
    stack: vendorOrdersStack,
    label: 'ORDERS',
    icons: ['icoSelectOrderActive', 'icoSelectOrderInactive'],
    resetOnLeave: true,
  },
  {
    route: 'Products',
    stack: vendorProductsStack,
    label: 'PRODUCTS',
    icons: ['icoSelectProductActive', 'icoSelectProductInActive'],
    resetOnLeave: true,
  },
  {
    route: 'Revenue',
    stack: vendorRevenueStack,
    label: 'REVENUE',
    icons: ['icoRevenueSelected', 'icoRevenueNonSelected'],
    resetOnLeave: true,
  },
];

/** Returns the tenant's current tabs, which can change when the home data or the settings load. */
export const selectCustomerTabs = (state: RootState) =>
  customerTabs.filter(tab => tab.isAvailable?.(state) ?? true);

/** Returns a tab's label and icons for a tab bar style. */
export const getTabAppearance = (tab: Tab, style: unknown): TabAppearance => ({
  label: tab.label,
  icons: tab.icons,
  ...(style === 4 || style === 5 || style === 6 ? tab.styleOverrides?.[style] : undefined),
});
