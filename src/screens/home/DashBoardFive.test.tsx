/*
 * Tests the third home design through the real store and actions against a sandbox backend. The
 * open helper writes the tenant's preferences, starts the app and waits until the categories are
 * visible, so each test begins with a loaded page. From there the tests replace data in the store,
 * inspect picture addresses, or hold and fail a request, and then check what the screen shows.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {buildSettings} from '@/config';
import type {HomePageData} from '@/domain/home/records';
import type {TenantPreferences} from '@/domain/tenant/settings';
import {Strings} from '@/languages/strings';
import {RemotePicture} from '@/platform/remotePicture';
import {ActionTypes} from '@/store/actionTypes';
import {selectHomeData, selectServiceMode} from '@/store/selectors';
import {AppStore, dispatch} from '@/store/store';
import {openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {Home} from './Home';

// Permission and position have fixed answers, so that start-up never waits for a device.
jest.mock('@/platform/permissions', () => ({permissions: {checkLocation: async () => 'granted'}}));
jest.mock('@/platform/position', () => ({
  position: {current: async () => ({latitude: 47.3769, longitude: 8.5417}), addressAt: async () => undefined},
}));

let sandbox: TestSandbox;
// The void makes the hook return undefined, since Jest accepts only that or a promise from a hook.
// Each test gets a new sandbox.
beforeEach(() => void (sandbox = startSandbox()));
// buildSettings is shared by the whole module, so a short code left behind would change the tests
// that follow.
afterEach(() => void delete buildSettings.shortCodes);

async function open(preferences: TenantPreferences = {}) {
  // Has to happen before initApp, so that start-up meets these preferences. The argument is spread
  // last and can therefore override the design number.
  Object.assign(sandbox.db.tenants[0]!.preferences, {home_page_style: 3, ...preferences});
  await Actions.initApp();
  await openScreen({home: () => Home}, 'home', undefined);
  await screen.findByText('Restaurants');
}

const [VENDORS, VIEW_ALL, BRANDS] = ['Explore Shops', Strings.VIEW_ALL, Strings.POPULAR_BRANDS];
const PRODUCTS = [Strings.FEATURED_PRODUCTS, Strings.NEW_PRODUCTS];

// Each row holds a name, the preferences, the fields to replace in the loaded page, and the texts
// expected to remain. With one vendor, for example, the link to view all goes away but the
// vendors' heading stays.
test.each<[string, TenantPreferences, (page: HomePageData) => HomePageData, string[]]>([
  ['a full page', {}, () => ({}), [VENDORS, VIEW_ALL, BRANDS, ...PRODUCTS]],
  ['a laundry', {business_type: 'laundry'}, () => ({}), [VENDORS, VIEW_ALL, BRANDS]],
  ['one vendor', {}, page => ({vendors: page.vendors!.slice(0, 1)}), [VENDORS, BRANDS, ...PRODUCTS]],
  ['no vendors', {}, () => ({vendors: null}), PRODUCTS],
  ['no brand category', {}, () => ({categories: null}), [VENDORS, VIEW_ALL, ...PRODUCTS]],
  [
    'null lists',
    {},
    () => ({brands: null, featured_products: null, new_products: null}),
    [VENDORS, VIEW_ALL],
  ],
])('shows the sections for %s', async (_, preferences, change, expected) => {
  await open(preferences);
  const page = selectHomeData(AppStore.getState());
  // The replacements are spread last, so a null overwrites the loaded list instead of being
  // ignored.
  await act(async () => dispatch(ActionTypes.HOME_DATA, {...page, ...change(page)}));
  // The filter keeps the order of this array, not that of the screen. The expected lists must
  // follow the same order, and the test says nothing about the position of the sections.
  expect([VENDORS, VIEW_ALL, BRANDS, ...PRODUCTS].filter(text => screen.queryByText(text))).toEqual(expected);
});

test('the images of vendors and brands are cropped to their box, the others are whole', async () => {
  await open();
  const pictures = screen.UNSAFE_getAllByType(RemotePicture).map(({props}) => String(props.source));
  // Reduces an address to its kind: /img/fit/120/80/icon becomes fit/icon, and /img/120/80/shop
  // becomes shop, because join turns the absent group into nothing. An address that doesn't match
  // yields an empty list, which flatMap drops.
  const kinds = pictures.flatMap(url => /\/img\/(fit\/)?\d+\/\d+\/(\w+)/.exec(url)?.slice(1).join('') ?? []);
  expect(new Set(kinds)).toEqual(
    new Set(['shop', 'logo', 'fit/emblem', 'fit/icon', 'fit/plate', 'fit/poster']),
  );
});

test('the drinks client has its own heading and no new products', async () => {
  buildSettings.shortCodes = {lumbrosa: 'a00001'};
  await open();
  expect([Strings.ALCOHAL, ...PRODUCTS].filter(text => screen.queryByText(text))).toEqual([Strings.ALCOHAL]);
});

test.each([
  [1, 'dine_in'],
  [3, 'delivery'],
])(
  'design %i replaces a stored takeaway that is no longer offered with %s',
  async (home_page_style, mode) => {
    // Stored before the app opens, so that start-up finds a mode that takeaway_check 0 has
    // withdrawn.
    Actions.dineInData('takeaway');
    await open({home_page_style, takeaway_check: 0});
    expect(selectServiceMode(AppStore.getState())).toBe(mode);
  },
);

test('blocks the screen while another service mode loads, and not after that has failed', async () => {
  await open({takeaway_nomenclature: 'Collect'});
  // Holding the request keeps the loading text up long enough to be seen. The error rule applies
  // once, so the first load fails and the retry succeeds.
  const load = sandbox.hold('/homepage');
  sandbox.network.rules.push({path: '/homepage', kind: 'serverError', times: 1});
  fireEvent.press(screen.getByRole('tab', {name: 'Collect'}));
  await screen.findByText(Strings.LOADING);
  load.release();
  await waitFor(() => expect(screen.queryByText(Strings.LOADING)).toBeNull());
  fireEvent.press(await screen.findByRole('button', {name: Strings.TRY_AGAIN}));
  await screen.findByText('Restaurants');
  // The chosen mode has to survive both the failure and the retry.
  expect(screen.getByRole('tab', {name: 'Collect'})).toBeSelected();
});
