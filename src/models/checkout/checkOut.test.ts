import {Actions} from '@/actions/actions';
import type {ApiErrorKind} from '@/api/apiError';
import type {CartDetail} from '@/domain/cart/records';
import {purchaseOf} from '@/domain/payment/attempt';
import {cartChargeQuery} from '@/domain/payment/query';
import type {PaymentOption} from '@/domain/payment/records';
import {Strings} from '@/languages/strings';
import {ActionTypes} from '@/store/actionTypes';
import {clearAttempt, currentAttempt, saveAttempt} from '@/store/attempt';
import {restoreStore} from '@/store/restore';
import {selectUser} from '@/store/selectors';
import {AppStore, dispatch} from '@/store/store';
import {alerts} from '@/utils/feedback/dialogs';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {auditPayments} from '../../../sandbox/db/payments';
import type {FailureRule} from '../../../sandbox/engine/network';
import {checkOut, readCart, type CheckoutInput} from './checkOut';
import {changeMethod, markPaid} from './paymentPage';

const cash: PaymentOption = {id: 1, code: 'cod', title: 'Cash On Delivery', off_site: 0};
const page: PaymentOption = {id: 3, code: 'checkout', title: 'Online payment', off_site: 1};
const card: PaymentOption = {id: 4, code: 'stripe', title: 'Credit/Debit Card', off_site: 0};

let sandbox: TestSandbox;
let existingOrderIds: Set<number>;

beforeEach(async () => {
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask']});
  sandbox = startSandbox();
  await Actions.initApp();
  await signInAs('mia@example.com');
  await Actions.getOrderListing({limit: 1, page: 1, type: 'active'});
  existingOrderIds = new Set(sandbox.db.sales.orders.map(order => order.id));
});
afterEach(() => jest.useRealTimers());

function customerPays() {
  const payment = sandbox.db.sales.payments.at(-1)!;
  payment.state = 'paid';
  markPaid(payment.id);
}

/** Advances the fake timers until the promise settles. A rejection is returned, not thrown. */
async function runTimers<Result>(promise: Promise<Result>): Promise<Result | Error> {
  const end = promise.catch((error: Error) => error);
  await jest.advanceTimersByTimeAsync(20_000);
  return end;
}

async function fillCart(option: PaymentOption, cardToken?: string): Promise<CheckoutInput> {
  const {catalogue} = sandbox.db;
  const {variant} = catalogue.products.find(each => !each.add_on.length && !each.has_inventory)!;
  const {id, sku} = variant[0]!;
  await Actions.addProductsToCart({sku, quantity: 2, product_variant_id: id, type: 'delivery'});
  const {cart} = await readCart();
  const {data: addresses} = await Actions.getAddress();
  return {cart: cart!, option, cardToken, addressId: addresses![0]!.id, tip: 2};
}

/** Simulates a restart: the store is reset and rehydrated from storage. */
function restart() {
  dispatch(ActionTypes.CLEAR_REDUX_STATE, undefined);
  restoreStore(false);
}

/** Acts like a customer: taps PLACE ORDER, pays if a page opens, and taps again after an error. */
async function orderUntilDone(input: CheckoutInput, afterTap: () => void) {
  for (let tap = 0; tap < 5; tap++) {
    const outcome = await runTimers(checkOut(input));
    afterTap();
    if (outcome instanceof Error || !outcome) continue;
    if ('placed' in outcome) return outcome.placed;
    if (!('pageUrl' in outcome)) throw new Error('the cart has changed');
    const payment = sandbox.db.sales.payments.at(-1)!;
    expect(outcome.pageUrl).toContain(payment.id);
    customerPays();
  }
  throw new Error('never placed');
}

const newOrders = () => sandbox.db.sales.orders.filter(order => !existingOrderIds.has(order.id));

const methods = {
  cash: [cash, '/place/order'],
  card: [card, '/payment/stripe'],
  page: [page, '/place/order'],
  'page, failing to get its URL': [page, '/payment/checkout'],
} as const;
const failureKinds: FailureRule['kind'][] = ['dropResponse', 'dropRequest', 'serverError'];

describe.each(Object.keys(methods) as (keyof typeof methods)[])('paying by %s', method => {
  const [option, path] = methods[method];

  test.each([
    ...failureKinds.map(kind => ({kind, cartLoadFails: false, afterTap: () => undefined, name: `${kind}`})),
    ...failureKinds.map(kind => ({
      kind,
      cartLoadFails: true,
      afterTap: () => undefined,
      name: `${kind}, and the cart fails to load`,
    })),
    ...failureKinds.map(kind => ({
      kind,
      cartLoadFails: true,
      afterTap: restart,
      name: `${kind}, and the app restarts`,
    })),
  ])(
    'places one order and takes one payment despite a failure: $name',
    async ({kind, cartLoadFails, afterTap}) => {
      const input = await fillCart(option, 'tok_visa');
      sandbox.network.rules.push({path, kind, times: 1});
      if (cartLoadFails) sandbox.network.rules.push({path: '/cart/list', kind: 'dropRequest', times: 1});
      const placed = await orderUntilDone(input, afterTap);

      expect(newOrders().map(order => order.id)).toEqual([placed.id]);
      expect(newOrders()[0]).toMatchObject({tip: 200, paymentOptionId: option.id});
      expect(auditPayments(sandbox.db)).toEqual([]);
      expect(currentAttempt()).toBeUndefined();
      sandbox.network.rules = [];
      expect((await readCart()).cart).toBeNull();
    },
  );
});

test('a double tap places one order', async () => {
  const input = await fillCart(cash);
  const outcomes = await Promise.all([runTimers(checkOut(input)), checkOut(input)]);
  expect(outcomes[1]).toBeUndefined();
  expect(newOrders()).toHaveLength(1);
});

test('a device clock that was set back does not block the cart', async () => {
  const input = await fillCart(cash);
  saveAttempt({...purchaseOf(input.cart, input), stage: {is: 'sent', sentAt: Date.now() + 86_400_000}});
  expect(await runTimers(readCart())).toMatchObject({cart: {id: input.cart.id}});
  expect(currentAttempt()).toBeUndefined();
});

test('waits for a charge sent before a restart instead of repeating it', async () => {
  const input = await fillCart(card, 'tok_other');
  const {cart, addressId, tip} = input;
  const total = cart.total_payable_amount!;
  const token = selectUser(AppStore.getState())!.auth_token;
  saveAttempt({...purchaseOf(cart, input), stage: {is: 'sent', sentAt: Date.now()}});
  void Actions.openPaymentWebUrl(
    ['stripe'],
    cartChargeQuery({gateway: 'stripe', token, total, tip, addressId, optionId: 4}, 'tok_slow'),
  );
  expect(await runTimers(checkOut(input))).toMatchObject({placed: {}});
  expect(newOrders().map(order => order.transactions)).toEqual([['tok_slow']]);
  expect(auditPayments(sandbox.db)).toEqual([]);
});

test('locks the cart until the order is placed, and hides the attempt from other users', async () => {
  const input = await fillCart(page);
  await runTimers(checkOut(input));
  const line = input.cart.products![0]!.vendor_products![0]!;
  const more = () =>
    Actions.increaseDecreaseItemQty({
      cart_id: input.cart.id,
      cart_product_id: line.id,
      quantity: 3,
      type: 'delivery',
    });
  await expect(more()).rejects.toThrow(Strings.PAYMENT_PENDING);
  customerPays();
  await expect(more()).rejects.toThrow(Strings.ALREADY_PAID);

  Actions.userLogout();
  await signInAs('omar@example.com');
  expect(currentAttempt()).toBeUndefined();
  Actions.userLogout();
  await signInAs('mia@example.com');
  expect(currentAttempt()?.stage.is).toBe('paid');
  expect(await runTimers(checkOut(input))).toMatchObject({placed: {}});
  expect(auditPayments(sandbox.db)).toEqual([]);
});

test('abandons an unpaid page when the method or the cart changes', async () => {
  const input = await fillCart(page);
  await runTimers(checkOut(input));
  await runTimers(changeMethod());
  expect(await runTimers(checkOut({...input, option: cash}))).toMatchObject({placed: {}});

  const next = await fillCart(page);
  await runTimers(checkOut(next));
  addItemOnAnotherDevice();
  sandbox.network.rules.push({path: '/pages/', kind: 'dropRequest', times: 1});
  await readCart();
  expect(currentAttempt()).toBeDefined(); // the page could not be checked, so it may be paid
  await readCart();
  expect(currentAttempt()).toBeUndefined();
});

test('keeps a payment that is reported while its page is being abandoned', async () => {
  await runTimers(checkOut(await fillCart(page)));
  sandbox.network.rules.push({path: '/pages/', kind: 'dropRequest', times: 1});
  const stop = alerts.listen(({buttons}) => {
    customerPays();
    buttons.at(-1)!.onPress!();
  });
  await runTimers(changeMethod());
  stop();
  expect(currentAttempt()?.stage.is).toBe('paid');
});

const addItemOnAnotherDevice = () => void (sandbox.db.sales.carts[0]!.lines[0]!.quantity += 1);

test('returns a changed cart for review instead of ordering it', async () => {
  const input = await fillCart(card, 'tok_visa');
  addItemOnAnotherDevice();
  const outcome = await runTimers(checkOut(input));
  expect(outcome).toMatchObject({changed: {item_count: 3}});
  expect([newOrders(), sandbox.db.sales.payments]).toEqual([[], []]);
  const {changed} = outcome as {changed: CartDetail};
  expect(await runTimers(checkOut({...input, cart: changed}))).toMatchObject({placed: {}});
});

test.each([
  {meanwhile: 'it was delivered', then: () => void (sandbox.clock.now += 86_400_000)},
  {meanwhile: 'a new cart was started on another device', then: () => fillCart(cash)},
])('finds a paid order whose response was lost, although $meanwhile', async ({then}) => {
  const input = await fillCart(page);
  await runTimers(checkOut(input));
  customerPays();
  sandbox.network.rules.push({path: '/place/order', kind: 'dropResponse', times: 1});
  sandbox.network.rules.push({path: '/cart/list', kind: 'dropRequest', times: 1});
  expect(await runTimers(checkOut(input))).toBeInstanceOf(Error);
  const attempt = currentAttempt()!;
  clearAttempt();
  await then();
  saveAttempt(attempt);
  expect(await runTimers(readCart())).toMatchObject({placed: {id: newOrders()[0]!.id}});
  expect(currentAttempt()).toBeUndefined();
});

test.each<{request: string; rules: FailureRule[]; kind: ApiErrorKind}>([
  {
    request: 'placing the order',
    rules: [{path: '/place/order', kind: 'slow', delay: 3000, times: 1}],
    kind: 'session',
  },
  {
    request: 'looking the order up',
    rules: [
      {path: '/place/order', kind: 'dropResponse', times: 1},
      {path: '/orders', kind: 'slow', delay: 3000, times: 2},
    ],
    kind: 'offline',
  },
])(
  'a response that arrives after signing out does not affect the next user: $request',
  async ({rules, kind}) => {
    const input = await fillCart(cash);
    sandbox.network.rules.push(...rules);
    const pending = checkOut(input).catch((error: Error) => error);
    await jest.advanceTimersByTimeAsync(1000);
    Actions.userLogout();
    await signInAs('omar@example.com');
    const stage = {is: 'paid', transactionId: 'x'} as const;
    const attempt = {lines: [], goods: {}, option: page, addressId: 1, tip: 0, due: 0, stage};
    saveAttempt(attempt);
    expect(await runTimers(pending)).toMatchObject({kind});
    expect(currentAttempt()).toEqual(attempt);

    Actions.userLogout();
    await signInAs('mia@example.com');
    expect(await runTimers(readCart())).toMatchObject({placed: {id: newOrders()[0]!.id}});
  },
);
