import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {Strings} from '@/languages/strings';
import {navigationRef} from '@/routing/navigate';
import {launch} from '@/platform/launch';
import {selectServiceMode, selectSignedIn} from '@/store/selectors';
import {getItem, setUserData} from '@/store/storage';
import {AppStore} from '@/store/store';
import {startSandbox, type TestSandbox} from '../../tools/jest/sandbox';
import {App} from './App';

// The real start with real navigators and a real back end; other screens than those of the start draw nothing.
jest.mock('@/navigation/screensIndex', () => {
  const {startScreens} = jest.requireActual('@/screens/start/screens');
  return {ScreensIndex: new Proxy(startScreens, {get: (own, name) => own[name] ?? (() => () => null)})};
});

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const mockPhone = {
  link: undefined as string | undefined,
  connect: (_: boolean) => {},
};
jest.mock('@/platform/deepLinks', () => ({
  deepLinks: {
    subscribe: (follow: (url: string) => void) => (mockPhone.link && follow(mockPhone.link), () => {}),
  },
}));
jest.mock('@/platform/connectivity', () => ({
  connectivity: {subscribe: (report: (on: boolean) => void) => ((mockPhone.connect = report), () => {})},
}));
jest.mock('./push/push', () => ({listenForPushes: () => () => {}}));
jest.mock('@/platform/updates', () => ({updates: {isNewer: async () => false}}));
jest.mock('@/platform/splash', () => ({splash: {hide() {}, picture: 1}}));

const TABLE = 'app://h/p?id=12&name=Pizza%20Place&table=4';

let sandbox: TestSandbox;
beforeEach(() => {
  sandbox = startSandbox();
  mockPhone.link = undefined;
});

const front = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined);
const start = (tenant = 1) => {
  launch.tenantCode = `a0000${tenant}`;
  return render(<App />);
};

test.each([
  {why: 'the tabs', tenant: 1, opens: 'home'},
  {why: 'the taxi tabs', tenant: 4, opens: 'taxiHomeScreen'},
  {why: 'the intro, once', tenant: 2, opens: 'app_intro'},
  {why: 'the table whose code was scanned', tenant: 1, link: TABLE, opens: 'productList'},
  {why: 'the tabs, for a link that is no table', tenant: 1, link: 'app://vendor', opens: 'home'},
  {
    why: 'the tabs, for a link that cannot be read',
    tenant: 1,
    link: 'app://h/p?a=%E0%A4%A&b&table={',
    opens: 'home',
  },
])('a first start leads to $why', async ({tenant, link, opens}) => {
  mockPhone.link = link;
  start(tenant);
  await waitFor(() => expect(front()).toBe(opens));
});

test('who scanned the code on a table eats there and pays for no delivery', async () => {
  mockPhone.link = TABLE;
  start();
  await waitFor(() => expect(front()).toBe('productList'));
  expect(selectServiceMode(AppStore.getState())).toBe('dine_in');
});

test('the intro ends at the tabs, there with the table that waited, and does not come back', async () => {
  mockPhone.link = TABLE;
  const app = start(2);
  fireEvent.press(await screen.findByRole('button', {name: Strings.START}));
  await waitFor(() => expect(front()).toBe('productList'));
  expect(navigationRef.getCurrentRoute()?.params).toEqual({
    data: {category_slug: 'Restaurants', id: '12', name: 'Pizza Place', vendor: true, table_id: 4},
  });
  expect(getItem('deepLinkUrl')).toBe(TABLE);
  app.unmount();
  mockPhone.link = undefined;
  start(2);
  expect(front()).toBe('home');
});

test('later starts open at once, also without a network', async () => {
  start().unmount();
  await waitFor(() => expect(getItem('appData')).not.toBeNull());
  sandbox.trouble.offline = true;
  start();
  expect(front()).toBe('home');
  await act(async () => {});
  expect(front()).toBe('home');
});

test('a first start that fails says why, and goes on by a tap or when the phone is connected again', async () => {
  sandbox.trouble.rules.push({path: '/header', kind: 'refuse', times: 1});
  const app = start();
  fireEvent.press(await screen.findByRole('button', {name: Strings.TRY_AGAIN}));
  await waitFor(() => expect(front()).toBe('home'));
  app.unmount();
});

test('a first start without a network goes on by itself', async () => {
  sandbox.trouble.offline = true;
  start();
  act(() => mockPhone.connect(false));
  await screen.findByText(Strings.CONNECTION_ERROR);
  sandbox.trouble.offline = false;
  act(() => mockPhone.connect(true));
  await waitFor(() => expect(front()).toBe('home'));
});

test('an ended session does not keep anybody out', async () => {
  setUserData({auth_token: 'old', name: 'Mia'} as never);
  const ended = new Response('{"message": "Your session has ended."}', {status: 401});
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(ended);
  start();
  await waitFor(() => expect(front()).toBe('home'));
  expect(selectSignedIn(AppStore.getState())).toBe(false);
});
