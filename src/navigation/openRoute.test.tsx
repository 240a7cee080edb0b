import {act, render} from '@testing-library/react-native';
import {Provider} from 'react-redux';
import {ActionTypes} from '@/store/actionTypes';
import {AppStore, put} from '@/store/store';
import {goBack, navigationRef, openRoute, pushRoute} from '@/routing/navigate';
import {RootNavigator} from './RootNavigator';
import type {RouteName} from '@/routing/routes';

// Real navigators, all of them; only what the screens draw is left out.
jest.mock('./screensIndex', () => ({
  ScreensIndex: new Proxy({}, {get: () => () => () => null}),
}));

type State = {index?: number; routes: {name: string; params?: object; state?: State}[]};

/** What is open, from the root to the front: `tabRoutes/accounts/accounts,wallet`. */
function open(state = navigationRef.getRootState() as State): string {
  const front = state.routes[state.index ?? 0]!;
  const names = 'history' in state ? front.name : state.routes.map(({name}) => name).join();
  return front.state ? `${names}/${open(front.state)}` : names;
}

beforeAll(() => {
  // Tabs share their names with their first screens, and the library says so each time.
  jest.spyOn(console, 'warn').mockImplementation();
});

type Step = RouteName | 'back';

const go = (...steps: Step[]) =>
  steps.forEach(step => act(() => (step === 'back' ? goBack() : openRoute(step))));

beforeEach(() => {
  put(ActionTypes.HOME_DATA, {categories: [{id: 1, name: 'Brands', redirect_to: 'Brand'}]});
  render(
    <Provider store={AppStore}>
      <RootNavigator first={{name: 'tabRoutes'}} onReady={() => undefined} onChange={() => undefined} />
    </Provider>,
  );
});

test.each<{why: string; steps: Step[]; leads: string}>([
  {
    why: 'a route of the tab in front opens there',
    steps: ['vendor'],
    leads: 'tabRoutes/homestack/home,vendor',
  },
  {why: 'a tab comes to the front', steps: ['vendor', 'Cart'], leads: 'tabRoutes/Cart/Cart'},
  {
    why: 'a route of another tab opens in that tab, on what was open there',
    steps: ['accounts', 'myProfile', 'homestack', 'wallet'],
    leads: 'tabRoutes/accounts/accounts,myProfile,wallet',
  },
  {
    why: 'also when that tab was never shown',
    steps: ['wallet'],
    leads: 'tabRoutes/accounts/accounts,wallet',
  },
  {
    why: 'an open screen is returned to, and what lay above it is dropped',
    steps: ['vendor', 'productList', 'productDetail', 'vendor'],
    leads: 'tabRoutes/homestack/home,vendor',
  },
  {
    why: 'the cart starts afresh each time it is entered',
    steps: ['Cart', 'offers', 'brands', 'Cart'],
    leads: 'tabRoutes/Cart/Cart',
  },
  {
    why: 'what covers the tabs leaves the cart as it is',
    steps: ['Cart', 'offers', 'login', 'back'],
    leads: 'tabRoutes/Cart/Cart,offers',
  },
  {
    why: 'sign-in covers the tabs',
    steps: ['vendor', 'login'],
    leads: 'tabRoutes,login',
  },
  {
    why: 'this tenant has no collections',
    steps: ['vendor', 'celebrity'],
    leads: 'tabRoutes/homestack/home,vendor',
  },
  {
    why: 'a store owner changes sides',
    steps: ['vendorProduct'],
    leads: 'tabRoutes,tabRoutesVendor/Products/vendorProduct',
  },
])('$why', ({steps, leads}) => {
  go(...steps);
  expect(open()).toBe(leads);
});

test('a choice made over the tabs comes back to the screen that asked for it, beside what that knew', () => {
  act(() => openRoute('shippingDetails', {data: {order: 7}}));
  go('offers');
  expect(open()).toBe('tabRoutes,offers');
  act(() => openRoute('shippingDetails', {promo: 'HELLO'}));
  expect(open()).toBe('tabRoutes/homestack/home,shippingDetails');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({data: {order: 7}, promo: 'HELLO'});
});

test('pushing opens the same screen once more; back leads through all of them to the first tab', () => {
  go('accounts');
  act(() => pushRoute('productDetail', {data: {id: 1}}));
  act(() => pushRoute('productDetail', {data: {id: 2}}));
  expect(open()).toBe('tabRoutes/accounts/accounts,productDetail,productDetail');
  for (let presses = 0; presses < 3; presses++) act(goBack);
  expect(open()).toBe('tabRoutes/homestack/home');
  expect(navigationRef.canGoBack()).toBe(false);
});
