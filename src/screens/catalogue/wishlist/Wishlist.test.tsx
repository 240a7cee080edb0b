import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {goBack, pushRoute} from '@/routing/navigate';
import {openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {ProductDetail} from '../product/ProductDetail';
import {Wishlist} from './Wishlist';
import {Wishlist2} from './Wishlist2';

let sandbox: TestSandbox;
beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
  sandbox.calls.length = 0;
});

/** Signs in and saves `count` products. Returns their titles in the order of the list. */
async function saveProducts(count: number) {
  const device = {device_type: 'ios', device_token: 'phone', fcm_token: 'phone'} as const;
  await Actions.login({email: 'mia@example.com', password: 'secret1', ...device});
  sandbox.db.wishlists.clear();
  const products = sandbox.db.catalogue.products.slice(0, count);
  for (const {id} of products) await Actions.updateProductWishListData([id]);
  return products.map(({title}) => title).reverse();
}

const open = (Screen = Wishlist) => openScreen({wishlist: () => Screen}, 'wishlist', undefined);
const removeFirst = () =>
  act(async () => fireEvent.press(screen.getAllByRole('button', {name: Strings.WISHLIST})[0]!));

describe.each(Object.entries({Wishlist, Wishlist2}))('%s', (_, Screen) => {
  test('is empty for a guest, without a request', async () => {
    await open(Screen);
    await screen.findByText(Strings.NODATAFOUND);
    expect(sandbox.calls).toEqual([]);
  });

  test('retries a failed load', async () => {
    const [title] = await saveProducts(1);
    sandbox.network.rules.push({path: '/wishlists', kind: 'serverError', times: 1});
    await open(Screen);
    fireEvent.press(await screen.findByRole('button', {name: Strings.TRY_AGAIN}));
    await screen.findByText(title!);
    expect(sandbox.invalidRequests).toEqual([]);
  });
});

test('a failed removal shows its message and keeps the product', async () => {
  const [title] = await saveProducts(1);
  await open();
  await screen.findByText(title!);
  sandbox.network.rules.push({path: '/wishlist/update', kind: 'serverError', times: 1});
  await removeFirst();
  await screen.findByText(/Something went wrong on our side/);
  expect(screen.getByText(title!)).toBeOnTheScreen();

  await removeFirst();
  await screen.findByText(Strings.NODATAFOUND);
});

test('a removal whose response is lost still removes the product', async () => {
  const [title] = await saveProducts(1);
  await open();
  await screen.findByText(title!);
  sandbox.network.rules.push({path: '/wishlist/update', kind: 'dropResponse', times: 1});
  await removeFirst();
  await screen.findByText(Strings.NODATAFOUND);
});

test('removing the last product on screen shows those of the next page', async () => {
  const titles = await saveProducts(5);
  await open();
  for (const title of titles.slice(0, 4)) {
    await screen.findByText(title);
    await removeFirst();
  }
  await screen.findByText(titles[4]!, {}, {timeout: 3000});
});

test.each(Object.entries({Wishlist, Wishlist2}))(
  '%s removes its last product, and lists it again, after a tap on the heart on its own page',
  async (_, Screen) => {
    const [other, title] = await saveProducts(2);
    await openScreen({wishlist: () => Screen, productDetail: () => ProductDetail}, 'wishlist', undefined);
    for (const isSaved of [false, true]) {
      if (isSaved) act(() => pushRoute('productDetail', {data: sandbox.db.catalogue.products[0]!}));
      else fireEvent.press(await screen.findByText(title!));
      const heart = await screen.findByRole('button', {name: Strings.WISHLIST, selected: !isSaved});
      await act(async () => fireEvent.press(heart));
      act(() => goBack());
      await screen.findByText(other!);
      await waitFor(() => expect(screen.queryAllByText(title!)).toHaveLength(isSaved ? 1 : 0));
    }
  },
);

test('paging after a removal skips no product', async () => {
  const [removed, ...kept] = await saveProducts(6);
  await open();
  await screen.findByText(removed!);
  await removeFirst();
  await waitFor(() => expect(screen.queryByText(removed!)).toBeNull());
  await act(async () => fireEvent(screen.getByText(kept[0]!), 'endReached'));
  for (const title of kept) await screen.findByText(title, {}, {timeout: 3000});
});

test('shows the products behind a page of deleted ones', async () => {
  const [title] = await saveProducts(1);
  const [[userId, ids]] = [...sandbox.db.wishlists] as [[number, number[]]];
  sandbox.db.wishlists.set(userId, [...ids, 9001, 9002, 9003, 9004]);
  await open();
  await screen.findByText(title!, {}, {timeout: 3000});
});
