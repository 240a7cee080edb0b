import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import type {CartRouteParams} from '@/domain/cart/routeParams';
import {Strings} from '@/languages/strings';
import {goBack, openRoute} from '@/routing/navigate';
import {attemptSlot, CART_ATTEMPT, getCartAttempt} from '@/store/attempt';
import {currentRouteName, openScreen} from '@test/openScreen';
import {seedOrderHistory, startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {cartScreens} from './screens';

const cash = {id: 1, code: 'cod', title: 'Cash On Delivery', off_site: 0};
const emptyScreen = () => () => null;

let sandbox: TestSandbox;
let seededCount: number;

async function addProduct() {
  const {products} = sandbox.db.catalogue;
  const {id, sku} = products.find(product => !product.add_on.length && !product.has_inventory)!.variant[0]!;
  await Actions.addProductsToCart({sku, quantity: 2, product_variant_id: id, type: 'delivery'});
}

/** Opens a cart with one product, as the user with this e-mail address or as a guest. */
async function openCart(email: string | undefined, params: CartRouteParams = {selectedMethod: cash}) {
  sandbox = startSandbox();
  await Actions.initApp();
  seededCount = seedOrderHistory(sandbox);
  if (email) await signInAs(email);
  await addProduct();
  const others = {
    offers: cartScreens.Offers,
    orderSuccess: cartScreens.OrderSuccess,
    outerScreen: emptyScreen,
    allPaymentMethod: emptyScreen,
  };
  await openScreen({Cart: cartScreens.Cart, ...others}, 'Cart', params);
  await screen.findByRole('button', {name: Strings.PLACE_ORDER});
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}));
const newOrders = () => sandbox.db.sales.orders.slice(seededCount);

test('orders with the selected address and tip, and starts the next order without a tip', async () => {
  await openCart('mia@example.com');
  const other = sandbox.db.accounts.users.find(user => user.email === 'mia@example.com')!.addresses[1]!;
  fireEvent.press(screen.getByText(Strings.DELIVERYAT));
  fireEvent.press(await screen.findByText(other.address));
  await waitFor(() => expect(other.is_primary).toBe(1));
  // The sheet lists the address too, so wait until it has closed.
  await waitFor(() => expect(screen.queryByText(Strings.SAVED_ADDRESS)).not.toBeOnTheScreen());
  screen.getByText(other.address);
  fireEvent.press(screen.getByText('10%'));
  press(Strings.PLACE_ORDER);
  await screen.findByText(Strings.SUCCESSFULLY);

  const [order] = newOrders();
  expect(order!.address?.id).toBe(other.id);
  expect(order!.tip).toBe(Math.round(order!.bill.subTotal / 10));

  await addProduct();
  await act(async () => goBack());
  fireEvent.press(await screen.findByRole('button', {name: Strings.PLACE_ORDER}));
  await waitFor(() => expect(newOrders()).toHaveLength(2));
  expect(newOrders()[1]!.tip).toBe(0);
  expect(sandbox.invalidRequests).toEqual([]);
});

test('closes the address form after saving, even if reloading the cart fails', async () => {
  await openCart('nova@example.com');
  fireEvent.press(screen.getByText(Strings.DELIVERYAT));
  fireEvent.press(await screen.findByRole('button', {name: Strings.ADD_NEW_ADDRESS}));
  for (const field of ['SEARCH_LOCATION', 'ENTER_STREET', 'CITY', 'STATE', 'COUNTRY'] as const) {
    fireEvent.changeText(await screen.findByPlaceholderText(Strings[field]), 'Mill Lane 1');
  }
  sandbox.network.rules.push({path: '/cart/list', kind: 'dropRequest', times: 1});
  press(Strings.SAVE_ADDRESS);
  await screen.findByText('Network Error');
  await waitFor(() =>
    expect(screen.queryByRole('button', {name: Strings.SAVE_ADDRESS})).not.toBeOnTheScreen(),
  );
});

test('reloads the cart when a quantity change is rejected because the cart was emptied elsewhere', async () => {
  await openCart('mia@example.com');
  await Actions.clearCart();
  press('+');
  await screen.findByText(Strings.NOPRODUCTCART);
});

test('keeps "now" selected when the schedule update is rejected', async () => {
  await openCart('mia@example.com');
  sandbox.network.rules.push({path: '/cart/schedule/update', kind: 'serverError', times: 1});
  press(Strings.SCHEDULE_ORDER);
  await act(async () => press(Strings.SELECT));
  await screen.findByText(/Something went wrong on our side/);
  await waitFor(() => expect(screen.getByRole('button', {name: Strings.NOW})).toBeSelected());
});

test('shows a payment that no longer fits on an empty cart, and drops it only after a question', async () => {
  await openCart('mia@example.com');
  await Actions.clearCart();
  await act(async () => goBack());
  attemptSlot(CART_ATTEMPT).set({
    option: {...cash, id: 3, off_site: 1},
    way: 'page',
    cents: 1290,
    currency: {id: 1, symbol: '€'},
    request: {goods: {1: 2}, addressId: 1, tip: 0},
    stage: {is: 'paid', transactionId: 'pay_1'},
  });
  await act(async () => openRoute('Cart'));
  await screen.findByText(Strings.NOPRODUCTCART);
  await screen.findByText(Strings.PAYMENT_DOES_NOT_FIT);
  screen.getByText(/€12\.90.*pay_1/);
  expect(screen.queryByRole('button', {name: Strings.TRY_AGAIN})).toBeNull();

  await act(async () => press(Strings.DISMISS));
  expect(getCartAttempt()).toBeDefined();
  await act(async () => press(Strings.CONFIRM));
  expect(getCartAttempt()).toBeUndefined();
});

test.each([
  {title: 'a guest', email: undefined, params: undefined, route: 'outerScreen', message: undefined},
  {
    title: 'without an address',
    email: 'nova@example.com',
    params: undefined,
    route: 'Cart',
    message: 'SELECT_AN_ADDRESS',
  },
  {
    title: 'without a method',
    email: 'mia@example.com',
    params: {},
    route: 'Cart',
    message: 'PLEASE_SELECT_PAYMENT_METHOD',
  },
] as const)(
  '$title: blocks the order and asks for what is missing',
  async ({email, params, route, message}) => {
    await openCart(email, params);
    await act(async () => press(Strings.PLACE_ORDER));
    expect(currentRouteName()).toBe(route);
    if (message) expect(screen.getByText(Strings[message])).toBeOnTheScreen();
    expect(newOrders()).toEqual([]);
  },
);

test('offers a retry, not an empty list, when the promo codes fail to load', async () => {
  await openCart('mia@example.com');
  sandbox.network.rules.push({path: '/promo-code/list', kind: 'dropRequest', times: 1});
  fireEvent.press(screen.getByText(Strings.APPLY_PROMO_CODE));
  const retry = await screen.findByRole('button', {name: Strings.TRY_AGAIN});
  expect(screen.queryByText(Strings.NOOFFERS_FOUND)).toBeNull();
  fireEvent.press(retry);
  expect(await screen.findByText(/WELCOME10/)).toBeOnTheScreen();
});
