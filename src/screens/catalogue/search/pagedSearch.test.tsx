/*
 * Runs the paged search hook against the real store and a sandboxed network, then checks the
 * requests sent, the rows kept and the recent results. Each test starts with a new sandbox and an
 * initialised app. The last test needs no hook: it maps results to routes directly.
 */
import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';
import {Actions} from '@/actions/actions';
import type {SearchResult} from '@/domain/catalogue/product';
import {searchTarget} from '@/routing/searchTarget';
import {ActionTypes} from '@/store/actionTypes';
import {restoreStore} from '@/store/restore';
import {AppStore, dispatch} from '@/store/store';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {usePagedSearch} from './usePagedSearch';

jest.mock('@/platform/position', () => ({
  position: {current: async () => ({latitude: 47.37, longitude: 8.54})},
}));

let sandbox: TestSandbox;
beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
});

const wrapper = ({children}: {children: ReactNode}) => <Provider store={AppStore}>{children}</Provider>;

/**
 * The empty text starts no query. Awaiting it in `act` lets the updates from mounting settle
 * before a test types.
 */
async function openSearch() {
  const {result} = renderHook(() => usePagedSearch(undefined), {wrapper});
  const type = (text: string) => act(async () => result.current.changeText(text));
  await type('');
  return {result, type};
}

test('sends one request for a word typed quickly, and none for spaces', async () => {
  const {result, type} = await openSearch();
  // Two spaces start no timer, and each further text cancels the timer of the one before, so only
  // "piz" lasts long enough to be sent.
  for (const text of ['  ', 'p', 'pi', 'piz']) await type(text);
  await waitFor(() => expect(result.current.pages.rows).not.toEqual([]));
  expect(sandbox.calls.filter(call => call.includes('/search'))).toEqual(['POST /search/all']);
  expect(sandbox.invalidRequests).toEqual([]);

  // A blank text drops the query at once, without the typing pause, so the rows are already gone
  // here.
  await type(' ');
  expect(result.current.pages.rows).toEqual([]);
});

test('keeps the results when a further page fails, and retries that page', async () => {
  const {result, type} = await openSearch();
  await type('a');
  await waitFor(() => expect(result.current.pages.rows).toHaveLength(10));
  // Added after the first page has arrived, so it hits page two, and `times: 1` lets the retry
  // through.
  sandbox.network.rules.push({path: '/search', kind: 'serverError', times: 1});
  await act(() => result.current.pages.loadMore());
  await waitFor(() => expect(result.current.pages.failed).toBe(true));
  expect(result.current.pages.rows).toHaveLength(10);

  await act(() => result.current.pages.retry());
  await waitFor(() => expect(result.current.pages.rows).toHaveLength(20));
  // Ids are only compared together with their type. Twenty distinct keys show that the retry
  // brought new rows and did not repeat the first page.
  expect(new Set(result.current.pages.rows.map(row => row.response_type + row.id)).size).toBe(20);
});

test('remembers the last ten distinct results across a restart, until they are cleared', async () => {
  // Emptying the store and restoring it stands for a restart: only what was saved comes back.
  const recentAfterRestart = () => {
    dispatch(ActionTypes.CLEAR_REDUX_STATE, undefined);
    restoreStore(false);
    return AppStore.getState().initBoot.searchText.map(({id}) => id);
  };
  const {result} = await openSearch();
  // The eleventh result pushes out 1. Opening 5 again neither adds a second entry nor moves it, so
  // the list stays 2 to 11.
  for (const id of [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 5])
    result.current.open({id, response_type: 'category'});
  expect(recentAfterRestart()).toEqual([2, 3, 4, 5, 6, 7, 8, 9, 10, 11]);
  Actions.deleteSearchResults();
  expect(recentAfterRestart()).toEqual([]);
});

// In the first row the result's own `redirect_to` wins over the one nested in `type`.
test.each<[Omit<SearchResult, 'id'>, string | undefined]>([
  [{response_type: 'category', redirect_to: 'Vendor', type: {redirect_to: 'Product'}}, 'vendor'],
  [{response_type: 'category', redirect_to: 'Product'}, 'productList'],
  [{response_type: 'category', redirect_to: 'Subcategory'}, 'VendorDetail'],
  [{response_type: 'category', redirect_to: 'Laundry'}, 'productList'],
  [{response_type: 'category', redirect_to: 'Brand'}, 'categoryBrands'],
  [{response_type: 'category', redirect_to: 'Pickup/Delivery'}, 'delivery'],
  [{response_type: 'brand'}, 'BrandProducts'],
])('the result %j opens %s', (result, route) => expect(searchTarget({id: 1, ...result})?.route).toBe(route));
