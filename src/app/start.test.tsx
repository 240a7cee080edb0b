/*
 * Launches the whole app against the sandbox and checks which route opens first, or which message
 * appears when none can. `launchApp` picks the tenant and renders the root, `mockDevice` supplies
 * the deep link and the connection changes, and `fakeApp` counts restarts. Unmounting and
 * launching again plays the part of a later launch. Storage and the store outlive the unmount, and
 * several tests depend on that.
 */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {switchLanguage} from '@/models/account/switchLanguage';
import {launch} from '@/platform/launch';
import {navigationRef} from '@/routing/navigate';
import {ActionTypes} from '@/store/actionTypes';
import {selectLanguages, selectServiceMode, selectSignedIn} from '@/store/selectors';
import {getItem, setItem, setUserData} from '@/store/storage';
import {AppStore, dispatch} from '@/store/store';
import {fakeApp} from '@test/platform/app';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {waitForCalls} from '@test/waitForCalls';
import {AppRoot} from './AppRoot';

// Uses the real navigators and the sandbox. Only the launch screens are real; all others render nothing.
jest.mock('@/navigation/screensIndex', () => {
  // Loaded inside the factory because Jest hoists `jest.mock` above the imports. For a name that
  // is not a launch screen, the proxy returns a function that gives a component rendering nothing.
  const {startScreens} = jest.requireActual('@/screens/start/screens');
  return {
    ScreensIndex: new Proxy(startScreens, {get: (screens, name) => screens[name] ?? (() => () => null)}),
  };
});

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

/**
 * The `mock` prefix is required: Jest rejects hoisted factories that refer to other outer
 * variables.
 */
const mockDevice = {
  link: undefined as string | undefined,
  setConnected: (_: boolean) => {},
};
jest.mock('@/platform/deepLinks', () => ({
  deepLinks: {
    subscribe(listener: (url: string) => void, skipsLaunchLink: boolean) {
      // Delivers the link during the subscription itself, unless the app asks to skip the link it
      // was launched with.
      if (mockDevice.link && !skipsLaunchLink) listener(mockDevice.link);
      return () => {};
    },
  },
}));
jest.mock('@/platform/connectivity', () => ({
  connectivity: {
    // Keeps the app's listener so that a test can report a connection change, and returns an
    // unsubscribe function that does nothing.
    subscribe: (listener: (connected: boolean) => void) => ((mockDevice.setConnected = listener), () => {}),
  },
}));
jest.mock('./push/push', () => ({notificationListener: () => () => {}}));
jest.mock('@/platform/updates', () => ({updates: {isAvailable: async () => false}}));
jest.mock('@/platform/splash', () => ({splash: {hide() {}, image: 1}}));

/**
 * The table link tests expect `id=12` and `table=4` to arrive as the numbers 12 and 4, and the
 * name decoded to `Pizza Place`.
 */
const TABLE_LINK = 'https://h/vendor/pizza?id=12&name=Pizza%20Place&table=4';

let sandbox: TestSandbox;
beforeEach(() => {
  sandbox = startSandbox();
  Strings.setLanguage('en');
  // The fake app is shared by all tests, so restarts counted in one would otherwise carry over to
  // the next.
  Object.assign(fakeApp, {restarts: 0, rightToLeft: false, pendingRightToLeft: false});
  mockDevice.link = undefined;
});

/**
 * Gives `undefined` until a navigator is mounted, so `waitFor` can poll it from the start of a
 * launch.
 */
const currentRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined);
const launchApp = (tenant = 1) => {
  launch.tenantCode = `a0000${tenant}`;
  return render(<AppRoot />);
};

// In the malformed link, `%E0%A4%A` ends in an incomplete escape, which `decodeURIComponent`
// rejects by throwing. The launch must survive that and open the tabs.
test.each([
  {title: 'the tabs', tenant: 1, route: 'home'},
  {title: 'the taxi tabs', tenant: 4, route: 'taxiHomeScreen'},
  {title: 'the intro, if the tenant has one', tenant: 2, route: 'app_intro'},
  {title: 'the menu, for a table link', tenant: 1, link: TABLE_LINK, route: 'productList'},
  {title: 'the tabs, for a link without a table', tenant: 1, link: 'app://vendor', route: 'home'},
  {
    title: 'the tabs, for a malformed link',
    tenant: 1,
    link: 'app://h/p?a=%E0%A4%A&b&table={',
    route: 'home',
  },
])('the first launch opens $title', async ({tenant, link, route}) => {
  mockDevice.link = link;
  launchApp(tenant);
  await waitFor(() => expect(currentRoute()).toBe(route));
});

test('a table link switches the service mode to dine-in', async () => {
  mockDevice.link = TABLE_LINK;
  launchApp();
  await waitFor(() => expect(currentRoute()).toBe('productList'));
  expect(selectServiceMode(AppStore.getState())).toBe('dine_in');
});

test('a table link opens after the intro, and the intro is not shown again', async () => {
  mockDevice.link = TABLE_LINK;
  const app = launchApp(2);
  fireEvent.press(await screen.findByRole('button', {name: Strings.START}));
  await waitFor(() => expect(currentRoute()).toBe('productList'));
  expect(navigationRef.getCurrentRoute()?.params).toEqual({
    data: {category_slug: 'Restaurants', id: 12, name: 'Pizza Place', vendor: true, table_id: 4},
  });
  expect(getItem('deepLinkUrl')).toBe(TABLE_LINK);
  app.unmount();
  mockDevice.link = undefined;
  launchApp(2);
  // Checked without waiting: the second launch must reach the tabs in its first render, from what
  // the first one stored.
  expect(currentRoute()).toBe('home');
});

test('the restart in another language does not open the table link again, but the next launch does', async () => {
  mockDevice.link = TABLE_LINK;
  const app = launchApp();
  await waitFor(() => expect(currentRoute()).toBe('productList'));
  await switchLanguage(selectLanguages(AppStore.getState()).find(({sort_code}) => sort_code === 'de')!);
  app.unmount();
  // Unmounting does not reset the language of the strings, so it is set back to the value that
  // `beforeEach` gives.
  Strings.setLanguage('en');
  const initApp = jest.spyOn(Actions, 'initApp');
  const restarted = launchApp();
  // The route is checked only after the launch has begun its settings request, which gives a
  // wrongly reopened link a chance to show.
  await waitForCalls(initApp);
  expect(currentRoute()).toBe('home');
  restarted.unmount();
  launchApp();
  await waitFor(() => expect(currentRoute()).toBe('productList'));
});

test('later launches open the tabs immediately, even offline', async () => {
  launchApp().unmount();
  // The first launch is unmounted at once, but its request goes on. Going offline before the
  // settings are stored would leave the next launch without any.
  await waitFor(() => expect(getItem('appData')).not.toBeNull());
  sandbox.network.offline = true;
  const initApp = jest.spyOn(Actions, 'initApp');
  launchApp();
  expect(currentRoute()).toBe('home');
  await waitForCalls(initApp);
  // Checked a second time because the failed refresh must not replace the open tabs with an error.
  expect(currentRoute()).toBe('home');
});

test.each(['the next launch', 'the button'])(
  'a home page that the tabs cannot render is replaced by %s',
  async recovery => {
    const app = launchApp();
    await waitFor(() => expect(currentRoute()).toBe('home'));
    jest.spyOn(console, 'error').mockImplementation(); // React logs the error
    // Fetches valid home data first, so that the faked response differs from it only in
    // `categories`, which becomes a string.
    const {data} = await Actions.homeData({type: 'delivery'});
    jest
      .spyOn(globalThis, 'fetch')
      .mockResolvedValueOnce(Response.json({data: {...data, categories: 'none'}}));
    // `mockResolvedValueOnce` covers this request only. Later ones reach the sandbox again, which
    // is what makes recovery possible.
    await act(() => Actions.homeData({type: 'delivery'}));
    const button = screen.getByRole('button', {name: Strings.TRY_AGAIN});

    if (recovery === 'the button') fireEvent.press(button);
    else {
      app.unmount();
      // The store is a module-level object that survives the unmount, so it has to be emptied by
      // hand to resemble a new process.
      dispatch(ActionTypes.CLEAR_REDUX_STATE, undefined);
      launchApp();
    }
    await waitFor(() => expect(screen.queryByRole('button', {name: Strings.TRY_AGAIN})).toBeNull());
    expect(currentRoute()).toBe('home');
  },
);

test('the intro of an Arabic tenant waits for the restart in the other writing direction', async () => {
  // The list counts from zero, so index 1 is the tenant that `launchApp(2)` opens.
  sandbox.db.tenants[1]!.languages = ['ar'];
  const app = launchApp(2);
  await waitFor(() => expect(fakeApp.restarts).toBe(1));
  // Lets pending promises and state updates finish before the unmount.
  await act(async () => {});
  app.unmount();
  launchApp(2);
  expect(currentRoute()).toBe('app_intro');
});

test('a language that a settings refresh has stored changes the writing direction at the next launch', async () => {
  launchApp().unmount();
  await waitFor(() => expect(getItem('appData')).not.toBeNull());
  setItem('language', 'ar');
  launchApp().unmount();
  expect(fakeApp).toMatchObject({restarts: 1, rightToLeft: true});

  fakeApp.rightToLeft = false; // a platform that ignores the change must not make the app restart for ever
  launchApp().unmount();
  expect(fakeApp.restarts).toBe(1);

  // The launch in English needs no restart, as the direction is already left-to-right, but it
  // allows a new attempt for Arabic. The count therefore goes from 1 to 2.
  for (const language of ['en', 'ar']) {
    setItem('language', language);
    launchApp().unmount();
  }
  expect(fakeApp).toMatchObject({restarts: 2, rightToLeft: true});
});

test('opens the tabs if the platform fails to restart the app', async () => {
  launchApp().unmount();
  await waitFor(() => expect(getItem('appData')).not.toBeNull());
  setItem('language', 'ar');
  launchApp();
  // No navigator is mounted while the restart is pending, so there is no route yet.
  expect(currentRoute()).toBeUndefined();
  fakeApp.failRestart();
  await waitFor(() => expect(currentRoute()).toBe('home'));
});

test('a failed first launch can be retried with the button', async () => {
  // `times: 1` makes only the first request fail, so the one sent by the button succeeds.
  sandbox.network.rules.push({path: '/header', kind: 'serverError', times: 1});
  const app = launchApp();
  fireEvent.press(await screen.findByRole('button', {name: Strings.TRY_AGAIN}));
  await waitFor(() => expect(currentRoute()).toBe('home'));
  app.unmount();
});

test('an offline first launch continues when the connection returns', async () => {
  sandbox.network.offline = true;
  launchApp();
  act(() => mockDevice.setConnected(false));
  await screen.findByText(Strings.CONNECTION_ERROR);
  // The network must work before the listener reports the connection, or the request that this
  // triggers would fail too.
  sandbox.network.offline = false;
  act(() => mockDevice.setConnected(true));
  await waitFor(() => expect(currentRoute()).toBe('home'));
});

test('launches as a guest if the stored session has expired', async () => {
  setUserData({auth_token: 'old', name: 'Mia'} as never);
  const unauthorized = new Response('{"message": "Your session has ended."}', {status: 401});
  // Only the first request is refused. The next one reaches the sandbox, so the launch can go on
  // without the old session.
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(unauthorized);
  launchApp();
  await waitFor(() => expect(currentRoute()).toBe('home'));
  expect(selectSignedIn(AppStore.getState())).toBe(false);
});

test.each([
  {status: 401, message: 'This app is not registered.'},
  {status: 503, message: 'Closed for maintenance until noon.'},
])(
  'shows the message of a $status response to a guest, and does not retry by itself',
  async ({status, message}) => {
    // A second request would get a normal answer from the sandbox and open the app, so the single
    // call and the visible message together show that there was no automatic retry.
    const fetch = jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json({message}, {status}));
    launchApp();
    await screen.findByText(message);
    expect(screen.getByRole('button', {name: Strings.TRY_AGAIN})).toBeOnTheScreen();
    expect(fetch).toHaveBeenCalledTimes(1);
  },
);
