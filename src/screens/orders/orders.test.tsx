import {act, fireEvent, screen, waitFor, waitForElementToBeRemoved} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {goBack} from '@/routing/navigate';
import {front, openScreen} from '../../../tools/jest/openScreen';
import {startSandbox, type TestSandbox} from '../../../tools/jest/sandbox';
import {ordersScreens} from './screens';

const nothing = () => () => null;
const screens = {
  myOrders: ordersScreens.MyOrders,
  orderDetail: ordersScreens.OrderDetail,
  outerScreen: nothing,
  login: nothing,
};

let sandbox: TestSandbox;
beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
});

const device = {device_type: 'ios', device_token: 'phone', fcm_token: 'phone'} as const;
const signIn = () => Actions.login({email: 'mia@example.com', password: 'secret1', ...device});
const press = (name: string) => fireEvent.press(screen.getAllByRole('button', {name})[0]!);

/** One order from two shops. */
async function orderFromTwo() {
  const {vendors, products} = sandbox.world.catalogue;
  for (const {id: vendor} of vendors.filter(each => each.kind === 'restaurant').slice(0, 2)) {
    const {id, sku} = products.find(each => each.vendorId === vendor && !each.add_on.length)!.variant[0]!;
    await Actions.addProductsToCart({sku, quantity: 1, product_variant_id: id, type: 'delivery'});
  }
  const [address] = sandbox.world.accounts.users.find(user => user.email === 'mia@example.com')!.addresses;
  const {data} = await Actions.placeOrder({address_id: address!.id, payment_option_id: 1});
  return sandbox.world.books.orders.find(order => order.id === data.id)!;
}

test('one shop’s part of an order is cancelled, with the reason as it was typed', async () => {
  await signIn();
  const {parts, number} = await orderFromTwo();
  await openScreen(screens, 'myOrders', undefined);
  await screen.findAllByText(Strings.CANCEL_ORDER);
  const rows = () => screen.queryAllByText(new RegExp(`#${number}`));
  expect(rows()).toHaveLength(2);
  press(Strings.CANCEL_ORDER);
  fireEvent.changeText(await screen.findByPlaceholderText(Strings.WRITE_YOUR_REASON_HERE), ' ');
  press(Strings.CANCEL);
  await waitForElementToBeRemoved(() => screen.queryByPlaceholderText(Strings.WRITE_YOUR_REASON_HERE), {
    timeout: 3000,
  });
  expect(parts.map(part => part.rejected?.reason)).toEqual([' ', undefined]);
  expect(rows()).toHaveLength(1); // dinner still comes from the other shop
  expect(sandbox.complaints).toEqual([]);
});

test('guests are led to signing in, and are not sent there again when they come back', async () => {
  await openScreen(screens, 'myOrders', undefined);
  await waitFor(() => expect(front()).toBe('outerScreen'));
  await act(async () => goBack());
  await waitFor(() => expect(front()).toBe('myOrders'));
  fireEvent.press(screen.getByText(Strings.PAST_ORDERS));
  await waitFor(() => expect(front()).toBe('login'));
  expect(sandbox.calls).not.toContain('GET /orders');
});

test('a tap on a star rates a product', async () => {
  await signIn();
  await openScreen(screens, 'myOrders', undefined);
  fireEvent.press(await screen.findByText(Strings.PAST_ORDERS));
  fireEvent.press((await screen.findAllByText('Delivered'))[0]!);
  fireEvent.press((await screen.findAllByRole('radio', {name: '4 / 5'}))[0]!);
  await waitFor(() => expect(screen.getAllByRole('radio', {name: '4 / 5'})[0]).toBeChecked());
  expect(sandbox.complaints).toEqual([]);
});
