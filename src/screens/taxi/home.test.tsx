/*
 * Tests the taxi home against the sandbox back end: which location it stores, how a saved place
 * starts a ride, and what changes when the user does. Before each test a customer signs in and the
 * screen opens with the device position still pending. A test that needs the position delivers it
 * through findDevice; the others run without one.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {permissions} from '@/platform/permissions';
import {position} from '@/platform/position';
import type {Point} from '@/platform/position/types';
import {navigationRef} from '@/routing/navigate';
import {selectLocation} from '@/store/selectors';
import {AppStore} from '@/store/store';
import {currentRouteName, openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {taxiScreens} from './screens';

const emptyScreen = () => () => null;
const screens = {taxiHomeScreen: taxiScreens.TaxiHomeScreen, addAddress: emptyScreen, login: emptyScreen};
const DEVICE = {latitude: 47.371, longitude: 8.548};

let sandbox: TestSandbox;
let findDevice: (point: Point) => void;

beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
  await signInAs('mia@example.com');
  jest.spyOn(permissions, 'checkLocation').mockResolvedValue('granted');
  // Calls to position.current share this one pending promise. Its resolver is kept in findDevice,
  // so the test decides when the device is found.
  jest.spyOn(position, 'current').mockReturnValue(new Promise(resolve => (findDevice = resolve)));
  await openScreen(screens, 'taxiHomeScreen', undefined);
  await screen.findByText('Restaurants');
});
afterEach(() => jest.restoreAllMocks());

test('loads the home data again for the first position, and not for a saved address nearby', async () => {
  await act(async () => findDevice(DEVICE));
  // One request comes from opening the screen, the second from the new position.
  await waitFor(() => expect(sandbox.calls.filter(call => call === 'POST /homepage')).toHaveLength(2));
  await waitFor(() => expect(selectLocation(AppStore.getState()).address).not.toBe(''));
  // The address was filled in after the position, and doing so must leave the device's coordinates
  // as they were.
  expect(selectLocation(AppStore.getState())).toMatchObject(DEVICE);
});

test('ignores the location that the back end used, unless the tenant is hyperlocal', async () => {
  const send = globalThis.fetch;
  // Other requests pass through untouched. A response body can be read just once, so the home
  // page's answer is rebuilt with a reqData that names a location.
  globalThis.fetch = (async (url: string, init: RequestInit) => {
    const response = await send(url, init);
    if (!url.endsWith('/homepage')) return response;
    const {data, ...rest} = await response.json();
    return Response.json({...rest, data: {...data, reqData: {address: 'Town Hall', ...DEVICE}}});
  }) as typeof fetch;
  const store = jest.spyOn(Actions, 'locationData');
  sandbox.db.tenants[0]!.preferences.is_hyperlocal = 0;
  // The preference was changed after the first initApp, so the app has to read its settings again.
  await act(async () => void (await Actions.initApp()));
  await waitFor(() => expect(AppStore.getState().home.appMainData.reqData?.address).toBe('Town Hall'));
  // Lets pending effects run first; otherwise a late call to locationData would slip past the
  // check below.
  await act(async () => {});
  expect(store).not.toHaveBeenCalled();
});

test('a saved place starts a ride from there', async () => {
  fireEvent.press(await screen.findByText('Universitätsstrasse'));
  await waitFor(() => expect(currentRouteName()).toBe('addAddress'));
  // No time was picked, hence 'now' and the two null dates.
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    cat: {id: 201},
    pickUpTimeType: 'now',
    datetime: {slectedDate: null, selectedTime: null},
    prefillAdress: {task_type_id: 1, address: expect.stringMatching(/^Universitätsstrasse 204/)},
  });
});

test('the next user sees none of the saved places, and a guest is sent to log in', async () => {
  await screen.findByText('Universitätsstrasse');
  await act(async () => {
    await Actions.userLogout();
    await signInAs('nova@example.com');
  });
  expect(screen.queryByText('Universitätsstrasse')).toBeNull();
  await act(async () => Actions.userLogout());
  // With no places to list, the row for adding one appears, and for a guest its press leads to the
  // login route.
  fireEvent.press(screen.getByText(Strings.ADD_NEW_ADDRESS));
  await waitFor(() => expect(currentRouteName()).toBe('login'));
});
