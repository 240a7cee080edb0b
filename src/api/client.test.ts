import {Actions} from '@/actions/actions';
import {navigationRef} from '@/routing/navigate';
import {restoreStore} from '@/store/restore';
import {ActionTypes} from '@/store/actionTypes';
import {selectSignedIn, selectUser} from '@/store/selectors';
import {AppStore, put} from '@/store/store';
import {alerts, type Alert} from '@/utils/feedback/dialogs';
import {startSandbox} from '../../tools/jest/sandbox';
import {ApiError} from './failure';

const answers = (status: number, body: unknown) => {
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  globalThis.fetch = (async () => new Response(text, {status})) as unknown as typeof fetch;
};

const failureOf = (call: Promise<unknown>) =>
  call.then(
    () => 'no failure',
    (error: ApiError) => [error.kind, error.message],
  );

test.each([
  ['a refusal with its reason', 200, {status: false, message: 'Too late'}, ['refused', 'Too late']],
  ['a refusal that only names an error', 422, {error: 'Unknown shop'}, ['refused', 'Unknown shop']],
  [
    'the message comes before the error',
    500,
    {message: 'Shop closed', error: 'E17'},
    ['broken', 'Shop closed'],
  ],
  [
    'a conflict in the cart',
    200,
    {status: false, message: {alert: 1, error: 'One shop only'}},
    ['cartConflict', 'One shop only'],
  ],
  ['an answer without a body', 200, 'null', ['offline', 'Network Error']],
  ['a page of a proxy in between', 200, '<html>', ['offline', 'Network Error']],
  ['a gateway that gave up waiting', 504, {message: 'Timed out'}, ['offline', 'Network Error']],
  ['a status that is only the word false', 200, {status: 'false'}, 'no failure'],
])('%s', async (_, status, body, expected) => {
  answers(status, body);
  await expect(failureOf(Actions.clearCart())).resolves.toEqual(expected);
});

test('no answer at all', async () => {
  globalThis.fetch = () => Promise.reject(new TypeError('fetch failed'));
  await expect(failureOf(Actions.clearCart())).resolves.toEqual(['offline', 'Network Error']);
});

test('a line that has gone dead', async () => {
  jest.useFakeTimers();
  globalThis.fetch = (_: unknown, init?: RequestInit) =>
    new Promise((_answer, fail) => init?.signal?.addEventListener('abort', fail));
  const failure = failureOf(Actions.clearCart());
  await jest.advanceTimersByTimeAsync(60_000);
  await expect(failure).resolves.toEqual(['offline', 'Network Error']);
  jest.useRealTimers();
});

describe('a session', () => {
  const device = {device_type: 'android', device_token: 'phone', fcm_token: 'phone'} as const;
  const signIn = () => Actions.login({email: 'mia@example.com', password: 'secret1', ...device});

  beforeEach(async () => {
    startSandbox();
    await Actions.initApp();
  });

  test('survives a restart', async () => {
    await signIn();
    put(ActionTypes.CLEAR_REDUX_STATE, undefined);
    restoreStore(false);
    expect(selectUser(AppStore.getState())?.name).toBe('Mia Baumann');
    await expect(failureOf(Actions.getAddress())).resolves.toBe('no failure');
  });

  test('is not begun by a refused password', async () => {
    const wrong = Actions.login({email: 'mia@example.com', password: 'guess', ...device});
    await expect(failureOf(wrong)).resolves.toEqual(['refused', expect.any(String)]);
    expect(selectSignedIn(AppStore.getState())).toBe(false);
  });

  test('ends once, however many of its calls are turned away, and takes along what was the user’s', async () => {
    const sandbox = startSandbox();
    await Actions.initApp();
    await signIn();
    Actions.saveAllUserAddress((await Actions.getAddress()).data);
    const shown: Alert[] = [];
    const stop = alerts.listen(alert => shown.push(alert));
    const opened = jest.spyOn(navigationRef, 'isReady').mockReturnValue(false);
    sandbox.trouble.rules.push({path: '', kind: 'expired', times: 3});
    await Promise.allSettled([Actions.getAddress(), Actions.getAddress(), Actions.getWishlistProducts()]);
    stop();
    opened.mockRestore();
    expect(shown).toHaveLength(1);
    expect(AppStore.getState().initBoot.allAddresss).toEqual([]);
    put(ActionTypes.CLEAR_REDUX_STATE, undefined);
    restoreStore(false);
    expect(selectSignedIn(AppStore.getState())).toBe(false);
    expect(AppStore.getState().initBoot.allAddresss).toEqual([]);
  });
});
