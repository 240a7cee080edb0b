import {Actions} from '@/actions/actions';
import {emptyLocation} from '@/domain/place/records';
import {Strings} from '@/languages/strings';
import {navigationRef} from '@/routing/navigate';
import {ActionTypes} from '@/store/actionTypes';
import {restoreStore} from '@/store/restore';
import {selectSignedIn, selectUser} from '@/store/selectors';
import {getItem} from '@/store/storage';
import {AppStore, dispatch} from '@/store/store';
import {alerts, type Alert} from '@/utils/feedback/dialogs';
import {startSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {ApiError, errorMessage} from './apiError';
import {apiDelete, apiPut} from './endpoint';
import {ApiEndpoints} from './endpoints';

const respondWith = (status: number, body: unknown) => {
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  globalThis.fetch = (async () => new Response(text, {status})) as unknown as typeof fetch;
};

const errorOf = (call: Promise<unknown>) =>
  call.then(
    () => 'no error',
    (error: ApiError) => [error.kind, error.message],
  );

test.each([
  ['a rejection with a message', 200, {status: false, message: 'Too late'}, ['refused', 'Too late']],
  ['a rejection with only `error`', 422, {error: 'Unknown shop'}, ['refused', 'Unknown shop']],
  [
    'a server error prefers `message` to `error`',
    500,
    {message: 'Shop closed', error: 'E17'},
    ['server', 'Shop closed'],
  ],
  [
    'a cart conflict',
    200,
    {status: false, message: {alert: 1, error: 'One shop only'}},
    ['cartConflict', 'One shop only'],
  ],
  [
    'a failed validation, with texts for each field',
    422,
    {message: {email: ['Taken'], phone: ['Too short']}},
    ['refused', 'Taken\nToo short'],
  ],
  [
    'a list of messages',
    422,
    {status: false, message: ['Taken', 'Too short']},
    ['refused', 'Taken\nToo short'],
  ],
  ['a response without a body', 200, 'null', ['offline', 'Network Error']],
  ['an HTML page from a proxy', 200, '<html>', ['offline', 'Network Error']],
  ['a gateway timeout', 504, '<html>', ['offline', 'Network Error']],
  ['a maintenance notice', 503, {message: 'Back at noon'}, ['offline', 'Back at noon']],
  ['too many requests', 429, {message: 'Slow down'}, ['busy', 'Slow down']],
  ['401 to a guest', 401, {message: 'Unknown app'}, ['refused', 'Unknown app']],
  ['the string "false" as status is not a failure', 200, {status: 'false'}, 'no error'],
])('%s', async (_, status, body, expected) => {
  respondWith(status, body);
  await expect(errorOf(Actions.clearCart())).resolves.toEqual(expected);
});

test('PUT sends a JSON body and DELETE sends none', async () => {
  const fetch = jest.fn(async (_url: string, _request: RequestInit) => new Response('{}'));
  globalThis.fetch = fetch as unknown as typeof globalThis.fetch;
  await apiPut(ApiEndpoints.UPDATE_ADDRESS, ['code'])([7], {city: 'Bern'});
  await apiDelete(ApiEndpoints.UPDATE_ADDRESS, ['code'])([7]);
  const sent = fetch.mock.calls.map(([, {method, headers, body}]) => [
    method,
    new Headers(headers).get('content-type'),
    body,
  ]);
  expect(sent).toEqual([
    ['PUT', 'application/json', '{"city":"Bern"}'],
    ['DELETE', null, undefined],
  ]);
});

test('the text of a JavaScript error is never shown', () => {
  expect(errorMessage(new TypeError('Cannot destructure property'))).toBe(Strings.UNEXPECTED_ERROR);
});

test('a network failure', async () => {
  globalThis.fetch = () => Promise.reject(new TypeError('fetch failed'));
  await expect(errorOf(Actions.clearCart())).resolves.toEqual(['offline', 'Network Error']);
});

test.each([
  ['a load of the cart', 15, () => Actions.getCartDetail({type: 'delivery'})],
  ['a change of the cart', 15, Actions.clearCart],
  // If one of these gave up early, the customer would not know whether to pay again.
  ['an order', 60, () => Actions.placeOrder({address_id: 1, payment_option_id: 1})],
  ['a card charge', 60, () => Actions.openPaymentWebUrl(['stripe'], {action: 'cart'})],
])('%s times out after %i seconds', async (_, seconds, send) => {
  jest.useFakeTimers();
  globalThis.fetch = (_url: unknown, init?: RequestInit) =>
    new Promise((_resolve, reject) => init?.signal?.addEventListener('abort', reject));
  const onFailure = jest.fn();
  void errorOf(send()).then(onFailure);
  await jest.advanceTimersByTimeAsync(seconds * 1000 - 1);
  expect(onFailure).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(onFailure).toHaveBeenCalledWith(['offline', 'Network Error']);
  jest.useRealTimers();
});

describe('a session', () => {
  beforeEach(async () => {
    startSandbox();
    await Actions.initApp();
  });

  test('survives a restart', async () => {
    await signInAs('mia@example.com');
    dispatch(ActionTypes.CLEAR_REDUX_STATE, undefined);
    restoreStore(false);
    expect(selectUser(AppStore.getState())?.name).toBe('Mia Baumann');
    await expect(errorOf(Actions.getAddress())).resolves.toBe('no error');
  });

  test('that ends with `logout` leaves nothing of the user for the next launch', async () => {
    await signInAs('mia@example.com');
    Actions.saveAllUserAddress((await Actions.getAddress()).data!);
    Actions.logout();
    expect(AppStore.getState().initBoot.appData).toEqual({});
    restoreStore(false);
    expect(selectSignedIn(AppStore.getState())).toBe(false);
    expect(AppStore.getState().initBoot.allAddresss).toEqual([]);
  });

  test.each([
    {path: '/homepage', send: () => Actions.homeData({type: 'delivery'}), key: 'homeData'},
    {path: '/myWallet', send: () => Actions.walletHistory({limit: 1, page: 1}), key: 'walletData'},
  ] as const)('that ends during $path leaves nothing of its response', async ({path, send, key}) => {
    const sandbox = startSandbox();
    await signInAs('mia@example.com');
    const hold = sandbox.hold(path, {when: 'after'});
    const response = send();
    await hold.received;
    Actions.userLogout();
    hold.release();
    await response.catch(() => undefined);
    expect(getItem(key)).toBeNull();
  });

  test('does not start with a wrong password', async () => {
    const wrong = signInAs('mia@example.com', 'guess');
    await expect(errorOf(wrong)).resolves.toEqual(['refused', expect.any(String)]);
    expect(selectSignedIn(AppStore.getState())).toBe(false);
  });

  test('ends once when several requests get 401, and clears the user’s data', async () => {
    const sandbox = startSandbox();
    await Actions.initApp();
    await signInAs('mia@example.com');
    Actions.saveAllUserAddress((await Actions.getAddress()).data!);
    Actions.locationData({address: 'Mia’s street 1', latitude: 47.3, longitude: 8.5, isPersonal: true});
    await Actions.homeData({type: 'delivery'});
    const shown: Alert[] = [];
    const stop = alerts.listen(alert => shown.push(alert));
    const opened = jest.spyOn(navigationRef, 'isReady').mockReturnValue(false);
    sandbox.network.rules.push({path: '', kind: 'sessionExpired', times: 3});
    await Promise.allSettled([Actions.getAddress(), Actions.getAddress(), Actions.getWishlistProducts()]);
    stop();
    opened.mockRestore();
    expect(shown).toHaveLength(1);
    expect(AppStore.getState().initBoot.allAddresss).toEqual([]);
    expect(AppStore.getState().home).toMatchObject({
      location: emptyLocation,
      appMainData: {queryKey: undefined},
    });
    dispatch(ActionTypes.CLEAR_REDUX_STATE, undefined);
    restoreStore(false);
    expect(selectSignedIn(AppStore.getState())).toBe(false);
    expect(AppStore.getState().initBoot.allAddresss).toEqual([]);
    expect(AppStore.getState().home).toMatchObject({location: emptyLocation, appMainData: {}});
  });
});
