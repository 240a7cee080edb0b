import {Actions} from '@/actions/actions';
import type {FailureKind} from '@/api/failure';
import type {CartDetail} from '@/domain/cart/records';
import {purchaseOf} from '@/domain/payment/attempt';
import {cartChargeQuery} from '@/domain/payment/query';
import type {PaymentOption} from '@/domain/payment/records';
import {Strings} from '@/languages/strings';
import {ActionTypes} from '@/store/actionTypes';
import {currentAttempt, saveAttempt} from '@/store/attempt';
import {restoreStore} from '@/store/restore';
import {selectUser} from '@/store/selectors';
import {AppStore, put} from '@/store/store';
import {alerts} from '@/utils/feedback/dialogs';
import {auditPayments} from '../../../sandbox/world/payments';
import type {TroubleRule} from '../../../sandbox/engine/trouble';
import {startSandbox, type TestSandbox} from '../../../tools/jest/sandbox';
import {checkOut, readCart, type CheckoutInput} from './checkOut';
import {changeMethod, paymentDone} from './paymentPage';

const cash: PaymentOption = {id: 1, code: 'cod', title: 'Cash On Delivery', off_site: 0};
const page: PaymentOption = {id: 3, code: 'checkout', title: 'Online payment', off_site: 1};
const card: PaymentOption = {id: 4, code: 'stripe', title: 'Credit/Debit Card', off_site: 0};

let sandbox: TestSandbox;
let known: Set<number>;

beforeEach(async () => {
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask']});
  sandbox = startSandbox();
  await Actions.initApp();
  await signIn('mia@example.com');
  await Actions.getOrderListing({limit: 1, page: 1, type: 'active'});
  known = new Set(sandbox.world.books.orders.map(order => order.id));
});
afterEach(() => jest.useRealTimers());

const signIn = (email: string) =>
  Actions.login({email, password: 'secret1', device_type: 'ios', device_token: 'd', fcm_token: 'f'});

function customerPays() {
  const payment = sandbox.world.books.payments.at(-1)!;
  payment.state = 'paid';
  paymentDone(payment.id);
}

/** Time runs on until the work is done; a failure is handed back like a result. */
async function finish<Result>(work: Promise<Result>): Promise<Result | Error> {
  const end = work.catch((error: Error) => error);
  await jest.advanceTimersByTimeAsync(20_000);
  return end;
}

async function fill(option: PaymentOption, cardToken?: string): Promise<CheckoutInput> {
  const {catalogue} = sandbox.world;
  const {variant} = catalogue.products.find(each => !each.add_on.length && !each.has_inventory)!;
  const {id, sku} = variant[0]!;
  await Actions.addProductsToCart({sku, quantity: 2, product_variant_id: id, type: 'delivery'});
  const {cart} = await readCart();
  const {data: book} = await Actions.getAddress();
  return {cart: cart!, option, cardToken, addressId: book[0]!.id, tip: 2};
}

/** The phone forgets all but what it has stored. */
function restart() {
  put(ActionTypes.CLEAR_REDUX_STATE, undefined);
  restoreStore(false);
}

/** What people do: press, pay where a page asks for it, and press again when it says that something went wrong. */
async function orderUntilDone(wish: CheckoutInput, between: () => void) {
  for (let tap = 0; tap < 5; tap++) {
    const outcome = await finish(checkOut(wish));
    between();
    if (outcome instanceof Error || !outcome) continue;
    if ('placed' in outcome) return outcome.placed;
    if (!('pageUrl' in outcome)) throw new Error('the cart is another one');
    const payment = sandbox.world.books.payments.at(-1)!;
    expect(outcome.pageUrl).toContain(payment.id);
    customerPays();
  }
  throw new Error('never placed');
}

const newOrders = () => sandbox.world.books.orders.filter(order => !known.has(order.id));

const ways = {
  cash: [cash, '/place/order'],
  card: [card, '/payment/stripe'],
  page: [page, '/place/order'],
  'the page itself': [page, '/payment/checkout'],
} as const;
const troubles: TroubleRule['kind'][] = ['lost', 'drop', 'refuse'];

describe.each(Object.keys(ways) as (keyof typeof ways)[])('paying by %s', way => {
  const [option, path] = ways[way];

  test.each([
    ...troubles.map(kind => ({kind, cartToo: false, again: () => undefined, name: `${kind}`})),
    ...troubles.map(kind => ({
      kind,
      cartToo: true,
      again: () => undefined,
      name: `${kind}, nor can the cart be read`,
    })),
    ...troubles.map(kind => ({
      kind,
      cartToo: true,
      again: restart,
      name: `${kind}, and the app starts anew`,
    })),
  ])('one order, one payment: the call is $name', async ({kind, cartToo, again}) => {
    const wish = await fill(option, 'tok_visa');
    sandbox.trouble.rules.push({path, kind, times: 1});
    if (cartToo) sandbox.trouble.rules.push({path: '/cart/list', kind: 'drop', times: 1});
    const placed = await orderUntilDone(wish, again);

    expect(newOrders().map(order => order.id)).toEqual([placed.id]);
    expect(newOrders()[0]).toMatchObject({tip: 200, paymentOptionId: option.id});
    expect(auditPayments(sandbox.world)).toEqual([]);
    expect(currentAttempt()).toBeUndefined();
    sandbox.trouble.rules = [];
    expect((await readCart()).cart).toBeNull();
  });
});

test('two taps are one', async () => {
  const wish = await fill(cash);
  const outcomes = await Promise.all([finish(checkOut(wish)), checkOut(wish)]);
  expect(outcomes[1]).toBeUndefined();
  expect(newOrders()).toHaveLength(1);
});

test('a clock that was set back keeps nobody from their cart', async () => {
  const wish = await fill(cash);
  saveAttempt({...purchaseOf(wish.cart, wish), stage: {is: 'sent', sentAt: Date.now() + 86_400_000}});
  expect(await finish(readCart())).toMatchObject({cart: {id: wish.cart.id}});
  expect(currentAttempt()).toBeUndefined();
});

test('a charge of before the restart is waited for, not repeated', async () => {
  const wish = await fill(card, 'tok_other');
  const {cart, addressId, tip} = wish;
  const total = cart.total_payable_amount!;
  const token = selectUser(AppStore.getState())!.auth_token;
  saveAttempt({...purchaseOf(cart, wish), stage: {is: 'sent', sentAt: Date.now()}});
  void Actions.openPaymentWebUrl(
    ['stripe'],
    cartChargeQuery({gateway: 'stripe', token, total, tip, addressId, optionId: 4}, 'tok_slow'),
  );
  expect(await finish(checkOut(wish))).toMatchObject({placed: {}});
  expect(newOrders().map(order => order.transactions)).toEqual([['tok_slow']]);
  expect(auditPayments(sandbox.world)).toEqual([]);
});

test('until the order is accepted the cart stays as it was paid, and another user sees nothing of it', async () => {
  const wish = await fill(page);
  await finish(checkOut(wish));
  const line = wish.cart.products![0]!.vendor_products[0]!;
  const more = () =>
    Actions.increaseDecreaseItemQty({
      cart_id: wish.cart.id,
      cart_product_id: line.id,
      quantity: 3,
      type: 'delivery',
    });
  await expect(more()).rejects.toThrow(Strings.PAYMENT_OPEN);
  customerPays();
  await expect(more()).rejects.toThrow(Strings.ALREADY_PAID);

  Actions.userLogout();
  await signIn('omar@example.com');
  expect(currentAttempt()).toBeUndefined();
  Actions.userLogout();
  await signIn('mia@example.com');
  expect(currentAttempt()?.stage.is).toBe('paid');
  expect(await finish(checkOut(wish))).toMatchObject({placed: {}});
  expect(auditPayments(sandbox.world)).toEqual([]);
});

test('choosing another method, or another price, gives up an unpaid page', async () => {
  const wish = await fill(page);
  await finish(checkOut(wish));
  await finish(changeMethod());
  expect(await finish(checkOut({...wish, option: cash}))).toMatchObject({placed: {}});

  const next = await fill(page);
  await finish(checkOut(next));
  onAnotherPhone();
  sandbox.trouble.rules.push({path: '/pages/', kind: 'drop', times: 1});
  await readCart();
  expect(currentAttempt()).toBeDefined(); // it may be paid: nobody could look
  await readCart();
  expect(currentAttempt()).toBeUndefined();
});

test('a payment that is reported while its page is being given up stays', async () => {
  await finish(checkOut(await fill(page)));
  sandbox.trouble.rules.push({path: '/pages/', kind: 'drop', times: 1});
  const stop = alerts.listen(({buttons}) => {
    customerPays();
    buttons.at(-1)!.onPress!();
  });
  await finish(changeMethod());
  stop();
  expect(currentAttempt()?.stage.is).toBe('paid');
});

/** More goes into the customer's cart. */
const onAnotherPhone = () => void (sandbox.world.books.carts[0]!.lines[0]!.quantity += 1);

test('nobody orders what they have not seen', async () => {
  const wish = await fill(card, 'tok_visa');
  onAnotherPhone();
  const outcome = await finish(checkOut(wish));
  expect(outcome).toMatchObject({changed: {item_count: 3}});
  expect([newOrders(), sandbox.world.books.payments]).toEqual([[], []]);
  const {changed} = outcome as {changed: CartDetail};
  expect(await finish(checkOut({...wish, cart: changed}))).toMatchObject({placed: {}});
});

test.each([
  {meanwhile: 'it was delivered', then: () => void (sandbox.clock.now += 86_400_000)},
  {meanwhile: 'a new cart was begun on another phone', then: () => fill(cash)},
])('a paid order without an answer is found, though $meanwhile', async ({then}) => {
  const wish = await fill(page);
  await finish(checkOut(wish));
  customerPays();
  sandbox.trouble.rules.push({path: '/place/order', kind: 'lost', times: 1});
  sandbox.trouble.rules.push({path: '/cart/list', kind: 'drop', times: 1});
  expect(await finish(checkOut(wish))).toBeInstanceOf(Error);
  const note = currentAttempt();
  saveAttempt(undefined);
  await then();
  saveAttempt(note);
  expect(await finish(readCart())).toMatchObject({placed: {id: newOrders()[0]!.id}});
  expect(currentAttempt()).toBeUndefined();
});

test.each<{asked: string; rules: TroubleRule[]; kind: FailureKind}>([
  {
    asked: 'for the order',
    rules: [{path: '/place/order', kind: 'slow', delay: 3000, times: 1}],
    kind: 'session',
  },
  {
    asked: 'what became of it',
    rules: [
      {path: '/place/order', kind: 'lost', times: 1},
      {path: '/orders', kind: 'slow', delay: 3000, times: 2},
    ],
    kind: 'offline',
  },
])(
  'an answer for somebody who has left touches nothing of the next user: asked $asked',
  async ({rules, kind}) => {
    const wish = await fill(cash);
    sandbox.trouble.rules.push(...rules);
    const answer = checkOut(wish).catch((error: Error) => error);
    await jest.advanceTimersByTimeAsync(1000);
    Actions.userLogout();
    await signIn('omar@example.com');
    const stage = {is: 'paid', transactionId: 'x'} as const;
    const note = {lines: [], goods: {}, option: page, addressId: 1, tip: 0, due: 0, stage};
    saveAttempt(note);
    expect(await finish(answer)).toMatchObject({kind});
    expect(currentAttempt()).toEqual(note);

    Actions.userLogout();
    await signIn('mia@example.com');
    expect(await finish(readCart())).toMatchObject({placed: {id: newOrders()[0]!.id}});
  },
);
