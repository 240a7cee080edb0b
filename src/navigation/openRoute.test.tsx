import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Provider} from 'react-redux';
import {Strings} from '@/languages/strings';
import {back} from '@/platform/back';
import {categoryTarget, type TapContext} from '@/routing/homeTargets';
import {goBack, navigationRef, openRoute, openTarget, pushRoute} from '@/routing/navigate';
import type {RouteName} from '@/routing/params';
import {ActionTypes} from '@/store/actionTypes';
import {AppStore, dispatch} from '@/store/store';
import {RootNavigator} from './RootNavigator';

// Uses the real navigators with empty screens.
jest.mock('./screensIndex', () => ({
  ScreensIndex: new Proxy({}, {get: () => () => () => null}),
}));

type State = {index?: number; routes: {name: string; params?: object; state?: State}[]};

/**
 * Describes the navigation state from the root to the focused screen: `tabRoutes/accounts/accounts,wallet`.
 */
function describeState(state = navigationRef.getRootState() as State): string {
  const focused = state.routes[state.index ?? 0]!;
  const names = 'history' in state ? focused.name : state.routes.map(({name}) => name).join();
  return focused.state ? `${names}/${describeState(focused.state)}` : names;
}

beforeAll(() => {
  // React Navigation warns because tabs have the same names as their first screens.
  jest.spyOn(console, 'warn').mockImplementation();
});

type Step = RouteName | 'back';

const navigate = (...steps: Step[]) =>
  steps.forEach(step => act(() => (step === 'back' ? goBack() : openRoute(step))));

const setLayout = (
  homePageLayout: number,
  {tabBarLayout = undefined as number | undefined, preferences = {}} = {},
) =>
  dispatch(ActionTypes.APP_INIT, {
    appData: {profile: {code: '', company_name: '', preferences}},
    themeColors: AppStore.getState().initBoot.themeColors,
    appStyle: {fontSizeData: {}, homePageLayout, tabBarLayout},
  });

beforeEach(() => {
  setLayout(1);
  dispatch(ActionTypes.HOME_DATA, {categories: [{id: 1, name: 'Brands', redirect_to: 'Brand'}]});
  render(
    <Provider store={AppStore}>
      <RootNavigator
        initialRoute={{name: 'tabRoutes'}}
        onReady={() => undefined}
        onStateChange={() => undefined}
      />
    </Provider>,
  );
});

test.each<{title: string; steps: Step[]; expected: string}>([
  {
    title: 'opens a route of the focused tab in that tab',
    steps: ['vendor'],
    expected: 'tabRoutes/homestack/home,vendor',
  },
  {title: 'switches to a tab by name', steps: ['vendor', 'Cart'], expected: 'tabRoutes/Cart/Cart'},
  {
    title: 'opens a route of another tab on top of the stack of that tab',
    steps: ['accounts', 'myProfile', 'homestack', 'wallet'],
    expected: 'tabRoutes/accounts/accounts,myProfile,wallet',
  },
  {
    title: 'opens a route of a tab that has not been mounted yet',
    steps: ['wallet'],
    expected: 'tabRoutes/accounts/accounts,wallet',
  },
  {
    title: 'pops back to a screen that is already open',
    steps: ['vendor', 'productList', 'productDetail', 'vendor'],
    expected: 'tabRoutes/homestack/home,vendor',
  },
  {
    title: 'keeps a package request in the tab where it began',
    steps: ['brands', 'buyProduct', 'confirmDetailsBuy', 'payment', 'paymentSuccess'],
    expected: 'tabRoutes/brands/brands,buyProduct,confirmDetailsBuy,payment,paymentSuccess',
  },
  {
    title: 'keeps both steps of sending a parcel together, over the tabs',
    steps: ['brands', 'delivery', 'sendProduct', 'shippingDetails'],
    expected: 'tabRoutes,sendProduct,shippingDetails',
  },
  {
    title: 'leaves no filled parcel form in any tab after the order',
    steps: ['brands', 'delivery', 'sendProduct', 'shippingDetails', 'pickOrderDetail', 'home', 'brands'],
    expected: 'tabRoutes/brands/brands,delivery',
  },
  {
    title: 'resets the cart tab each time it is selected',
    steps: ['Cart', 'offers', 'brands', 'Cart'],
    expected: 'tabRoutes/Cart/Cart',
  },
  {
    title: 'keeps the cart stack while a screen covers the tabs',
    steps: ['Cart', 'offers', 'login', 'back'],
    expected: 'tabRoutes/Cart/Cart,offers',
  },
  {
    title: 'opens sign-in over the tabs',
    steps: ['vendor', 'login'],
    expected: 'tabRoutes,login',
  },
  {
    title: 'ignores a tab that the tenant does not have',
    steps: ['vendor', 'celebrity'],
    expected: 'tabRoutes/homestack/home,vendor',
  },
  {
    title: 'opens a vendor route in the vendor tabs',
    steps: ['vendorProduct'],
    expected: 'tabRoutes,tabRoutesVendor/Products/vendorProduct',
  },
])('$title', ({steps, expected}) => {
  navigate(...steps);
  expect(describeState()).toBe(expected);
});

test('keeps an order and the payment of its tip in the taxi design’s tab of rides', () => {
  act(() => setLayout(4));
  navigate('myOrders', 'orderDetail', 'tipPaymentOptions', 'allInOnePayments');
  expect(describeState()).toBe('tabRoutes/myOrders/myOrders,orderDetail,tipPaymentOptions,allInOnePayments');
  navigate('orderDetail');
  expect(describeState()).toBe('tabRoutes/myOrders/myOrders,orderDetail');
});

test('returns a result by merging it into the params of the caller', () => {
  act(() => openRoute('shippingDetails', {id: 7}));
  navigate('offers');
  expect(describeState()).toBe('tabRoutes,shippingDetails,offers');
  act(() => openRoute('shippingDetails', {pickUpTimeType: 'now'}));
  expect(describeState()).toBe('tabRoutes,shippingDetails');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({id: 7, pickUpTimeType: 'now'});
});

test.each<{steps: Step[]}>([{steps: []}, {steps: ['Cart', 'accounts']}, {steps: ['Cart', 'offers']}])(
  'returns a result to the first screen of a tab after $steps',
  ({steps}) => {
    navigate(...steps);
    act(() => openRoute('Cart', {data: {queryURL: 'status=0'}}));
    expect(describeState()).toBe('tabRoutes/Cart/Cart');
    expect(navigationRef.getCurrentRoute()?.params).toEqual({data: {queryURL: 'status=0'}});
  },
);

test('pushRoute opens a second copy of a screen, and goBack pops each one and ends on the first tab', () => {
  navigate('accounts');
  act(() => pushRoute('productDetail', {data: {id: 1}}));
  act(() => pushRoute('productDetail', {data: {id: 2}}));
  expect(describeState()).toBe('tabRoutes/accounts/accounts,productDetail,productDetail');
  for (let presses = 0; presses < 3; presses++) act(goBack);
  expect(describeState()).toBe('tabRoutes/homestack/home');
  expect(navigationRef.canGoBack()).toBe(false);
});

test('Back collapses the expanded tab bar, but not while a screen covers the tabs', () => {
  const handlers = new Set<() => boolean>();
  jest.spyOn(back, 'listen').mockImplementation(handler => {
    handlers.add(handler);
    return () => void handlers.delete(handler);
  });
  act(() => setLayout(1, {tabBarLayout: 3}));
  fireEvent.press(screen.getByRole('button', {name: Strings.SELECT_CATEGORY}));
  navigate('login');
  expect(handlers.size).toBe(0);
  navigate('back');
  act(() => handlers.forEach(handler => handler()));
  expect(screen.getByRole('button', {name: Strings.SELECT_CATEGORY, expanded: false})).toBeOnTheScreen();
});

test.each<[TapContext['from'], string, RouteName[], string]>([
  ['home', 'Celebrity', ['celebrity', 'celebrityDetail', 'homestack'], 'tabRoutes/celebrity/celebrity'],
  ['tabBar', 'Brand', ['brands', 'BrandProducts', 'homestack'], 'tabRoutes/brands/brands'],
  ['tabBar', 'Brand', ['brands', 'BrandProducts'], 'tabRoutes/brands/brands'],
  ['home', 'Celebrity', [], 'tabRoutes/celebrity/celebrity'],
])('from %s, a %s category opens its tab’s first screen after %j', (from, redirect_to, steps, expected) => {
  act(() => setLayout(1, {preferences: {celebrity_check: 1}}));
  navigate(...steps);
  act(() => openTarget(categoryTarget({id: 1, name: 'List', redirect_to}, {from, signedIn: true})));
  expect(describeState()).toBe(expected);
});
