import {act, fireEvent, screen} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import type {Vendor} from '@/domain/catalogue/vendor';
import {goBack, navigationRef, pushRoute} from '@/routing/navigate';
import {currentRouteName, openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {VendorDetail} from './VendorDetail';
import {VendorDetail2} from './VendorDetail2';
import {VendorDetail3} from './VendorDetail3';
import {Vendors} from './Vendors';
import {Vendors2} from './Vendors2';
import {Vendors3} from './Vendors3';

const GROCER_ID = 17;
const COURIER_CATEGORY_ID = 210;
const blank = () => () => null;
const targets = {productList: blank, outerScreen: blank, multiselectcategory: blank, addAddress: blank};

let sandbox: TestSandbox;
beforeEach(async () => {
  sandbox = startSandbox();
  const tenant = sandbox.db.tenants[0]!;
  tenant.categories = [...tenant.categories, COURIER_CATEGORY_ID];
  await Actions.initApp();
});

const grocer = () => sandbox.db.catalogue.vendors.find(({id}) => id === GROCER_ID)!;
const routeData = () => (navigationRef.getCurrentRoute()?.params as {data?: object} | undefined)?.data;

test.each([
  {design: 'first', Screen: Vendors, query: '?limit=5&page=1&type=delivery', sendsPosition: false},
  {design: 'second', Screen: Vendors2, query: '?limit=5&page=1', sendsPosition: false},
  {design: 'third', Screen: Vendors3, query: '?limit=5&page=1&type=delivery', sendsPosition: true},
])('the $design design requests vendors with $query', async ({Screen, query, sendsPosition}) => {
  const fetch = jest.spyOn(globalThis, 'fetch');
  await openScreen({vendor: () => Screen, ...targets}, 'vendor', {data: {id: 201, slug: 'restaurants'}});
  fireEvent.press(await screen.findByText('Forno Pepe'));

  const [url, init] = fetch.mock.calls[0]!;
  const headers = new Headers(init?.headers);
  expect(new URL(url as string).search).toBe(query);
  expect([headers.has('latitude'), headers.has('currency')]).toEqual([sendsPosition, false]);
  expect(routeData()).toMatchObject({id: 1, vendor: true, category_slug: 'restaurants'});
});

test.each([
  {route: 'vendor', Screen: Vendors, data: {id: 201}, tile: 'Forno Pepe'},
  {route: 'VendorDetail', Screen: VendorDetail, data: {id: GROCER_ID}, tile: 'Pick & Drop'},
] as const)('a $route screen stays open under the products it opens', async ({route, Screen, data, tile}) => {
  // A search leads from one product list to the next.
  await openScreen({[route]: () => Screen, ...targets}, 'productList', {data: {id: 1}});
  act(() => pushRoute(route, {data}));
  fireEvent.press(await screen.findByText(tile));
  expect(currentRouteName()).toBe('productList');
  act(() => goBack());
  expect(currentRouteName()).toBe(route);
});

describe.each([
  {design: 'first', Screen: VendorDetail, isLimitedToVendor: true, courier: ['productList', 'productList']},
  {
    design: 'second',
    Screen: VendorDetail2,
    isLimitedToVendor: false,
    courier: ['outerScreen', 'multiselectcategory'],
  },
  {design: 'third', Screen: VendorDetail3, isLimitedToVendor: true, courier: ['addAddress', 'addAddress']},
])("a vendor's categories in the $design design", ({Screen, isLimitedToVendor, courier}) => {
  const screens = {VendorDetail: () => Screen, ...targets};
  const item = {id: GROCER_ID, name: 'Grocer'} as Vendor;
  const open = () => openScreen(screens, 'VendorDetail', {data: {item, rootProducts: true}});

  test('a tile opens the products of its category', async () => {
    const {id, name} = grocer().menu[0]!;
    await open();
    fireEvent.press(await screen.findByText(name));
    expect(currentRouteName()).toBe('productList');
    expect(routeData()).toMatchObject({id, name, rootProducts: true});
    expect('vendorData' in routeData()!).toBe(isLimitedToVendor);
    expect(sandbox.invalidRequests).toEqual([]);
  });

  test.each([
    {who: 'guest', route: courier[0]},
    {who: 'customer', route: courier[1]},
  ])('the courier tile takes a $who to $route', async ({who, route}) => {
    const device = {device_type: 'ios', device_token: 'phone', fcm_token: 'phone'} as const;
    if (who === 'customer') await Actions.login({email: 'mia@example.com', password: 'secret1', ...device});
    await open();
    fireEvent.press(await screen.findByText('Pick & Drop'));
    expect(currentRouteName()).toBe(route);
  });

  test('an id and a name stand in for the vendor record', async () => {
    await openScreen(screens, 'VendorDetail', {data: {id: GROCER_ID, name: 'Grocer'}});
    await screen.findByText(grocer().menu[0]!.name);
    expect(screen.getByText('Grocer')).toBeOnTheScreen();
  });
});
