/*
 * Tests the order list and the order detail from the user's side, with a sandbox in place of the
 * server. Orders are either part of the sandbox's data or placed through the same actions the app
 * uses. Network rules and the `untidy` setting then make chosen responses incomplete, and the
 * tests check that the screens cope. Several tests end by checking that the sandbox recorded no
 * invalid request, which covers the request bodies as well as the screen.
 */
import {act, fireEvent, screen, waitFor, waitForElementToBeRemoved} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {goBack} from '@/routing/navigate';
import {currentRouteName, openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {ordersScreens} from './screens';

/**
 * Like the entries of `ordersScreens`, this is a function that returns a component; the component
 * itself renders nothing. It stands in for the routes a guest is sent to.
 */
const emptyScreen = () => () => null;
const screens = {
  myOrders: ordersScreens.MyOrders,
  orderDetail: ordersScreens.OrderDetail,
  outerScreen: emptyScreen,
  login: emptyScreen,
};

let sandbox: TestSandbox;
// Nobody is signed in here, which the guest test depends on; the other tests sign in themselves.
beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
});

const press = (name: string) => fireEvent.press(screen.getAllByRole('button', {name})[0]!);

/** Places one order with two vendors. */
async function placeTwoVendorOrder() {
  const {vendors, products} = sandbox.db.catalogue;
  // Takes the first two restaurants and, from each, a product without add-ons, so that a variant
  // and a quantity are enough to put it in the cart.
  for (const {id: vendor} of vendors.filter(each => each.kind === 'restaurant').slice(0, 2)) {
    const {id, sku} = products.find(each => each.vendorId === vendor && !each.add_on.length)!.variant[0]!;
    await Actions.addProductsToCart({sku, quantity: 1, product_variant_id: id, type: 'delivery'});
  }
  const [address] = sandbox.db.accounts.users.find(user => user.email === 'mia@example.com')!.addresses;
  const {data} = await Actions.placeOrder({address_id: address!.id, payment_option_id: 1});
  // Returns the sandbox's stored order instead of the response, so a test that keeps its `parts`
  // sees later changes such as a cancellation.
  return sandbox.db.sales.orders.find(order => order.id === data!.id)!;
}

test('cancels one vendor’s share of an order and sends the reason as typed', async () => {
  await signInAs('mia@example.com');
  const {parts, number} = await placeTwoVendorOrder();
  await openScreen(screens, 'myOrders', undefined);
  await screen.findAllByText(Strings.CANCEL_ORDER);
  // A function, because the rows must be queried again after the cancellation.
  const rows = () => screen.queryAllByText(new RegExp(`#${number}`));
  // The list has a row for each vendor of an order, so one order number appears twice.
  expect(rows()).toHaveLength(2);
  press(Strings.CANCEL_ORDER);
  fireEvent.changeText(await screen.findByPlaceholderText(Strings.WRITE_YOUR_REASON_HERE), ' ');
  press(Strings.CANCEL);
  await waitForElementToBeRemoved(() => screen.queryByPlaceholderText(Strings.WRITE_YOUR_REASON_HERE));
  // The single space arrives untrimmed, and only the first vendor's part is rejected.
  expect(parts.map(part => part.rejected?.reason)).toEqual([' ', undefined]);
  expect(rows()).toHaveLength(1); // the other vendor’s row stays
  expect(sandbox.invalidRequests).toEqual([]);
});

test('the order detail without an order id shows a message and requests nothing', async () => {
  await signInAs('mia@example.com');
  const getOrderDetail = jest.spyOn(Actions, 'getOrderDetail');
  await openScreen(screens, 'orderDetail', undefined);
  expect(screen.getByText(Strings.NO_DATA_FOUND)).toBeTruthy();
  expect(getOrderDetail).not.toHaveBeenCalled();
  getOrderDetail.mockRestore();
});

// The first visit leads to `outerScreen`. After going back the list stays open, and it takes a
// press on a tab to send the guest on to `login`. No orders are requested along the way.
test('redirects a guest to sign in, but not again when they come back', async () => {
  await openScreen(screens, 'myOrders', undefined);
  await waitFor(() => expect(currentRouteName()).toBe('outerScreen'));
  await act(async () => goBack());
  await waitFor(() => expect(currentRouteName()).toBe('myOrders'));
  fireEvent.press(screen.getByText(Strings.PAST_ORDERS));
  await waitFor(() => expect(currentRouteName()).toBe('login'));
  expect(sandbox.calls).not.toContain('GET /orders');
});

test.each([
  {title: 'rates a product when a star is tapped'},
  {title: 'shows the new rating even if the response lacks it', failure: 'noData' as const},
])('$title', async ({failure}) => {
  await signInAs('mia@example.com');
  await openScreen(screens, 'myOrders', undefined);
  fireEvent.press(await screen.findByText(Strings.PAST_ORDERS));
  fireEvent.press((await screen.findAllByText('Delivered'))[0]!);
  const star = (await screen.findAllByRole('radio', {name: '4 / 5'}))[0]!;
  // Added after the detail has loaded and just before the tap, so it can affect only the rating
  // update. The star must then come from the tapped value, as the response has none.
  if (failure) sandbox.network.rules.push({path: '/rating/update', kind: failure, times: 1});
  fireEvent.press(star);
  await waitFor(() => expect(screen.getAllByRole('radio', {name: '4 / 5'})[0]).toBeChecked());
  expect(sandbox.invalidRequests).toEqual([]);
});

test('a response without the order is a failure with a retry', async () => {
  await signInAs('mia@example.com');
  const {id, number} = await placeTwoVendorOrder();
  // The rule applies once, so the first load fails and the retry gets the real order.
  sandbox.network.rules.push({path: '/order-detail', kind: 'noData', times: 1});
  await openScreen(screens, 'orderDetail', {orderId: id});
  fireEvent.press(await screen.findByRole('button', {name: Strings.TRY_AGAIN}));
  await screen.findByText(`${Strings.ORDER} #${number}`);
});

test('lists and opens an order whose lists are null or absent', async () => {
  await signInAs('mia@example.com');
  const {number} = await placeTwoVendorOrder();
  sandbox.network.untidy = 'innerLists';
  await openScreen(screens, 'myOrders', undefined);
  const [row] = await screen.findAllByText(new RegExp(`#${number}`));
  // Changed between the two loads: the list is read with 'innerLists', the detail with 'allLists'.
  sandbox.network.untidy = 'allLists';
  fireEvent.press(row!);
  await screen.findByText(Strings.PAYMENT_SUMMARY);
});

test('an order without vendors and number shows neither amounts nor "undefined"', async () => {
  await signInAs('mia@example.com');
  const getOrderDetail = jest.spyOn(Actions, 'getOrderDetail');
  getOrderDetail.mockResolvedValue({data: {id: 1, vendors: []}} as never);
  await openScreen(screens, 'orderDetail', {orderId: 1});
  await screen.findByText(Strings.NO_DATA_FOUND);
  // A string is matched against the whole text, so a title ending in "undefined" would fail here.
  screen.getByText(`${Strings.ORDER} #`);
  expect(screen.queryByText(Strings.PAYMENT_SUMMARY)).toBeNull();
  getOrderDetail.mockRestore();
});

test('the detail of a rejected order says so', async () => {
  await signInAs('mia@example.com');
  const {id, parts} = await placeTwoVendorOrder();
  // Rejects the first vendor's part through the API before the screen opens, so the detail loads
  // an order that already has a rejection.
  await Actions.cancelOrder({order_id: id, vendor_id: parts[0]!.group.vendor.id, reject_reason: 'Too late'});
  await openScreen(screens, 'orderDetail', {orderId: id});
  await screen.findByText('Rejected');
});
