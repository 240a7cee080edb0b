import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {formatDateTime} from '@/languages/formatDateTime';
import type {GatewayPaymentParams} from '@/domain/payment/routeParams';
import {Strings} from '@/languages/strings';
import {clearCart, fetchCart, readChangedCart, setCartLineQuantity} from '@/models/cart/cartRequests';
import {razorpay} from '@/platform/razorpay';
import {goBack, navigationRef, openRoute} from '@/routing/navigate';
import {setItem} from '@/store/storage';
import {cartIsReady, openCart, placeOrder, press} from '@test/cartScreen';
import {currentRouteName} from '@test/openScreen';
import {OPTIONS} from '@test/payments';
import type {TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import type {Cart} from '../../../sandbox/db/types';
import {getWallet} from '../../../sandbox/db/wallet';

// What the second and third carts add to an order: notes, the table, a gift, laundry times and more ways to pay.

const SCHEDULE = '/cart/schedule/update';
const PAYFAST = {id: 6, code: 'payfast', title: 'Payfast', off_site: 1};
const type = (placeholder: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);
const orderIsPlaced = () => screen.findByText(Strings.SUCCESSFULLY);

const pickerIsClosed = () =>
  waitFor(() => expect(screen.queryByRole('button', {name: Strings.SELECT})).toBeNull());

async function reloadCart() {
  await act(async () => openRoute('allPaymentMethod'));
  await act(async () => goBack());
  await cartIsReady();
}

afterEach(() => jest.restoreAllMocks());

describe.each([
  {design: 'Cart2', placeholder: Strings.ANY_RESTAURANT_REQUESTS},
  {design: 'Cart3', placeholder: Strings.SPECIAL_INSTRUCTION},
] as const)('the note in $design', ({design, placeholder}) => {
  test.each(['refusal', 'dropResponse'] as const)(
    'stops the payment after a %s, and keeps the card',
    async kind => {
      const params = {selectedMethod: OPTIONS.card, tokenInfo: 'tok_visa'};
      const {sandbox, sent, newOrders} = await openCart(design, {params});
      const earlierUpdates = sent(SCHEDULE).length;
      type(placeholder, 'No onions');
      sandbox.network.rules.push({path: SCHEDULE, kind, times: 1});
      await placeOrder();
      await waitFor(() => expect(sent('/cart/list')).toHaveLength(2));
      await cartIsReady();
      expect(sent(SCHEDULE)[earlierUpdates]!.body).toEqual({
        task_type: 'now',
        schedule_dt: null,
        comment_for_vendor: 'No onions',
      });
      expect(sent('/payment/stripe')).toEqual([]);

      await placeOrder();
      await orderIsPlaced();
      expect(newOrders()).toMatchObject([
        {schedule: {comment_for_vendor: 'No onions'}, transactions: ['tok_visa']},
      ]);
    },
  );

  test('stays if the session expires while the order is sent', async () => {
    const {sandbox} = await openCart(design);
    type(placeholder, 'No onions');
    sandbox.network.rules.push({path: SCHEDULE, kind: 'sessionExpired', times: 1});
    await placeOrder();
    await press(Strings.OK);
    expect(currentRouteName()).toBe('outerScreen');
    await act(() => signInAs('mia@example.com'));
    await act(async () => goBack());
    await cartIsReady();
    expect(screen.getByDisplayValue('No onions')).toBeOnTheScreen();
  });

  test('is not in the order if it was deleted after a failed attempt', async () => {
    const {sandbox, sent, newOrders} = await openCart(design);
    type(placeholder, 'No onions');
    sandbox.network.rules.push({path: '/place/order', kind: 'refusal', times: 1});
    await placeOrder();
    await waitFor(() => expect(sent('/place/order')).toHaveLength(1));
    await cartIsReady();
    type(placeholder, '');
    await placeOrder();
    await orderIsPlaced();
    expect(newOrders()[0]!.schedule.comment_for_vendor).toBe('');
  });
});

test('Cart2 sends no schedule update without a note', async () => {
  const {sent} = await openCart('Cart2');
  await placeOrder();
  await orderIsPlaced();
  expect(sent(SCHEDULE)).toEqual([]);
});

describe('Cart3', () => {
  test.each([
    {title: 'the first table', link: undefined, choice: undefined, sentTables: [150]},
    {
      title: 'the scanned table',
      link: 'https://shop.example/x?id=1&name=Forno&table=4',
      choice: undefined,
      sentTables: [153],
    },
    {title: 'the selected table', link: undefined, choice: /Table: 3/, sentTables: [150, 152]},
  ])('shows and orders $title, and sends it once', async ({link, choice, sentTables}) => {
    const {sent, newOrders} = await openCart('Cart3', {
      prepare() {
        Actions.dineInData('dine_in');
        if (link) setItem('deepLinkUrl', link);
      },
    });
    if (choice) {
      await press(/Table: 1/);
      fireEvent.press(await screen.findByText(choice));
      await waitFor(() => expect(screen.queryByText(/Table: 1/)).toBeNull());
    }
    await reloadCart();
    const id = sentTables.at(-1)!;
    screen.getByText(new RegExp(`Table: ${id - 149}`));
    await placeOrder();
    await orderIsPlaced();
    expect(sent('/add/vendorTable/cart').map(({body}) => body)).toEqual(
      sentTables.map(table => ({vendor_id: 1, table})),
    );
    expect(newOrders()[0]!.parts[0]!.tableId).toBe(id);
  });

  test('keeps the selected table until the same user signs in again', async () => {
    const {sent} = await openCart('Cart3', {prepare: () => void Actions.dineInData('dine_in')});
    await press(/Table: 1/);
    fireEvent.press(await screen.findByText(/Table: 3/));
    await waitFor(() => expect(screen.queryByText(/Table: 1/)).toBeNull());
    for (const email of [undefined, 'omar@example.com']) {
      Actions.userLogout();
      if (email) await act(() => signInAs(email));
      await act(() => fetchCart()); // it is empty
    }
    await act(() => signInAs('mia@example.com'));
    await reloadCart();
    expect(screen.getByText(/Table: 3/)).toBeOnTheScreen();
    expect(sent('/add/vendorTable/cart')).toHaveLength(2);
  });

  test('pays whole cents with Razorpay, and orders with the tip and the gift flag', async () => {
    const open = jest
      .spyOn(razorpay, 'open')
      .mockImplementation(async ({amount}) => ({is: 'paid', id: `sheet_${amount}_1`}));
    const {newOrders} = await openCart('Cart3', {params: {selectedMethod: OPTIONS.sheet}});
    fireEvent.press(screen.getByText(Strings.CUSTOM));
    type(Strings.ENTER_CUSTOM_AMOUNT, '1.1');
    fireEvent.press(screen.getByRole('checkbox'));
    await placeOrder();
    await orderIsPlaced();
    const [order] = newOrders();
    expect(order).toMatchObject({tip: 110, isGift: true, paymentOptionId: 10});
    expect(open.mock.calls).toMatchObject([[{amount: order!.bill.payable + 110}]]);
  });

  test('orders a gift by card', async () => {
    const {newOrders} = await openCart('Cart3', {
      params: {selectedMethod: OPTIONS.card, tokenInfo: 'tok_visa'},
    });
    fireEvent.press(screen.getByRole('checkbox'));
    await placeOrder();
    await orderIsPlaced();
    expect(newOrders()).toMatchObject([{isGift: true, transactions: ['tok_visa']}]);
  });

  test('offers only the tip input when the wallet covers the cart, and then needs no payment page', async () => {
    const {newOrders} = await openCart('Cart3', {
      params: {selectedMethod: OPTIONS.page},
      prepare: ({db}) =>
        (getWallet(
          db,
          db.accounts.users.find(user => user.email === 'mia@example.com')!,
        ).balance = 99_900),
    });
    screen.getByPlaceholderText(Strings.ENTER_CUSTOM_AMOUNT);
    expect(screen.queryByText('10%')).toBeNull();
    await placeOrder();
    await orderIsPlaced();
    expect(newOrders()).toMatchObject([{paymentOptionId: 3, transactions: []}]);
  });

  test('opens a gateway after the order, and sends the query of an unpaid page with one cart load', async () => {
    const {sent, newOrders} = await openCart('Cart3', {params: {selectedMethod: PAYFAST}});
    fireEvent.press(screen.getByText('10%'));
    fireEvent.press(screen.getByRole('checkbox'));
    type(Strings.SPECIAL_INSTRUCTION, 'No onions');
    await placeOrder();
    await waitFor(() => expect(currentRouteName()).toBe('payfast'));
    const {number, bill, tip} = newOrders()[0]!;
    expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
      total_payable_amount: ((bill.payable + tip) / 100).toFixed(2),
      isGift: true,
    });

    const queryURL = `status=0&order=${number}`;
    await act(async () => openRoute('Cart', {data: {queryURL, tip: tip / 100, isGift: true}}));
    await cartIsReady();
    await reloadCart();
    expect(
      sent('/cart/list')
        .slice(-2)
        .map(({query}) => query),
    ).toEqual([{type: 'delivery', status: '0', order: number}, {type: 'delivery'}]);

    expect(newOrders()).toEqual([]);
    await placeOrder();
    await waitFor(() =>
      expect(newOrders()).toMatchObject([{tip, isGift: true, schedule: {comment_for_vendor: 'No onions'}}]),
    );
  });

  function enterDetails() {
    fireEvent.press(screen.getByText('10%'));
    fireEvent.press(screen.getByRole('checkbox'));
    type(Strings.SPECIAL_INSTRUCTION, 'No onions');
  }

  test('starts a new cart without the tip, note and gift flag of one that was emptied with −', async () => {
    const {sandbox, newOrders, addProduct} = await openCart('Cart3');
    enterDetails();
    await press(Strings.SCHEDULE_ORDER);
    await press(Strings.SELECT); // sends the note too
    await pickerIsClosed();
    await reloadCart();
    await press('−');
    await screen.findByText('1');
    await press('−');
    await screen.findByText(Strings.YOUR_CART_EMPTY_ADD_ITEMS);
    await act(async () => openRoute('allPaymentMethod'));
    await act(addProduct);
    sandbox.network.rules.push({path: '/cart/list', kind: 'dropRequest', times: 1});
    await act(async () => goBack());
    await press(Strings.TRY_AGAIN); // it is not called empty
    await cartIsReady();
    await reloadCart();
    await placeOrder();
    await orderIsPlaced();
    expect(newOrders()).toMatchObject([{tip: 0, isGift: false, schedule: {comment_for_vendor: ''}}]);
  });

  const removeLine = async ({db}: TestSandbox) => {
    const [{id, lines}] = db.sales.carts as [Cart];
    await setCartLineQuantity({cart_id: id, cart_product_id: lines[0]!.id}, 0);
  };

  test.each<{end: string; endCart: (sandbox: TestSandbox) => Promise<unknown>}>([
    {end: 'cleared in a menu', endCart: clearCart},
    {end: 'emptied in a menu with −', endCart: removeLine},
    {
      end: 'emptied with −, whose response was lost',
      async endCart(sandbox) {
        sandbox.network.rules.push({path: '/cart/remove', kind: 'dropResponse', times: 1});
        await removeLine(sandbox).catch(() => readChangedCart());
      },
    },
  ])('starts a new cart without the tip, note and gift flag of one that was $end', async ({endCart}) => {
    const {sandbox, newOrders, addProduct} = await openCart('Cart3');
    enterDetails();
    await act(async () => openRoute('allPaymentMethod'));
    await act(() => endCart(sandbox));
    await act(addProduct); // as many as before
    sandbox.network.rules.push({path: '/cart/list', kind: 'dropRequest', times: 1});
    await act(async () => goBack());
    await press(Strings.TRY_AGAIN); // the old lines are not shown
    await placeOrder();
    await orderIsPlaced();
    expect(newOrders()).toMatchObject([{tip: 0, isGift: false, schedule: {comment_for_vendor: ''}}]);
  });

  test('does not start a new cart with the tip, note and gift flag if the response to "Clear Cart" is lost', async () => {
    const {sandbox, sent, newOrders, addProduct} = await openCart('Cart3');
    enterDetails();
    sandbox.network.rules.push({path: '/cart/empty', kind: 'dropResponse', times: 1});
    await press(Strings.CLEAR_CART2);
    await press(Strings.CONFIRM);
    await screen.findByText(Strings.YOUR_CART_EMPTY_ADD_ITEMS);
    expect(sent('/cart/empty')).toHaveLength(1);
    await act(addProduct);
    await reloadCart();
    await placeOrder();
    await orderIsPlaced();
    expect(newOrders()).toMatchObject([{tip: 0, isGift: false, schedule: {comment_for_vendor: ''}}]);
  });

  test('sends an order that was not paid to the same table again', async () => {
    const {newOrders} = await openCart('Cart3', {
      params: {selectedMethod: PAYFAST},
      prepare: () => void Actions.dineInData('dine_in'),
    });
    await press(/Table: 1/);
    fireEvent.press(await screen.findByText(/Table: 3/));
    await waitFor(() => expect(screen.queryByText(/Table: 1/)).toBeNull());
    await placeOrder();
    await waitFor(() => expect(currentRouteName()).toBe('payfast'));
    const {tableId} = navigationRef.getCurrentRoute()!.params as GatewayPaymentParams;
    const queryURL = `status=0&order=${newOrders()[0]!.number}`;
    await act(async () => openRoute('Cart', {data: {queryURL, tableId}}));
    await placeOrder();
    await waitFor(() => expect(newOrders()[0]?.parts[0]!.tableId).toBe(152));
  });

  test('keeps the entries of a new cart although an earlier order was not paid', async () => {
    const {newOrders, addProduct} = await openCart('Cart3', {params: {selectedMethod: PAYFAST}});
    await placeOrder();
    await waitFor(() => expect(currentRouteName()).toBe('payfast'));
    await act(addProduct);
    const queryURL = `status=0&order=${newOrders()[0]!.number}`;
    await act(async () => openRoute('Cart', {data: {queryURL, tip: 2, isGift: true}}));
    await placeOrder();
    await waitFor(() => expect(newOrders()).toMatchObject([{tip: 0, isGift: false}]));
  });

  test('gets an unpaid order back although the user has left the gateway before it reported that', async () => {
    const {newOrders, sent} = await openCart('Cart3', {params: {selectedMethod: PAYFAST}});
    await placeOrder();
    await waitFor(() => expect(currentRouteName()).toBe('payfast'));
    await act(async () => goBack());
    await screen.findByText(Strings.YOUR_CART_EMPTY_ADD_ITEMS);

    const {number} = newOrders()[0]!;
    await act(async () => openRoute('Cart', {data: {queryURL: `status=0&order=${number}`}}));
    await waitFor(() => expect(sent('/cart/list').filter(({query}) => query.order)).toHaveLength(1));
  });

  test.each([
    {detail: 'has a tracking link', route: 'PickupTaxiOrderDetails', fails: false},
    {detail: 'fails to load', route: 'orderSuccess', fails: true},
  ])('opens $route for a home service whose order detail $detail', async ({route, fails}) => {
    const {sandbox, newOrders} = await openCart('Cart3', {preferences: {business_type: 'home_service'}});
    if (fails) sandbox.network.rules.push({path: '/order-detail', kind: 'serverError', times: 1});
    await placeOrder();
    await waitFor(() => expect(currentRouteName()).toBe(route));
    expect(JSON.stringify(navigationRef.getCurrentRoute()?.params)).toContain(newOrders()[0]!.number);
  });

  /** Sets the clock to noon tomorrow, and closes a vendor until `hour`. */
  function closeVendor({db, clock}: TestSandbox, id: number, hour: number) {
    clock.now = new Date().setUTCHours(36, 0, 0, 0);
    const vendor = db.catalogue.vendors.find(each => each.id === id)!;
    Object.assign(vendor, {hours: [hour, 23], takesPreorders: true});
  }

  test.each([
    {tenant: 'any tenant', preferences: {}, timeCount: 1},
    {tenant: 'a tenant without scheduling', preferences: {off_scheduling_at_cart: 1 as const}, timeCount: 1},
    {tenant: 'a laundry', preferences: {business_type: 'laundry'}, timeCount: 3},
  ])(
    '$tenant: asks for each time that a closed vendor requires, and suggests its opening time',
    async ({preferences, timeCount}) => {
      const prepare = (sandbox: TestSandbox) => closeVendor(sandbox, 1, 20);
      const {sandbox, newOrders} = await openCart('Cart3', {preferences, prepare});
      screen.getByText(`${Strings.PREPARATION_TIME_IS} 1 hrs 30 mins`);
      for (let missing = timeCount; missing > 0; missing--) {
        await placeOrder();
        screen.getByText(Strings.SCHEDULE_DATE_REQUIRED);
        await press(Strings.SELECT);
        await pickerIsClosed();
      }
      await screen.findByText(Strings.CLEAR_SCHEDULE_DATE);
      await placeOrder();
      await orderIsPlaced();
      expect(Date.parse(newOrders()[0]!.schedule.scheduled_date_time!)).toBeGreaterThan(sandbox.clock.now);
    },
  );

  test('can be ordered earlier once the product that delayed the order is removed', async () => {
    const {newOrders} = await openCart('Cart3', {
      async prepare(sandbox) {
        const {products} = sandbox.db.catalogue;
        const {sku, variant} = products.find(each => each.vendorId === 2 && !each.add_on.length)!;
        const line = {sku, quantity: 5, product_variant_id: variant[0]!.id, type: 'delivery'} as const;
        await Actions.addProductsToCart(line);
        closeVendor(sandbox, 1, 20);
        closeVendor(sandbox, 2, 22);
      },
    });
    await act(async () => fireEvent.press(screen.getAllByRole('button', {name: /^Remove /})[1]!));
    await waitFor(() => expect(screen.getAllByRole('button', {name: /^Remove /})).toHaveLength(1));
    await placeOrder();
    await press(Strings.SELECT);
    await pickerIsClosed();
    await placeOrder();
    await orderIsPlaced();
    const time = new Date(newOrders()[0]!.schedule.scheduled_date_time!);
    expect(time.toLocaleTimeString('sv', {timeZone: 'Europe/Zurich'})).toBe('20:00:00');
  });

  test('asks for a time that a reload requires, although a quantity changed meanwhile', async () => {
    const {sandbox} = await openCart('Cart3');
    await act(async () => openRoute('allPaymentMethod'));
    closeVendor(sandbox, 1, 20);
    const reload = sandbox.hold('/cart/list');
    await act(async () => goBack());
    await reload.received;
    await press('+');
    await screen.findByText('3');
    reload.release();
    await placeOrder();
    screen.getByText(Strings.SCHEDULE_DATE_REQUIRED);
  });

  test('orders for the new time although a quantity changed while it was saved', async () => {
    const prepare = ({clock}: TestSandbox) => (clock.now = Date.now());
    const {sandbox, sent, newOrders} = await openCart('Cart3', {prepare});
    const sentTime = () => (sent(SCHEDULE).at(-1)!.body as {schedule_dt: string}).schedule_dt;
    await press(Strings.SCHEDULE_ORDER);
    await press(Strings.SELECT);
    await pickerIsClosed();
    const firstTime = sentTime();

    await press(formatDateTime(firstTime));
    const [dayWheel] = screen.getAllByRole('adjustable');
    fireEvent(dayWheel!, 'accessibilityAction', {nativeEvent: {actionName: 'increment'}});
    const update = sandbox.hold(SCHEDULE);
    const step = sandbox.hold('/cart/updateQuantity');
    await press(Strings.SELECT);
    await press('+');
    await Promise.all([update.received, step.received]);
    const secondTime = sentTime();
    expect(secondTime).not.toBe(firstTime);
    update.release();
    await screen.findByText(formatDateTime(secondTime));
    step.release();
    await screen.findByText('3');
    await placeOrder();
    await orderIsPlaced();
    expect(newOrders()[0]!.schedule.scheduled_date_time).toBe(secondTime);
  });

  test.each([
    {vendorComment: undefined, sentComment: 'No starch'},
    {vendorComment: 'Whites apart', sentComment: 'Whites apart'},
  ])(
    'keeps both laundry times across a cart load, and sends the comment "$sentComment"',
    async ({vendorComment, sentComment}) => {
      const {sandbox, sent, newOrders} = await openCart('Cart3', {
        preferences: {business_type: 'laundry'},
        prepare: ({clock}) => (clock.now = Date.now()),
      });
      type(Strings.SPECIAL_INSTRUCTION, 'No starch');
      type(Strings.PLACEHOLDERCOMMENTFORPICKUPDRIVER, 'Ring twice');
      if (vendorComment) type(Strings.PLACEHOLDERCOMMENTFORVENDOR, vendorComment);
      await press(Strings.SCEDULEPICKUP);
      await press(Strings.SELECT);
      await pickerIsClosed();
      await placeOrder();
      screen.getByText(Strings.SCHEDULE_DATE_REQUIRED);
      await press(Strings.SELECT); // in the drop-off's picker, which has opened
      await reloadCart();
      await placeOrder();
      await orderIsPlaced();
      expect(sent(SCHEDULE).at(-1)!.body).toEqual({
        comment_for_pickup_driver: 'Ring twice',
        comment_for_dropoff_driver: null,
        comment_for_vendor: sentComment,
        schedule_pickup: expect.any(String),
        schedule_dropoff: expect.any(String),
      });
      const {schedule_pickup: pickup, schedule_dropoff: dropoff} = newOrders()[0]!.schedule;
      const hoursAhead = [pickup, dropoff].map(time =>
        Math.round((Date.parse(time!) - sandbox.clock.now) / 3_600_000),
      );
      expect(hoursAhead).toEqual([2, 26]);
    },
  );
});

test('Cart3 asks for the time of a service that has none before it orders', async () => {
  const {newOrders, sent} = await openCart('Cart3', {
    async prepare({db}) {
      const {sku, variant} = db.catalogue.products.find(({title}) => title === 'Lawn mowing')!;
      const request = {sku, quantity: 1, product_variant_id: variant[0]!.id, type: 'delivery'} as const;
      await Actions.addProductsToCart(request);
    },
  });
  await placeOrder();
  fireEvent.press((await screen.findAllByRole('radio', {name: /\d$/}))[1]!);
  fireEvent.press(screen.getByRole('radio', {name: '9:30-10:00'}));
  expect(newOrders()).toEqual([]);
  await press(Strings.DONE);
  await placeOrder();
  await orderIsPlaced();
  expect(sent('/cart/product-schedule/update')).toHaveLength(1);
});
