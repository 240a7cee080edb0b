/*
 * Runs the product list screens against a sandbox backend and checks both what is shown and which
 * requests were sent. Each test opens the list through real navigation, with the real filter
 * screen registered beside it, so choices travel the whole way from a tap to the request and back.
 * The sandbox's call log is the main evidence, and its order matters: assertions often read the
 * last entry.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import type {ProductListParams} from '@/domain/catalogue/routeData';
import {Strings} from '@/languages/strings';
import {clearCart} from '@/models/cart/cartRequests';
import {goBack, navigationRef, pushRoute} from '@/routing/navigate';
import {currentRouteName, openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {Filter} from '../filter/Filter';
import {ProductList} from './ProductList';
import {ProductList2} from './ProductList2';

/**
 * Written in the form the sandbox logs, method then path; 25 is the vendor id that `open` passes
 * by default.
 */
const LIST_REQUEST = 'GET /vendor/25';
const FILTER_REQUEST = 'POST /vendor/filters/25';

let sandbox: TestSandbox;
beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
  // Drops the requests made by initApp, so a test sees just those of its own screens. Emptying the
  // array in place keeps the sandbox logging to it.
  sandbox.calls.length = 0;
});

const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}));

// Both versions of the screen must pass the same tests, so a change in behaviour has to reach
// both.
describe.each(Object.entries({ProductList, ProductList2}))('%s', (_, Screen) => {
  // The search screen renders nothing: the tests need its route and params, not its content.
  const screens = {
    productList: () => Screen,
    filter: () => Filter,
    SearchProductVendorItem: () => () => null,
  };
  // Opens the whole vendor by default; the argument overrides or adds params to narrow it to a
  // category.
  const open = (category?: Partial<ProductListParams>) =>
    openScreen(screens, 'productList', {data: {id: 25, vendor: true, ...category}});

  test('loads once on open, and on return only after five minutes or for another user', async () => {
    await open();
    await screen.findByText('Linen shirt');
    // Goes to another screen, runs `leave` while the list is out of focus, comes back and counts
    // the list requests made since. The log is emptied first, so the initial load doesn't count.
    const visitHome = async (leave: () => unknown) => {
      sandbox.calls.length = 0;
      act(() => pushRoute('home'));
      await act(async () => leave());
      await act(async () => goBack());
      return sandbox.calls.filter(call => call === LIST_REQUEST).length;
    };
    expect(await visitHome(clearCart)).toBe(0);
    expect(await visitHome(() => signInAs('mia@example.com'))).toBe(1);
    // 301,000 ms is one second past five minutes.
    const later = Date.now() + 301_000;
    expect(await visitHome(() => jest.spyOn(Date, 'now').mockReturnValue(later))).toBe(1);
    // Restores the real clock, which would otherwise stay fixed for the tests that follow.
    jest.restoreAllMocks();
  });

  test('applies a filter, shows it as selected on reopening, and clears it', async () => {
    await open();
    await screen.findByText('Wool socks');
    press(Strings.FILTER);
    fireEvent.press(screen.getByText('Size'));
    fireEvent.press(screen.getByText('M'));
    press(Strings.APPLY);
    await waitFor(() => expect(sandbox.calls.at(-1)).toBe(FILTER_REQUEST));
    // The filter screen closes after a delay, so the return to the list has to be awaited apart
    // from the request.
    await waitFor(() => expect(currentRouteName()).toBe('productList'));
    expect(screen.getByText('Linen shirt')).toBeOnTheScreen();
    expect(screen.queryByText('Wool socks')).toBeNull();

    press(Strings.FILTER);
    fireEvent.press(screen.getByText('Size'));
    expect(screen.getByRole('checkbox', {name: 'M'})).toBeChecked();
    press(Strings.CLEAR);
    await screen.findByText('Wool socks');
    // With nothing selected, the list goes back to its plain GET request.
    expect(sandbox.calls.at(-1)).toBe(LIST_REQUEST);
    expect(sandbox.invalidRequests).toEqual([]);
  });

  test('in one category of a vendor, the filter and the search cover that category', async () => {
    const {id, slug, menu} = sandbox.db.catalogue.vendors.find(vendor => vendor.id === 25)!;
    const categoryInfo = menu[1]!;
    await open({id: categoryInfo.id, name: 'Here', vendorData: {id, slug}, categoryInfo});
    // Compares the whole log, so a second or unfiltered request on opening would fail too.
    await waitFor(() => expect(sandbox.calls).toEqual([`GET /vendor/${slug}/${categoryInfo.slug}`]));
    fireEvent.press((await screen.findAllByRole('button', {name: /Search/})).at(-1)!);
    // The search must carry the category's id, not the vendor's.
    expect(navigationRef.getCurrentRoute()?.params).toEqual({data: {type: 'Vendor', id: categoryInfo.id}});
    act(() => goBack());
    press(Strings.FILTER);
    fireEvent.press(screen.getByText(Strings.SORT_BY));
    fireEvent.press(screen.getByText(Strings.LOW_TO_HIGH));
    press(Strings.APPLY);
    await screen.findByText('Beeswax candles');
    // The filter path ends in the category's id as well, where the whole vendor would give 25.
    expect(sandbox.calls.at(-1)).toBe(`POST /vendor/filters/${categoryInfo.id}`);
    expect(screen.queryByText('Linen shirt')).toBeNull();
    expect(sandbox.invalidRequests).toEqual([]);
  });

  test('retries a list that failed to load', async () => {
    // The rule applies once, so the first load fails and the retry gets through.
    sandbox.network.rules.push({path: '/vendor', kind: 'serverError', times: 1});
    await open();
    fireEvent.press(await screen.findByRole('button', {name: Strings.TRY_AGAIN}));
    await screen.findByText('Linen shirt');
  });
});
