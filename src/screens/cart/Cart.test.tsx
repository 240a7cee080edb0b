import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import type {CartRouteParams} from '@/domain/cart/routeData';
import {Strings} from '@/languages/strings';
import {goBack} from '@/routing/navigate';
import {currentAttempt, saveAttempt} from '@/store/attempt';
import {front, openScreen} from '../../../tools/jest/openScreen';
import {startSandbox, type TestSandbox} from '../../../tools/jest/sandbox';
import {cartScreens} from './screens';

const cash = {id: 1, code: 'cod', title: 'Cash On Delivery', off_site: 0};
const nothing = () => () => null;

let sandbox: TestSandbox;

async function addDish() {
  const {products} = sandbox.world.catalogue;
  const {id, sku} = products.find(product => !product.add_on.length && !product.has_inventory)!.variant[0]!;
  await Actions.addProductsToCart({sku, quantity: 2, product_variant_id: id, type: 'delivery'});
}

/** A cart with one dish, on screen; `email` is who ordered it, or nobody. */
async function openCart(email: string | undefined, params: CartRouteParams = {selectedMethod: cash}) {
  sandbox = startSandbox();
  await Actions.initApp();
  const device = {device_type: 'ios', device_token: 'phone', fcm_token: 'phone'} as const;
  if (email) await Actions.login({email, password: 'secret1', ...device});
  const dish = sandbox.world.catalogue.products.find(
    product => !product.add_on.length && !product.has_inventory,
  )!;
  const {id, sku} = dish.variant[0]!;
  await Actions.addProductsToCart({sku, quantity: 2, product_variant_id: id, type: 'delivery'});
  const others = {orderSuccess: cartScreens.OrderSuccess, outerScreen: nothing, allPaymentMethod: nothing};
  await openScreen({Cart: cartScreens.Cart, ...others}, 'Cart', params);
  await screen.findByRole('button', {name: Strings.PLACE_ORDER});
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}));
const newOrders = () => sandbox.world.books.orders.filter(order => order.placedAt === sandbox.clock.now);

test('the order says what the screen said, and the next one starts without its tip', async () => {
  await openCart('mia@example.com');
  const other = sandbox.world.accounts.users.find(user => user.email === 'mia@example.com')!.addresses[1]!;
  fireEvent.press(screen.getByText(Strings.DELIVERYAT));
  fireEvent.press(await screen.findByText(other.address));
  await waitFor(() => expect(other.is_primary).toBe(1));
  await act(() => new Promise(resolve => setTimeout(resolve, 500))); // the sheet sinks
  screen.getByText(other.address);
  fireEvent.press(screen.getByText('10%'));
  press(Strings.PLACE_ORDER);
  await screen.findByText(Strings.SUCCESSFULLY);

  const [order] = newOrders();
  expect(order!.address?.id).toBe(other.id);
  expect(order!.tip).toBe(Math.round(order!.bill.subTotal / 10));

  await addDish();
  await act(async () => goBack());
  fireEvent.press(await screen.findByRole('button', {name: Strings.PLACE_ORDER}));
  await waitFor(() => expect(newOrders()).toHaveLength(2));
  expect(newOrders()[1]!.tip).toBe(0);
  expect(sandbox.complaints).toEqual([]);
});

test('an address that is saved is not added again because the cart was not read afterwards', async () => {
  await openCart('nova@example.com');
  fireEvent.press(screen.getByText(Strings.DELIVERYAT));
  fireEvent.press(await screen.findByRole('button', {name: Strings.ADD_NEW_ADDRESS}));
  for (const field of ['SEARCH_LOCATION', 'ENTER_STREET', 'CITY', 'STATE', 'COUNTRY'] as const) {
    fireEvent.changeText(await screen.findByPlaceholderText(Strings[field]), 'Mill Lane 1');
  }
  sandbox.trouble.rules.push({path: '/cart/list', kind: 'drop', times: 1});
  press(Strings.SAVE_ADDRESS);
  await screen.findByText('Network Error');
  await act(() => new Promise(resolve => setTimeout(resolve, 500))); // the sheet sinks
  expect(screen.queryByRole('button', {name: Strings.SAVE_ADDRESS})).toBeNull();
});

test('what another phone has taken out of the cart goes from view', async () => {
  await openCart('mia@example.com');
  await Actions.clearCart();
  press('+');
  await screen.findByText(Strings.NOPRODUCTCART);
});

test('a time counts only once the back end has taken it', async () => {
  await openCart('mia@example.com');
  sandbox.trouble.rules.push({path: '/cart/schedule/update', kind: 'refuse', times: 1});
  press(Strings.SCHEDULE_ORDER);
  await act(async () => press(Strings.SELECT));
  await waitFor(() => expect(screen.getByRole('button', {name: Strings.NOW})).toBeSelected());
});

test('a payment is not lost by looking at the other methods', async () => {
  await openCart('mia@example.com');
  const option = {...cash, id: 3, title: 'Online payment', off_site: 1};
  const stage = {is: 'paid', transactionId: 'pay_1'} as const;
  await act(async () => saveAttempt({lines: [], goods: {}, option, addressId: 1, tip: 0, due: 0, stage}));
  fireEvent.press(screen.getByText(option.title));
  await act(async () => press(Strings.CONFIRM));
  expect(front()).toBe('allPaymentMethod');
  expect(currentAttempt()?.stage).toEqual(stage);
});

test.each([
  {who: 'a guest', email: undefined, params: undefined, route: 'outerScreen', says: undefined},
  {
    who: 'without an address',
    email: 'nova@example.com',
    params: undefined,
    route: 'Cart',
    says: 'SELECT_AN_ADDRESS',
  },
  {
    who: 'without a method',
    email: 'mia@example.com',
    params: {},
    route: 'Cart',
    says: 'PLEASE_SELECT_PAYMENT_METHOD',
  },
] as const)(
  '$who nothing can be ordered yet, and the app says what is missing',
  async ({email, params, route, says}) => {
    await openCart(email, params);
    await act(async () => press(Strings.PLACE_ORDER));
    expect(front()).toBe(route);
    if (says) expect(screen.getByText(Strings[says])).toBeOnTheScreen();
    expect(newOrders()).toEqual([]);
  },
);
