import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openScreen} from '@test/openScreen';
import {signInAs} from '@test/signIn';
import {startAsStoreOwner, type OwnerSandbox} from '@test/storeOwner';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {AppStore} from '@/store/store';
import {VendorOrders} from './orders/VendorOrders';
import {announceNewOrder} from './pending/pendingOrders';
import {VendorProducts} from './products/VendorProducts';
import {axisTicks} from './revenue/chartData';
import {VendorRevenue} from './revenue/VendorRevenue';

let sandbox: OwnerSandbox;
let fetchSpy: jest.SpiedFunction<typeof fetch>;

const requestsTo = (path: string) => fetchSpy.mock.calls.filter(([url]) => String(url).includes(path));
const bodiesOf = (path: string) => requestsTo(path).map(([, init]) => JSON.parse(String(init?.body)));
async function press(name: string) {
  const [button] = await screen.findAllByRole('button', {name});
  await act(async () => void fireEvent.press(button!));
}

beforeEach(async () => {
  sandbox = await startAsStoreOwner();
  fetchSpy = jest.spyOn(globalThis, 'fetch');
});
afterEach(() => expect(sandbox.invalidRequests).toEqual([]));

test('a reason survives a failure, and is sent only with its rejection', async () => {
  const order = sandbox.placeOrder();
  await openScreen({vendorOrder: () => VendorOrders}, 'vendorOrder', undefined);
  await press(Strings.REJECT);
  fireEvent.changeText(await screen.findByLabelText(Strings.ENTER_REASON_FOR_REJECTING_ORDER), 'Sold out');
  sandbox.network.rules.push({path: '/update/order/status', kind: 'serverError', times: 1});
  const hold = sandbox.hold('/update/order/status');
  await press(Strings.SUBMIT);
  expect(screen.getByRole('button', {name: Strings.SUBMIT})).toBeDisabled();
  await act(async () => hold.release());
  await screen.findByText(/went wrong on our side/);
  await press(Strings.SUBMIT);
  await screen.findByText('Rejected');
  await press(Strings.ACCEPT);
  await screen.findByText('Accepted');

  const vendor_id = order.parts[0]!.group.vendor.id;
  const rejection = {order_id: order.id, vendor_id, order_status_option_id: 3, reject_reason: 'Sold out'};
  expect(bodiesOf('/update/order/status')).toEqual([
    rejection,
    rejection,
    {order_id: expect.any(Number), vendor_id, order_status_option_id: 2, reject_reason: ''},
  ]);
});

test('the list shows what others have changed: an auto-accepted order, and a cancellation', async () => {
  const {id, number, parts} = sandbox.placeOrder();
  await openScreen({vendorOrder: () => VendorOrders}, 'vendorOrder', undefined);
  await screen.findByText(`#${number}`);
  const accepted = sandbox.placeOrder({isAutoAccepted: true});
  announceNewOrder({prompt: false});
  await screen.findByText(`#${accepted.number}`);

  parts[0]!.rejected = {at: sandbox.clock.now, reason: 'Changed my mind'};
  await press(Strings.ACCEPT);
  await screen.findByText('This order is over.');
  await screen.findByText('Rejected');
  expect(bodiesOf('/update/order/status')).toMatchObject([{order_id: id}]);
});

test('the owner can open the store picker although the back end has selected no store', async () => {
  const data = {order_list: {data: []}, vendor_list: [{id: 1, name: 'Forno Pepe', is_selected: 0}]};
  fetchSpy.mockResolvedValueOnce(Response.json({status: 'success', data}));
  await openScreen({vendorOrder: () => VendorOrders}, 'vendorOrder', undefined);
  expect(await screen.findByRole('button', {name: Strings.AVAILABLE_STORE})).toBeEnabled();
});

test('a late response for the previous store changes neither the categories nor the products', async () => {
  const [first, second] = sandbox.db.catalogue.vendors;
  const hold = sandbox.hold('/mystore/product/list');
  await openScreen({vendorProduct: () => VendorProducts}, 'vendorProduct', undefined);
  await hold.received;
  act(() => Actions.savedSelectedVendor({id: second!.id, name: second!.name}));
  await screen.findByRole('tab', {name: second!.menu[0]!.name, selected: true});
  await act(async () => {
    hold.release();
    await fetchSpy.mock.results[0]!.value;
  });
  expect(screen.getAllByRole('tab')).toHaveLength(second!.menu.length);
  expect(screen.queryByText(first!.menu[0]!.name)).toBeNull();
});

test('the revenue follows the store and the chip, and a failure keeps the chart', async () => {
  const vendor_id = sandbox.db.catalogue.vendors[0]!.id;
  await openScreen({vendorRevenue: () => VendorRevenue}, 'vendorRevenue', undefined);
  await screen.findByText(sandbox.db.catalogue.vendors[0]!.name);
  await press('Yearly');
  await screen.findByLabelText(/^Jul: Total Sale/);
  sandbox.network.rules.push({path: '/store/revenue', kind: 'dropRequest', times: 1});
  await press('Yearly');
  await screen.findByText(Strings.COULD_NOT_LOAD_PAGE);
  expect(screen.getByLabelText(/^Jul: Total Sale/)).toBeOnTheScreen();
  await press(Strings.TRY_AGAIN);
  await waitFor(() => expect(screen.getByLabelText(/^Tue: Total Sale/)).toBeOnTheScreen());

  expect(bodiesOf('/store/revenue')).toEqual([
    {type: '', vendor_id: ''},
    ...['', 'yearly', '', ''].map(type => ({type, vendor_id})),
  ]);
  expect(requestsTo('/mystore')[0]?.[1]?.headers).not.toHaveProperty('timezone');
});

test('the revenue is loaded again after an expired session', async () => {
  await openScreen({vendorRevenue: () => VendorRevenue}, 'vendorRevenue', undefined);
  await screen.findByLabelText(/Total Sale/);
  sandbox.network.rules.push({path: '/store/revenue', kind: 'sessionExpired', times: 1});
  await press('Yearly');
  await press(Strings.OK);
  await act(() => signInAs('omar@example.com'));
  await screen.findByLabelText(/^Jul: Total Sale/);
});

test('the revenue is loaded again when the currency changes while it is open', async () => {
  await openScreen({vendorRevenue: () => VendorRevenue}, 'vendorRevenue', undefined);
  await screen.findByLabelText(/Total Sale/);
  act(() => Actions.updateCurrency(AppStore.getState().initBoot.currencies.all_currencies![1]!));
  expect(screen.queryByLabelText(/Total Sale/)).toBeNull();
  await screen.findByLabelText(/Total Sale/);
});

test.each([
  [[], [0, 10]],
  [
    [3, 21],
    [0, 10, 20, 30],
  ],
  [[1234.5], [0, 500, 1000, 1500]],
  [
    [-15, 40],
    [-20, 0, 20, 40],
  ],
])('the axis for %p', (values, ticks) => expect(axisTicks(values, 10)).toEqual(ticks));
