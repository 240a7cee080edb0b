/*
 * Tests the taxi address screen from its rows to the parameters it passes on to the car selection.
 * The real screen runs against a sandbox back end, while permission and position are mocked. Tests
 * use `sandbox.hold` to keep a reply back until they release it, which fixes the order of
 * overlapping requests. `vendorPositions` records each vendor request, so a test can wait for one
 * or check its point.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import type {CabBookingParams} from '@/domain/booking/routeParams';
import type {PinAddressParams} from '@/domain/place/pin';
import {Strings} from '@/languages/strings';
import {permissions} from '@/platform/permissions';
import {position} from '@/platform/position';
import {navigationRef, openRoute} from '@/routing/navigate';
import {AppStore} from '@/store/store';
import {currentRouteName, openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {addressScreens} from './screens';

/**
 * A route that renders nothing. The other two screens only have to exist, so that navigation can
 * reach them and their parameters can be read.
 */
const emptyScreen = () => () => null;
const screens = {
  addAddress: addressScreens.Addaddress,
  pinAddressOnMap: emptyScreen,
  ChooseCarTypeAndTimeTaxi: emptyScreen,
};
const PICK_UP = Strings.PICKUP_LOCATION.trim();

let sandbox: TestSandbox;
let vendorPositions: (string | undefined)[];

beforeEach(async () => {
  sandbox = startSandbox();
  // Has to be set before `initApp`, so that the app starts with it.
  sandbox.db.tenants[0]!.preferences.pickup_delivery_service_area = 1;
  await Actions.initApp();
  jest.spyOn(permissions, 'checkLocation').mockResolvedValue('granted');
  jest.spyOn(position, 'current').mockResolvedValue({latitude: 47.3769, longitude: 8.5417});
  vendorPositions = [];
  // Wraps the current `fetch` and passes every call on unchanged, noting only the latitude header
  // of requests for category 215, the one that `open` uses.
  const send = globalThis.fetch;
  globalThis.fetch = ((url: string, init: {headers: Record<string, string>}) => {
    if (url.includes('/category/215')) vendorPositions.push(init.headers.latitude);
    return send(url, init);
  }) as typeof fetch;
});
afterEach(() => {
  jest.restoreAllMocks();
  // Fails any test in which the sandbox noted an invalid request, even if its own checks passed.
  expect(sandbox.invalidRequests).toEqual([]);
});

const open = () => openScreen(screens, 'addAddress', {data: {id: 215, pickUpTimeType: 'now'}});
const done = () => fireEvent.press(screen.getByRole('button', {name: Strings.DONE}));

function type(placeholder: string, text: string) {
  fireEvent(screen.getByPlaceholderText(placeholder), 'focus');
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);
}

/**
 * Types only the first five characters, such as 'Opera' for 'Opera House', and then presses the
 * full name among the results.
 */
async function choose(placeholder: string, name: string) {
  type(placeholder, name.slice(0, 5));
  await screen.findByText(Strings.SEARCHED_RESULTS);
  fireEvent.press(screen.getByText(name));
}

/**
 * Waiting for the route comes first, because Done may still have requests to finish before it
 * navigates.
 */
async function bookingParams() {
  await waitFor(() => expect(currentRouteName()).toBe('ChooseCarTypeAndTimeTaxi'));
  return navigationRef.getCurrentRoute()?.params as CabBookingParams;
}

test('a late prefill leaves a chosen pick-up alone, and Done waits for a place that is still loading', async () => {
  const prefill = sandbox.hold('/maps/api/geocode');
  await open();
  // Makes sure the prefill is under way before a pick-up is chosen, so that its reply really comes
  // late.
  await act(() => prefill.received);
  await choose(PICK_UP, 'Opera House');
  await waitFor(() => expect(vendorPositions).toHaveLength(1));
  await act(async () => prefill.release());
  // Held only now, after the pick-up's vendors were requested, so that it catches the details of
  // the drop-off.
  const details = sandbox.hold('/maps/api/place/details');
  await choose(Strings.WHERETO, 'Botanical Garden');
  // Pressed while the drop-off is still loading. The test doesn't press it again, so this one
  // press has to lead to the booking.
  done();
  await act(() => details.received);
  details.release();
  const {tasks, cabVendors, pickUpTimeType} = await bookingParams();
  expect(tasks).toMatchObject([
    {task_type_id: 1, pre_address: 'Opera House', post_code: '8001', short_name: 'LV'},
    {task_type_id: 2, pre_address: 'Botanical Garden'},
  ]);
  expect([cabVendors.length, pickUpTimeType]).toEqual([5, 'now']);
});

test('a pinned pick-up goes to its row and loads the vendors for that point', async () => {
  await open();
  // Waits for the prefilled address, which could otherwise arrive in the middle of the steps
  // below.
  await screen.findByDisplayValue(/Limmatstadt/);
  await choose(Strings.WHERETO, 'Opera House');
  // The map buttons follow the order of the rows: 0 is the pick-up and 1 the drop-off.
  fireEvent.press(screen.getAllByRole('button', {name: Strings.SETLOCATIONONMAP})[0]!);
  const pinned = {
    task_type_id: 1 as const,
    address: 'Quay',
    pre_address: 'Quay',
    latitude: 47.372,
    longitude: 8.54,
  };
  // Returns to the screen with a place, as the map would. The extra `place_id` must not reach the
  // task: `toEqual` below would fail on it.
  await act(async () =>
    openRoute('addAddress', {prefillAdress: {...pinned, place_id: 'x'} as typeof pinned}),
  );
  done();
  expect((await bookingParams()).tasks[0]).toEqual(pinned);
  expect(vendorPositions.at(-1)).toBe('47.372');
});

test('stays open without the location, refuses a stop that was only typed, and retries the vendors', async () => {
  jest.spyOn(permissions, 'checkLocation').mockResolvedValue('blocked');
  jest.spyOn(permissions, 'requestLocation').mockResolvedValue('blocked');
  // The first drop hits the request made for the pick-up, the second the one made by Done once
  // both places are chosen. The last Done then gets through.
  sandbox.network.rules.push({path: '/category/215', kind: 'dropRequest', times: 2});
  await open();
  await screen.findByText(Strings.LOCATION_DISABLED_MSG);
  await act(async () => fireEvent.press(screen.getByText(Strings.CANCEL)));
  await choose(PICK_UP, 'Opera House');
  await waitFor(() => expect(vendorPositions).toHaveLength(1));
  // Text without a chosen suggestion has no position, so Done has to ask for one of the suggested
  // places.
  type(Strings.WHERETO, 'Somewhere');
  done();
  await screen.findByText(Strings.SELECT_SUGGESTED_PLACE);
  await choose(Strings.WHERETO, 'Botanical Garden');
  await screen.findByRole('button', {name: Strings.DONE});
  done();
  await screen.findByText(Strings.NETWORK_ERROR);
  done();
  expect((await bookingParams()).cabVendors).toHaveLength(5);
});

test('without the location, the map for a drop-off starts at the pick-up', async () => {
  jest.spyOn(permissions, 'checkLocation').mockResolvedValue('switchedOff');
  await open();
  await choose(PICK_UP, 'Opera House');
  await waitFor(() => expect(vendorPositions).toHaveLength(1));
  fireEvent.press(screen.getAllByRole('button', {name: Strings.SETLOCATIONONMAP})[1]!);
  // The map has to receive the point that the vendors were requested for. The header is a string,
  // hence the conversion below.
  const {latitude} = (navigationRef.getCurrentRoute()?.params as PinAddressParams).pickUpLocationLatLng!;
  expect(String(latitude)).toBe(vendorPositions[0]);
});

test('a stop can be added while a place is loading, and removing one keeps the others', async () => {
  await open();
  await choose(PICK_UP, 'Opera House');
  await waitFor(() => expect(vendorPositions).toHaveLength(1));
  const details = sandbox.hold('/maps/api/place/details');
  await choose(Strings.WHERETO, 'Botanical Garden');
  await act(() => details.received);
  // Adds a row while the drop-off's details are held, so their reply arrives after the rows have
  // changed.
  fireEvent.press(screen.getByRole('button', {name: Strings.ADD_A_STOP}));
  details.release();
  await choose(Strings.ADD_A_STOP, 'Boat Pier');
  // Opens the results for the drop-off again, so that removing its row also has to close them. The
  // pick-up and the added stop remain, in that order.
  type(Strings.WHERETO, 'Opera');
  await screen.findByText(Strings.SEARCHED_RESULTS);
  fireEvent.press(screen.getByRole('button', {name: Strings.REMOVE}));
  expect(screen.queryByText(Strings.SEARCHED_RESULTS)).toBeNull();
  done();
  expect((await bookingParams()).tasks.map(task => task.pre_address)).toEqual(['Opera House', 'Boat Pier']);
});

test('opened before the home data has loaded, it books in the first category', async () => {
  // Opened without `data`, so no category is given. The home data is loaded only after both places
  // are chosen, and Done has to take the category from it.
  await openScreen(screens, 'addAddress', {pickUpTimeType: 'now'});
  await choose(PICK_UP, 'Opera House');
  await choose(Strings.WHERETO, 'Botanical Garden');
  await act(() => Actions.homeData({type: 'delivery'}));
  done();
  const {id, cabVendors} = await bookingParams();
  expect(id).toBe(AppStore.getState().home.appMainData.categories?.[0]?.id);
  expect(cabVendors).not.toHaveLength(0);
});
