import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import dayjs from 'dayjs';
import {Actions} from '@/actions/actions';
import {formatDateTime} from '@/languages/formatDateTime';
import {Strings} from '@/languages/strings';
import {clearCart} from '@/models/cart/cartRequests';
import {goBack, navigationRef, openRoute} from '@/routing/navigate';
import {attemptSlot, CART_ATTEMPT, getCartAttempt} from '@/store/attempt';
import {AppStore} from '@/store/store';
import {cartIsReady, openCart, placeOrder, press} from '@test/cartScreen';
import {currentRouteName} from '@test/openScreen';
import {answerQuestions, OPTIONS} from '@test/payments';
import type {TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';

const addressesOf = ({db}: TestSandbox) =>
  db.accounts.users.find(user => user.email === 'mia@example.com')!.addresses;
const OPTIONAL_HEADERS = ['device_token', 'latitude', 'longitude', 'systemuser', 'timezone'];
const optionalHeaders = ({headers}: {headers: string[]}) =>
  OPTIONAL_HEADERS.filter(name => headers.includes(name));

describe.each([
  {
    design: 'Cart',
    emptyText: 'NOPRODUCTCART',
    cartHeaders: ['systemuser', 'timezone'],
    lineFields: {type: 'delivery'},
    orderHeaders: [],
    orderFields: {},
    withoutMethod: {route: 'Cart', orders: 0},
    unverified: {route: 'verifyAccount', orders: 0},
    afterCard: Strings.SELECT_PAYMENT_METHOD,
    afterRefusal: Strings.SELECT_PAYMENT_METHOD,
  },
  {
    design: 'Cart2',
    emptyText: 'NOPRODUCTCART',
    cartHeaders: ['systemuser', 'timezone'],
    lineFields: {},
    orderHeaders: [],
    orderFields: {},
    withoutMethod: {route: 'orderSuccess', orders: 1},
    unverified: {route: 'orderSuccess', orders: 1},
    afterCard: OPTIONS.card.title,
    afterRefusal: OPTIONS.card.title,
  },
  {
    design: 'Cart3',
    emptyText: 'YOUR_CART_EMPTY_ADD_ITEMS',
    cartHeaders: ['device_token', 'systemuser', 'timezone'],
    lineFields: {type: 'delivery'},
    orderHeaders: ['latitude', 'longitude'],
    orderFields: {type: 'delivery', is_gift: 0},
    withoutMethod: {route: 'allPaymentMethod', orders: 0},
    unverified: {route: 'verifyAccount', orders: 0},
    afterCard: Strings.CASH_ON_DELIVERY,
    afterRefusal: OPTIONS.card.title,
  },
] as const)('$design', ({design, emptyText, ...expected}) => {
  test('sends the headers and fields of its design', async () => {
    const {sandbox, sent} = await openCart(design);
    await press('+');
    await screen.findByText('3');
    await placeOrder();
    await screen.findByText(Strings.SUCCESSFULLY);

    for (const request of sent('/cart/list')) expect(optionalHeaders(request)).toEqual(expected.cartHeaders);
    expect(sent('/cart/updateQuantity')[0]!.body).toEqual({
      cart_id: expect.any(Number),
      cart_product_id: expect.any(Number),
      quantity: 3,
      ...expected.lineFields,
    });
    const [order] = sent('/place/order');
    expect(optionalHeaders(order!)).toEqual(expected.orderHeaders);
    expect(order!.body).toEqual({
      address_id: addressesOf(sandbox)[0]!.id,
      payment_option_id: 1,
      ...expected.orderFields,
    });
    expect(sandbox.invalidRequests).toEqual([]);
  });

  test('keeps the tip across a cart load, and starts the next order without one', async () => {
    const {newOrders, addProduct} = await openCart(design);
    fireEvent.press(screen.getByText('10%'));
    await act(async () => openRoute('allPaymentMethod'));
    await act(async () => goBack());
    await placeOrder();
    await screen.findByText(Strings.SUCCESSFULLY);
    const [order] = newOrders();
    expect(order!.tip).toBe(Math.round(order!.bill.subTotal / 10));

    await act(addProduct);
    await act(async () => goBack());
    await placeOrder();
    await waitFor(() => expect(newOrders()).toHaveLength(2));
    expect(newOrders()[1]!.tip).toBe(0);
  });

  test('opens the same payment page after a restart, but not for another cart', async () => {
    const {restart, sent, addProduct} = await openCart(design, {params: {selectedMethod: OPTIONS.page}});
    async function openPage() {
      await placeOrder();
      await waitFor(() => expect(currentRouteName()).toBe('webPayment'));
      return navigationRef.getCurrentRoute()!.params;
    }
    fireEvent.press(screen.getByText('10%'));
    if (design === 'Cart3')
      fireEvent.press(screen.getByRole('checkbox', {name: Strings.DOES_THIS_INCLUDE_GIFT}));
    const page = await openPage();
    await restart();
    expect(await openPage()).toEqual(page);

    screen.unmount();
    await clearCart();
    await addProduct();
    await restart();
    answerQuestions('yes');
    expect(await openPage()).not.toEqual(page);
    expect(sent('/payment/checkout').map(({query}) => Number(query.tip) > 0)).toEqual([true, false]);
  });

  test('reloads when the currency changes while it is open', async () => {
    const {sandbox} = await openCart(design);
    const [euro, dollar] = AppStore.getState().initBoot.currencies.all_currencies!;
    expect(screen.queryAllByText(new RegExp(`^${euro!.symbol}`)).length).toBeGreaterThan(0);
    sandbox.network.rules.push({path: '/cart/list', kind: 'dropRequest', times: 1});
    await act(async () => Actions.updateCurrency(dollar!));
    await press(Strings.TRY_AGAIN); // rather than old amounts with the new sign
    await cartIsReady();
    expect(screen.queryAllByText(new RegExp(`^\\${dollar!.symbol}`)).length).toBeGreaterThan(0);
  });

  test('asks to load the cart again rather than show it without a product added elsewhere', async () => {
    const {sandbox, addProduct} = await openCart(design);
    await act(async () => openRoute('allPaymentMethod'));
    await act(addProduct);
    sandbox.network.rules.push({path: '/cart/list', kind: 'dropRequest', times: 1});
    await act(async () => goBack());
    await press(Strings.TRY_AGAIN);
    await cartIsReady();
    screen.getByText('4');
  });

  test('shows the tip that is charged when the wallet covers all the rest', async () => {
    const {sandbox} = await openCart(design);
    fireEvent.press(screen.getByText(Strings.CUSTOM));
    fireEvent.changeText(screen.getByPlaceholderText(Strings.ENTER_CUSTOM_AMOUNT), '7.25');
    for (const wallet of sandbox.db.sales.wallets.values()) wallet.balance = 1_000_000;
    await press('+');
    await screen.findByText('3');
    screen.getByText('€7.25');
    screen.getByDisplayValue('7.25');
  });

  test.each(['card', 'page'] as const)('charges no %s when the wallet covers everything', async way => {
    const {newOrders, sent, sandbox} = await openCart(design, {
      params: {selectedMethod: OPTIONS[way]},
      prepare: ({db}) => db.sales.wallets.forEach(wallet => (wallet.balance = 1_000_000)),
    });
    await placeOrder();
    await screen.findByText(Strings.SUCCESSFULLY);
    expect(newOrders()).toMatchObject([{paymentOptionId: OPTIONS[way].id, bill: {payable: 0}}]);
    expect(sent(`/payment/${OPTIONS[way].code}`)).toEqual([]);
    expect(sandbox.invalidRequests).toEqual([]);
  });

  test.each([
    {title: 'the user selects', fails: false},
    {title: 'the user selects, even if reloading the cart fails', fails: true},
  ])('orders to the address that $title', async ({fails}) => {
    const {sandbox, newOrders} = await openCart(design, {
      // The second design has no address row. It asks only if no address is primary.
      prepare: current => design === 'Cart2' && addressesOf(current).forEach(each => (each.is_primary = 0)),
    });
    const [first, other] = addressesOf(sandbox);
    await (design === 'Cart2' ? placeOrder() : press(new RegExp(first!.address)));
    const row = await screen.findByText(other!.address);
    if (fails) sandbox.network.rules.push({path: '/cart/list', kind: 'dropRequest', times: 1});
    fireEvent.press(row);
    await waitFor(() => expect(screen.queryByText(Strings.SAVED_ADDRESS)).not.toBeOnTheScreen());
    expect(other!.is_primary).toBe(design === 'Cart2' ? 0 : 1);
    await placeOrder();
    await screen.findByText(Strings.SUCCESSFULLY);
    expect(newOrders().map(order => order.address?.id)).toEqual([other!.id]);
  });

  test('asks for an address, and closes the form after saving even if reloading the cart fails', async () => {
    const {sandbox, newOrders} = await openCart(design, {email: 'nova@example.com'});
    await placeOrder();
    fireEvent.press(await screen.findByRole('button', {name: Strings.ADD_NEW_ADDRESS}));
    for (const field of ['SEARCH_LOCATION', 'ENTER_STREET', 'CITY', 'STATE', 'COUNTRY'] as const) {
      fireEvent.changeText(await screen.findByLabelText(Strings[field]), 'Mill Lane 1');
    }
    sandbox.network.rules.push({path: '/cart/list', kind: 'dropRequest', times: 1});
    await press(Strings.SAVE_ADDRESS);
    await screen.findByText('Network Error');
    await waitFor(() =>
      expect(screen.queryByRole('button', {name: Strings.SAVE_ADDRESS})).not.toBeOnTheScreen(),
    );
    expect(newOrders()).toEqual([]);
  });

  test('loads although the address book cannot be loaded', async () => {
    await openCart(design, {
      prepare: ({network}) => network.rules.push({path: '/addressBook', kind: 'refusal', times: 1}),
    });
    screen.getByText('We cannot do this at the moment.');
  });

  test('shows the new quantity although the response lacks the cart', async () => {
    const {sandbox} = await openCart(design);
    sandbox.network.rules.push({path: '/cart/updateQuantity', kind: 'noData', times: 1});
    await press('+');
    await screen.findByText('3');
  });

  test('shows the cart as the server has it if the response to a change is lost', async () => {
    const {sandbox} = await openCart(design);
    const loseResponse = (path: string) => sandbox.network.rules.push({path, kind: 'dropResponse', times: 1});
    loseResponse('/cart/updateQuantity');
    await press('+');
    await screen.findByText('3');
    await cartIsReady();
    loseResponse('/cart/empty');
    await press(design === 'Cart' ? Strings.CLEARCART : Strings.CLEAR_CART2);
    await press(Strings.CONFIRM);
    await screen.findByText(Strings[emptyText]);
  });

  test('lets the user remove a product that the vendor has deleted', async () => {
    const {sandbox} = await openCart(design, {
      prepare() {
        const send = globalThis.fetch;
        globalThis.fetch = (async (url: string, init: RequestInit) => {
          const text = await (await send(url, init)).text();
          const withoutProducts = (key: string, value: unknown) => (key === 'product' ? null : value);
          return new Response(
            JSON.stringify(JSON.parse(text, url.includes('/cart/') ? withoutProducts : undefined)),
          );
        }) as typeof fetch;
      },
    });
    await press('−');
    await screen.findByText('1');
    await press('−');
    await screen.findByText(Strings[emptyText]);
    expect(sandbox.invalidRequests).toEqual([]);
  });

  test('reloads the cart when a quantity change is rejected because the cart was emptied elsewhere', async () => {
    await openCart(design);
    await act(() => Actions.clearCart());
    await press('+');
    await screen.findByText(Strings[emptyText]);
  });

  test('shows and orders the time that the server has confirmed', async () => {
    const {sandbox, newOrders} = await openCart(design);
    const shownTime = new RegExp(String(new Date(Date.now() + 3_600_000).getFullYear()));
    sandbox.network.rules.push({path: '/cart/schedule/update', kind: 'serverError', times: 1});
    await press(Strings.SCHEDULE_ORDER);
    await press(Strings.SELECT);
    await screen.findByText(/Something went wrong on our side/);
    await cartIsReady();
    expect(screen.queryByText(shownTime)).toBeNull();

    sandbox.clock.now = Math.min(sandbox.clock.now, Date.now());
    await press(Strings.SCHEDULE_ORDER);
    await press(Strings.SELECT);
    await screen.findByText(shownTime);
    await placeOrder();
    await screen.findByText(Strings.SUCCESSFULLY);
    const minutesAhead = (Date.parse(newOrders()[0]!.schedule.scheduled_date_time!) - Date.now()) / 60_000;
    expect(minutesAhead).toBeGreaterThan(50);
  });

  const displayed = (time: string) =>
    design === 'Cart3' ? formatDateTime(time) : dayjs(time).format('DD MMM,YYYY HH:mm');

  test('shows the time that the server has, although its response was lost', async () => {
    const {sandbox, sent} = await openCart(design);
    sandbox.clock.now = Math.min(sandbox.clock.now, Date.now());
    sandbox.network.rules.push({path: '/cart/schedule/update', kind: 'dropResponse', times: 1});
    await press(Strings.SCHEDULE_ORDER);
    await press(Strings.SELECT);
    const {schedule_dt: time} = sent('/cart/schedule/update').at(-1)!.body as {schedule_dt: string};
    await screen.findByText(displayed(time));
  });

  test('asks to load the cart again rather than show a time that the server may have replaced', async () => {
    const {sandbox} = await openCart(design);
    sandbox.network.rules.push(
      {path: '/cart/schedule/update', kind: 'dropResponse', times: 1},
      {path: '/cart/list', kind: 'dropRequest', times: 1},
    );
    await press(Strings.SCHEDULE_ORDER);
    await press(Strings.SELECT);
    await screen.findByRole('button', {name: Strings.TRY_AGAIN});
    expect(screen.queryByRole('button', {name: Strings.PLACE_ORDER})).toBeNull();
  });

  test('keeps the scheduled time when the cart is loaded and when a quantity changes', async () => {
    const {sandbox, sent, newOrders} = await openCart(design);
    sandbox.clock.now = Math.min(sandbox.clock.now, Date.now());
    await press(Strings.SCHEDULE_ORDER);
    await press(Strings.SELECT);
    const {schedule_dt: time} = sent('/cart/schedule/update').at(-1)!.body as {schedule_dt: string};
    const shownTime = displayed(time);
    await screen.findByText(shownTime);

    await act(async () => openRoute('allPaymentMethod'));
    await act(async () => goBack());
    await cartIsReady();
    screen.getByText(shownTime);
    await press('+');
    await screen.findByText('3');
    screen.getByText(shownTime);
    await placeOrder();
    await screen.findByText(Strings.SUCCESSFULLY);
    expect(newOrders()[0]!.schedule.scheduled_date_time).toBe(time);
  });

  if (design !== 'Cart3') {
    test('a guest has to sign in before scheduling an order', async () => {
      await openCart(design, {email: null, params: {}});
      await press(Strings.SCHEDULE_ORDER);
      expect(currentRouteName()).toBe('outerScreen');
    });

    test('sends "now" once, although the cart shows it from the start', async () => {
      const {sent} = await openCart(design);
      for (let tap = 0; tap < 2; tap++) {
        await press(Strings.NOW);
        await cartIsReady();
      }
      expect(sent('/cart/schedule/update').map(({body}) => body)).toEqual([
        {task_type: 'now', schedule_dt: null},
      ]);
    });
  }

  test.each([
    {card: 'tok_visa', message: Strings.SUCCESSFULLY, method: expected.afterCard},
    {card: 'tok_declined', message: /card was declined/, method: expected.afterRefusal},
  ])('uses the card token $card once', async ({card, message, method}) => {
    const {sent, addProduct} = await openCart(design, {
      params: {selectedMethod: OPTIONS.card, tokenInfo: card},
    });
    await placeOrder();
    await screen.findByText(message);
    if (currentRouteName() !== 'Cart') {
      await act(addProduct);
      await act(async () => goBack());
    }
    await cartIsReady();
    screen.getByText(method);
    await placeOrder();
    await (method === Strings.CASH_ON_DELIVERY ? screen.findByText(Strings.SUCCESSFULLY) : cartIsReady());
    expect(sent('/payment/stripe')).toHaveLength(1);
  });

  test('shows a payment that no longer fits on an empty cart, and drops it only after a question', async () => {
    await openCart(design);
    await act(() => Actions.clearCart());
    await act(async () => goBack());
    attemptSlot(CART_ATTEMPT).set({
      option: OPTIONS.page,
      way: 'page',
      cents: 1290,
      currency: {id: 1, symbol: '€'},
      request: {goods: {1: 2}, addressId: 1, tip: 0},
      stage: {is: 'paid', transactionId: 'pay_1'},
    });
    await act(async () => openRoute('Cart'));
    await screen.findByText(Strings[emptyText]);
    await screen.findByText(Strings.PAYMENT_DOES_NOT_FIT);
    screen.getByText(/€12\.90.*pay_1/);
    expect(screen.queryByRole('button', {name: Strings.TRY_AGAIN})).toBeNull();

    await press(Strings.DISMISS);
    expect(getCartAttempt()).toBeDefined();
    await press(Strings.CONFIRM);
    expect(getCartAttempt()).toBeUndefined();
  });

  async function unverify({db}: TestSandbox) {
    db.accounts.users.find(user => user.email === 'mia@example.com')!.emailVerified = false;
    await signInAs('mia@example.com');
  }

  test.each([
    {title: 'as a guest', setup: {email: null, params: {}}, route: 'outerScreen', orders: 0},
    {title: 'without selecting a method', setup: {params: {}}, ...expected.withoutMethod},
    {title: 'with an unverified e-mail address', setup: {prepare: unverify}, ...expected.unverified},
  ])('ordering $title leads to $route', async ({setup, route, orders}) => {
    const {newOrders} = await openCart(design, setup);
    await placeOrder();
    await waitFor(() => expect(currentRouteName()).toBe(route));
    if (route === 'Cart') screen.getByText(Strings.PLEASE_SELECT_PAYMENT_METHOD);
    expect(newOrders()).toHaveLength(orders);
  });

  test('offers a retry, not an empty list, when the promo codes fail to load', async () => {
    const {sandbox} = await openCart(design);
    sandbox.network.rules.push({path: '/promo-code/list', kind: 'dropRequest', times: 1});
    fireEvent.press(screen.getByText(Strings.APPLY_PROMO_CODE));
    const retry = await screen.findByRole('button', {name: Strings.TRY_AGAIN});
    expect(screen.queryByText(Strings.NOOFFERS_FOUND)).toBeNull();
    fireEvent.press(retry);
    expect(await screen.findByText(/WELCOME10/)).toBeOnTheScreen();
  });

  test('applies a typed promo code although the response has no data', async () => {
    const {sandbox} = await openCart(design);
    sandbox.network.rules.push({path: '/promo-code/validate_promo_code', kind: 'noData', times: 1});
    fireEvent.press(screen.getByText(Strings.APPLY_PROMO_CODE));
    fireEvent.changeText(await screen.findByPlaceholderText(Strings.ENTER_PROMOCODE), 'WELCOME10');
    await press(Strings.APPLY);
    await screen.findByText(`${Strings.CODE} WELCOME10 ${Strings.APPLYED}`);
  });
});
