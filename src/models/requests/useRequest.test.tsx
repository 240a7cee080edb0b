import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';
import {Actions} from '@/actions/actions';
import {ApiError} from '@/api/apiError';
import {AppStore} from '@/store/store';
import {flashes} from '@/utils/feedback/messages';
import {useRequest} from './useRequest';

const wrapper = ({children}: {children: ReactNode}) => <Provider store={AppStore}>{children}</Provider>;

let messages: string[];
let unsubscribe: () => void;
beforeEach(() => {
  messages = [];
  unsubscribe = flashes.listen(({text}) => messages.push(text));
});
afterEach(() => unsubscribe());

/** Renders the hook with requests that the test settles by their index. */
function setUp() {
  const requests: {resolve(data: string): void; reject(error: Error): void}[] = [];
  const load = () => new Promise<string>((resolve, reject) => requests.push({resolve, reject}));
  const hook = renderHook(({id}: {id: number}) => useRequest(load, {key: id}), {
    wrapper,
    initialProps: {id: 1},
  });
  return {
    ...hook,
    reload: () => act(() => void hook.result.current.reload()),
    resolve: (index: number, data: string) => act(async () => requests[index]!.resolve(data)),
    reject: (index: number) => act(async () => requests[index]!.reject(new ApiError('refused', 'Closed'))),
  };
}

test('reports a failure, retries, and keeps the data when a later reload fails', async () => {
  const {result, reload, resolve, reject} = setUp();
  await reject(0);
  expect(result.current).toMatchObject({isLoading: false, hasFailed: true});
  expect(messages).toEqual(['Closed']);

  reload();
  expect(result.current).toMatchObject({isLoading: true, hasFailed: false});
  await resolve(1, 'loaded');
  reload();
  await reject(2);
  expect(result.current).toMatchObject({data: 'loaded', hasFailed: true});
});

test('ignores stale responses and stale failures', async () => {
  const {result, reload, resolve, reject} = setUp();
  reload();
  reload();
  await resolve(2, 'latest');
  await resolve(0, 'stale');
  await reject(1);
  expect(result.current).toMatchObject({data: 'latest', hasFailed: false});
  expect(messages).toEqual([]);
});

test.each<[string, (hook: ReturnType<typeof setUp>) => void]>([
  ['key', hook => hook.rerender({id: 2})],
  ['currency', () => act(() => Actions.updateCurrency({id: 2, label: 'US Dollar', value: 'US Dollar'}))],
])('discards the data and the request in flight when the %s changes', async (_, change) => {
  const hook = setUp();
  await hook.resolve(0, 'old');
  hook.reload();
  change(hook);
  await hook.resolve(1, 'old, reloaded');
  expect(hook.result.current).toMatchObject({data: undefined, isLoading: true});
  await hook.resolve(2, 'new');
  expect(hook.result.current.data).toBe('new');
});

test('keeps the data when the session expires, and loads it again when the user signs in', async () => {
  act(() => Actions.updateProfile({auth_token: 'first'}));
  const {result, resolve} = setUp();
  await resolve(0, 'old');
  act(() => Actions.userLogout());
  act(() => Actions.updateProfile({auth_token: 'second'}));
  expect(result.current.data).toBe('old');
  await resolve(1, 'new');
  expect(result.current.data).toBe('new');
});

test('a request in flight does not undo setData', async () => {
  const {result, reload, resolve} = setUp();
  await resolve(0, 'unrated');
  reload();
  act(() => result.current.setData(() => 'rated'));
  await resolve(1, 'unrated');
  expect(result.current.data).toBe('rated');
});

test.each<[string, (stale: ReturnType<typeof useRequest<string>>) => void]>([
  ['reload', stale => void stale.reload()],
  ['setData', stale => stale.setData(() => 'old, updated')],
])('%s from before a key change does not disturb the new request', async (_, call) => {
  const {result, rerender, resolve} = setUp();
  await resolve(0, 'old');
  const stale = result.current; // as held by a mutation that is still in flight
  rerender({id: 2});
  act(() => call(stale));
  await resolve(1, 'new');
  expect(result.current.data).toBe('new');
});
