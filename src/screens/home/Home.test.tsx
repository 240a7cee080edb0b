/*
 * Tests the home screen against a sandboxed back end, with the device's permission and position
 * mocked. The helpers run in order: start creates the sandbox and initialises the app, then open
 * mounts the screen and waits for its content. The tests share the app store and the sandbox
 * variable, so each begins with a call to start. They cover loading and retrying under two
 * layouts, and the rules for when the current location may change, be kept or be cleared.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import type {AddressRecord} from '@/domain/place/records';
import {Strings} from '@/languages/strings';
import {position} from '@/platform/position';
import {goBack, openRoute, pushRoute} from '@/routing/navigate';
import {ActionTypes} from '@/store/actionTypes';
import {restoreStore} from '@/store/restore';
import {selectCartCount, selectLocation, selectServiceMode} from '@/store/selectors';
import {getItem} from '@/store/storage';
import {AppStore, dispatch} from '@/store/store';
import {openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {Home} from './Home';

jest.mock('@/platform/permissions', () => ({permissions: {checkLocation: async () => 'granted'}}));
// The device stays at one fixed point, and the platform finds no address for it. The postcode that
// open waits for must therefore come from another source.
jest.mock('@/platform/position', () => ({
  position: {current: async () => ({latitude: 47.3769, longitude: 8.5417}), addressAt: async () => undefined},
}));

const HOME_REQUEST = 'POST /homepage';
const state = () => AppStore.getState();
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', {name}));

let sandbox: TestSandbox;
async function start(layout: 1 | 2) {
  sandbox = startSandbox();
  // The layout has to be set before initApp, which loads the tenant's preferences. The call log is
  // emptied afterwards, so that a test sees only the requests made after launch.
  sandbox.db.tenants[0]!.preferences.home_page_style = layout;
  await Actions.initApp();
  sandbox.calls.length = 0;
}

/**
 * Waits for a category and for the address, which arrive separately. A test that went on after the
 * first could still have its location changed by the second.
 */
async function open() {
  await openScreen({home: () => Home}, 'home', undefined);
  await screen.findByText('Restaurants');
  await screen.findByText(/8001/); // postcode of the mocked device position
}

/**
 * Puts one unit of the first catalogue product into the cart through the real actions, so
 * selectCartCount gives 1 afterwards.
 */
async function fillCart() {
  const {sku, variant} = sandbox.db.catalogue.products[0]!;
  const response = await Actions.addProductsToCart({
    sku,
    quantity: 1,
    product_variant_id: variant[0]!.id,
    type: 'delivery',
  });
  act(() => Actions.cartItemQty(response));
}

/**
 * Opens the home route with the details of a place, as a place search would deliver them. The
 * coordinates sit under geometry.location, separate from the address text.
 */
const selectPlace = (formatted_address: string, lat: number, lng: number) =>
  act(async () => openRoute('home', {details: {formatted_address, geometry: {location: {lat, lng}}}}));

describe.each([1, 2] as const)('layout %i', layout => {
  beforeEach(() => start(layout));

  test('requests the home page once, and shows the stored page on an offline relaunch', async () => {
    await open();
    // Map requests are left out of the comparison, since looking up the address isn't part of
    // loading the page. What remains must be exactly one home page request.
    expect(sandbox.calls.filter(call => !call.includes('/maps/'))).toEqual([HOME_REQUEST]);
    expect(sandbox.invalidRequests).toEqual([]);

    // Imitates a relaunch: the screen is unmounted, the state in memory cleared and the store
    // restored. The network goes offline before the screen opens again, so the categories can only
    // come from storage, and the network error must show as well.
    screen.unmount();
    dispatch(ActionTypes.CLEAR_REDUX_STATE, undefined);
    restoreStore(false);
    sandbox.network.offline = true;
    await open();
    await screen.findByText(Strings.NETWORK_ERROR);
  });

  test('shows a retry button, not the stale page, when loading another service mode fails', async () => {
    await open();
    // The rule applies to one request, so the tab press fails and the retry that follows succeeds.
    sandbox.network.rules.push({path: '/homepage', kind: 'serverError', times: 1});
    fireEvent.press(screen.getByRole('tab', {name: Strings.TAKEAWAY}));
    await screen.findByRole('button', {name: Strings.TRY_AGAIN});
    expect(screen.queryByText('Restaurants')).toBeNull();
    press(Strings.TRY_AGAIN);
    await screen.findByText('Restaurants');
    // The chosen mode must survive the failure, and the loaded page must belong to it. Otherwise
    // the retry could have brought back the delivery page unnoticed.
    expect(selectServiceMode(state())).toBe('takeaway');
    expect(state().home.appMainData.queryKey).toContain('takeaway');
  });

  test('a response without data is a failure with a retry', async () => {
    // The rule has no limit, so automatic retries couldn't hide the failure. It is removed before
    // the button is pressed. The address must appear even though the home page request has failed.
    sandbox.network.rules.push({path: '/homepage', kind: 'noData', times: Infinity});
    await openScreen({home: () => Home}, 'home', undefined);
    await screen.findByText(Strings.UNEXPECTED_ERROR);
    await screen.findByText(/8001/);
    await screen.findByRole('button', {name: Strings.TRY_AGAIN});
    sandbox.network.rules = [];
    press(Strings.TRY_AGAIN);
    await screen.findByText('Restaurants');
  });
});

test('changes the location only after the user confirms and the cart has been cleared', async () => {
  await start(1);
  await open();
  await fillCart();
  // This location and a cart count of 1 are the baseline that must be unchanged after the
  // cancelled attempt and after the failed one.
  const home = selectLocation(state());

  await selectPlace('Elsewhere 1', 47.39, 8.52);
  press(Strings.CANCEL);
  expect([selectLocation(state()), selectCartCount(state())]).toEqual([home, 1]);

  // Emptying the cart fails once. The user has confirmed, but the location must not move while the
  // cart still holds products chosen for the old one.
  sandbox.network.rules.push({path: '/cart/empty', kind: 'serverError', times: 1});
  await selectPlace('Elsewhere 2', 47.39, 8.52);
  await act(async () => press(Strings.CLEAR_CART2));
  await screen.findByText(/Something went wrong on our side/);
  expect([selectLocation(state()), selectCartCount(state())]).toEqual([home, 1]);

  await selectPlace('Elsewhere 3', 47.39, 8.52);
  press(Strings.CLEAR_CART2);
  // Clearing the cart is asynchronous, so the new address is awaited. The cart is checked after
  // that, which proves it was already empty when the location changed.
  await waitFor(() => expect(selectLocation(state()).address).toBe('Elsewhere 3'));
  expect(selectCartCount(state())).toBe(0);
});

test('signing out keeps a selected place', async () => {
  await start(1);
  await signInAs('mia@example.com');
  await open();
  // The place was picked by hand rather than taken from the account, so it must outlast the
  // sign-out and the next opening of the screen.
  await selectPlace('Opera 1', 47.39, 8.52);
  screen.unmount();
  Actions.userLogout();
  await openScreen({home: () => Home}, 'home', undefined); // with new tabs
  await screen.findByText('Restaurants');
  expect(selectLocation(state()).address).toBe('Opera 1');
});

test('the position is read again only after a saved address has changed', async () => {
  await start(1);
  await signInAs('mia@example.com');
  const [first, second, third] = (await Actions.getAddress()).data!;
  // Places the mocked device at a saved address and returns the spy. The coordinates go through
  // Number() because the mocked position needs numeric values.
  const moveTo = ({latitude, longitude}: AddressRecord) =>
    jest
      .spyOn(position, 'current')
      .mockResolvedValue({latitude: Number(latitude), longitude: Number(longitude)});
  moveTo(first!);
  await openScreen({home: () => Home, settings: () => () => null}, 'home', undefined);
  await waitFor(() => expect(selectLocation(state())).toMatchObject({address: first!.address}));

  const read = moveTo(second!);
  const visitSettings = async () => {
    act(() => pushRoute('settings'));
    await act(async () => goBack());
  };
  // Forgets the reads made while opening, so the next check counts only those caused by leaving
  // the screen and coming back.
  read.mockClear();
  await visitSettings();
  expect(read).not.toHaveBeenCalled();
  // The device has been at the second address since the spy was renewed, but nothing has read it.
  // Deleting the third address, which is neither of the two, is enough to make the next return
  // read the position.
  await act(() => Actions.deleteAddress([third!.id]));
  await visitSettings();
  await waitFor(() => expect(selectLocation(state())).toMatchObject({address: second!.address}));
  jest.restoreAllMocks();
});

test('recovers from a malformed saved address', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined); // React logs the render error
  await start(1);
  await signInAs('mia@example.com');
  // The original fetch is kept before it is spied on; calling globalThis.fetch inside the mock
  // would call the mock itself without end. Only the address book's response is altered: each
  // address becomes an object where text is expected.
  const send = globalThis.fetch;
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    const response = await send(url, init);
    if (!String(url).endsWith('/addressBook')) return response;
    const {data} = await response.json();
    return Response.json({data: data.map((row: AddressRecord) => ({...row, address: {text: row.address}}))});
  });
  await openScreen({home: () => Home}, 'home', undefined);
  const retry = await screen.findByRole('button', {name: Strings.TRY_AGAIN});
  // The malformed address must not have reached storage, or it would break the screen again on the
  // next launch. The real fetch is put back before the retry, so that the retry gets usable rows.
  expect(getItem('location')).toMatchObject({address: ''});
  fetch.mockImplementation(send);
  fireEvent.press(retry);
  await screen.findByText('Restaurants');
  await waitFor(() => expect(selectLocation(state()).address).toMatch(/\w/));
  jest.restoreAllMocks();
});

test.each(['the address book', 'the back end'])('signing out clears an address from %s', async source => {
  await start(1);
  await signInAs('mia@example.com');
  const [saved] = (await Actions.getAddress()).data!;
  const {address, latitude, longitude} = saved!;
  // With no device position, the address can only come from the home page response, so reqData is
  // filled with the saved one. In the other case the mocked position stays in place.
  if (source === 'the back end') {
    const send = globalThis.fetch;
    jest.spyOn(position, 'current').mockRejectedValue(new Error('No position'));
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
      const response = await send(url, init);
      if (!String(url).endsWith('/homepage')) return response;
      const {data} = await response.json();
      return Response.json({data: {...data, reqData: {address, latitude, longitude}}});
    });
  }
  await openScreen({home: () => Home}, 'home', undefined);
  // An address must be present before signing out; otherwise the final check for an empty one
  // would pass without proving anything.
  await waitFor(() => expect(selectLocation(state()).address).not.toBe(''));
  screen.unmount();
  Actions.userLogout();
  expect(selectLocation(state()).address).toBe('');
  jest.restoreAllMocks();
});
