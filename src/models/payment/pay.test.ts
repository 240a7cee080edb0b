import {Actions} from '@/actions/actions';
import {PROCESSING_MS} from '@/domain/payment/attempt';
import {Strings} from '@/languages/strings';
import {createUserUpdater} from '@/models/account/createUserUpdater';
import {cartPurpose} from '@/models/checkout/cartPurpose';
import {razorpay} from '@/platform/razorpay';
import {paymentPageStore} from '@/platform/secure';
import {gatewayTarget} from '@/routing/orderTargets';
import {ActionTypes} from '@/store/actionTypes';
import {attemptSlot, getCartAttempt} from '@/store/attempt';
import {getText} from '@/store/storage';
import {AppStore, dispatch} from '@/store/store';
import {alerts} from '@/utils/feedback/dialogs';
import {answerQuestions, fillCart, passTime, payingBy, payOnPage, payPage} from '@test/payments';
import {seedOrderHistory, startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {check, dismiss, pay} from './pay';
import {fetchDeposits, planPurpose, termOf, tipPurpose, topUpPurpose} from './purposes';
import {recordNavigation, recordOutcome} from './recordOutcome';

// The cart stands in for all purposes here. Faults of the network are in `faults.test.ts`.

let sandbox: TestSandbox;
let seededCount: number;

beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
  seededCount = seedOrderHistory(sandbox);
  await signInAs('mia@example.com');
});
afterEach(() => jest.restoreAllMocks());

type CartDraft = Awaited<ReturnType<typeof fillCart>>;

const press = (draft?: CartDraft) => pay(cartPurpose, draft);
const openPage = async (draft: CartDraft) => ((await press(draft)) as {pageUrl: string}).pageUrl;
const newOrders = () => sandbox.db.sales.orders.slice(seededCount);
const failOrder = (kind: 'dropRequest' | 'dropResponse' | 'refusal') =>
  sandbox.network.rules.push({path: '/place/order', kind, times: 1});
const serverCart = () => sandbox.db.sales.carts[0]!;

async function payForCart() {
  const draft = await fillCart(sandbox, 'page');
  await payOnPage(sandbox, cartPurpose.key, await openPage(draft));
  return draft;
}

async function switchUser(email: string) {
  Actions.userLogout();
  await signInAs(email);
}

describe('after a lost call', () => {
  test('does not take an earlier order of the same cart for the new one', async () => {
    await press(await fillCart(sandbox, 'direct'));
    const draft = await fillCart(sandbox, 'direct');
    failOrder('dropRequest');
    await expect(press(draft)).rejects.toMatchObject({kind: 'offline'});
    serverCart().lines = [];
    passTime(PROCESSING_MS);
    expect(await check(cartPurpose)).toBeUndefined();
    expect(getCartAttempt()).toBeUndefined();
  });

  test('finds the order although it was delivered, and goes on to its gateway', async () => {
    const option = {id: 8, code: 'yoco', title: 'Yoco', off_site: 1};
    const draft = await fillCart(sandbox, 'direct', {option});
    const call = sandbox.hold('/place/order');
    const pressed = press(draft);
    await call.received;
    failOrder('dropResponse');
    sandbox.network.rules.push({path: '/orders', kind: 'dropRequest', times: 2});
    call.release();
    await expect(pressed).rejects.toMatchObject({kind: 'offline'});
    const [order] = newOrders();
    sandbox.clock.now += 86_400_000;

    const {result, payment} = (await check(cartPurpose))!;
    expect(gatewayTarget(result.order, payment)).toMatchObject({
      route: 'yoco',
      params: {orderDetail: {id: order!.id}, total_payable_amount: (draft.cents / 100).toFixed(2)},
    });
  });

  test('finds the order when the OS has resent the request and the copy was refused', async () => {
    const draft = await fillCart(sandbox, 'direct');
    const original = globalThis.fetch;
    globalThis.fetch = (async (url: string, init?: RequestInit) => {
      if (url.endsWith('/place/order')) await original(url, init);
      return original(url, init);
    }) as typeof fetch;
    expect(await press(draft)).toMatchObject({result: {order: {id: newOrders()[0]!.id}}});
  });

  test('sends again within the minute only if the user confirms', async () => {
    const draft = await fillCart(sandbox, 'direct');
    failOrder('dropRequest');
    await expect(press(draft)).rejects.toMatchObject({kind: 'offline'});
    const questions = answerQuestions('yes');
    await press(draft);
    expect(questions).toEqual([expect.stringContaining(Strings.MAY_HAVE_GONE_THROUGH)]);
    expect(newOrders()).toHaveLength(1);
  });

  test('a clock that was set back does not keep the cart locked', async () => {
    const draft = await fillCart(sandbox, 'direct');
    failOrder('dropRequest');
    await expect(press(draft)).rejects.toMatchObject({kind: 'offline'});
    passTime(-86_400_000);
    await check(cartPurpose);
    expect(getCartAttempt()).toBeUndefined();
  });
});

describe('an open page', () => {
  test('is offered again, never fetched, and dropped for another method only after a question', async () => {
    const draft = await fillCart(sandbox, 'page');
    const pageUrl = await openPage(draft);
    expect(await openPage(draft)).toBe(pageUrl);

    const inCash = {...draft, ...payingBy('direct')};
    const questions = answerQuestions('no');
    expect(await press(inCash)).toBeUndefined();
    expect(questions).toEqual([expect.stringContaining(Strings.PAYMENT_UNCLEAR)]);
    answerQuestions('yes');
    await press(inCash);
    expect(newOrders()).toHaveLength(1);
    expect(sandbox.calls.filter(call => call.includes('/pages/'))).toEqual([]);
  });

  test('erases its URL at sign-out, but still asks before it is dropped', async () => {
    const draft = await fillCart(sandbox, 'page');
    const pageUrl = await openPage(draft);
    expect(getText('paymentAttempts')).not.toContain(pageUrl);
    await switchUser('mia@example.com');
    expect(paymentPageStore.get()).toBeNull();
    const questions = answerQuestions('no');
    expect(await press(draft)).toBeUndefined();
    expect(questions).toHaveLength(1);
  });

  const reportPaid = () =>
    recordOutcome(attemptSlot(cartPurpose.key), {isPaid: true, transactionId: 'pay_1'});

  test.each<[string, (draft: CartDraft) => Promise<unknown>]>([
    ['dismissing it', () => dismiss(cartPurpose.key)],
    ['paying another way', draft => press({...draft, ...payingBy('card')})],
  ])('keeps a payment that it reports during the question about %s', async (_, drop) => {
    const draft = await fillCart(sandbox, 'page');
    await openPage(draft);
    alerts.listen(({buttons}) => {
      reportPaid();
      buttons[1]!.onPress!();
    });
    await drop(draft);
    expect(getCartAttempt()?.stage).toEqual({is: 'paid', transactionId: 'pay_1'});
    expect(newOrders()).toEqual([]);
  });

  test('keeps a payment that it reports while the next one is being prepared', async () => {
    const draft = await fillCart(sandbox, 'page');
    await openPage(draft);
    await press({...draft, prepare: async () => reportPaid()});
    expect(getCartAttempt()?.stage).toEqual({is: 'paid', transactionId: 'pay_1'});
  });
});

test('a page that was left does not lock the cart, and a changed order is paid on a new page after one question', async () => {
  const pageUrl = await openPage(await fillCart(sandbox, 'page'));
  const changed = await fillCart(sandbox, 'page'); // adds two more
  const questions = answerQuestions('yes');
  const nextUrl = await openPage(changed);
  expect(nextUrl).not.toBe(pageUrl);
  expect(await openPage(changed)).toBe(nextUrl);
  expect(questions).toEqual([Strings.PAYMENT_UNCLEAR]);
  await payOnPage(sandbox, cartPurpose.key, nextUrl);
  await press();
  expect(newOrders()).toHaveLength(1);
});

describe('the cart is locked', () => {
  const addOne = () => {
    const {id: cart_id, lines} = serverCart();
    return Actions.increaseDecreaseItemQty({cart_id, cart_product_id: lines[0]!.id, quantity: 3});
  };

  test('by a payment until that is dismissed', async () => {
    await payForCart();
    await expect(addOne()).rejects.toThrow(Strings.CART_LOCKED);
    await expect(Actions.clearCart()).rejects.toThrow(Strings.CART_LOCKED);
    answerQuestions('yes');
    await dismiss(cartPurpose.key);
    await addOne();
  });

  test('between the check of its price and the order', async () => {
    const draft = await fillCart(sandbox, 'direct');
    const read = sandbox.hold('/orders');
    const pressed = press(draft);
    await read.received;
    await expect(addOne()).rejects.toThrow(Strings.CART_LOCKED);
    read.release();
    await pressed;
  });
});

describe('a payment', () => {
  test.each<[string, () => unknown]>([
    ['another cart', () => (serverCart().lines[0]!.quantity += 1)],
    ['an empty cart', () => (serverCart().lines = [])],
    ['another currency', () => dispatch(ActionTypes.SET_CURRENCY, {primary_currency: {id: 2}} as never)],
  ])('is kept, and not sent, with %s', async (_, change) => {
    await payForCart();
    change();
    await expect(press()).rejects.toThrow(Strings.PAYMENT_DOES_NOT_FIT);
    expect(sandbox.calls).not.toContain('POST /place/order');
    expect(getCartAttempt()?.stage.is).toBe('paid');
  });

  test('that was refused is not mistaken for a later order from another device', async () => {
    const {request} = await payForCart();
    failOrder('refusal');
    await expect(press()).rejects.toMatchObject({kind: 'refused'});
    await Actions.placeOrder({address_id: request.addressId, payment_option_id: 1});
    expect(await check(cartPurpose)).toBeUndefined();
    expect(getCartAttempt()?.stage.is).toBe('paid');
  });

  test('belongs to its user, also after signing out and with a new e-mail address', async () => {
    await payForCart();
    await switchUser('omar@example.com');
    expect(getCartAttempt()).toBeUndefined();
    await switchUser('mia@example.com');
    createUserUpdater()({email: 'mia@example.org'});
    expect(await press()).toMatchObject({result: {order: {id: newOrders()[0]!.id}}});
  });

  test('is recorded for its user if the session ends while the sheet is open', async () => {
    const draft = await fillCart(sandbox, 'sheet');
    jest.spyOn(razorpay, 'open').mockImplementation(async () => {
      await switchUser('omar@example.com');
      return {is: 'paid', id: 'sheet_1'};
    });
    await expect(press(draft)).rejects.toMatchObject({kind: 'session'});
    expect(getCartAttempt()).toBeUndefined();
    await switchUser('mia@example.com');
    expect(getCartAttempt()?.stage).toEqual({is: 'paid', transactionId: 'sheet_1'});
  });
});

test.each(['open', 'paid'])('an %s page for one plan does not buy another of the same price', async stage => {
  const draftOf = (planId: number, slug: string) => ({
    ...payingBy('page'),
    cents: 490,
    request: {planId, slug, price: '4.90'},
  });
  const {pageUrl} = (await pay(planPurpose, draftOf(1, 'regular'))) as {pageUrl: string};
  if (stage === 'paid') await payOnPage(sandbox, planPurpose.key, pageUrl);
  const questions = answerQuestions('no');
  expect(await pay(planPurpose, draftOf(4, 'home-cook'))).toBeUndefined();
  expect(questions).toHaveLength(1);

  if (stage === 'open') await payOnPage(sandbox, planPurpose.key, pageUrl);
  await pay(planPurpose);
  expect((await Actions.getAllSubscriptions()).data?.subscription?.plan?.slug).toBe('regular');
});

test('a page that was paid, but left before it reported that, is neither paid nor opened again', async () => {
  const draft = {...payingBy('page'), cents: 1000, request: {amount: 10}};
  const openWith = async (seen: string) =>
    ((await pay(topUpPurpose, {...draft, seen})) as {pageUrl: string} | undefined)?.pageUrl;
  const seen = await fetchDeposits();
  const pageUrl = await openWith(seen);
  await payPage(sandbox, pageUrl!);
  const questions = answerQuestions('no');
  expect(await openWith(seen)).toBeUndefined();
  expect(questions).toEqual([Strings.ALREADY_PAID]);

  expect(await openWith(await fetchDeposits())).not.toBe(pageUrl);
  expect(questions).toHaveLength(1);
});

test.each([0, 1])(
  'finds a lost top-up in the wallet, also if it was paid in another currency (%s)',
  async index => {
    Actions.updateCurrency(AppStore.getState().initBoot.currencies.all_currencies![index]!);
    sandbox.network.rules.push({path: '/payment/credit', kind: 'dropResponse', times: 1});
    const draft = {...payingBy('card'), cents: 1000, request: {amount: 10}};
    expect(await pay(topUpPurpose, draft)).toMatchObject({result: true});
  },
);

describe.each(['card', 'page'] as const)('paying by %s for what another phone has paid meanwhile', way => {
  const paid = () => sandbox.db.sales.payments.filter(({state}) => state === 'paid');

  /** Declines to pay again, then presses again and agrees. */
  async function expectQuestion(press: () => Promise<unknown>) {
    const questions = answerQuestions('no');
    expect(await press()).toBeUndefined();
    expect(questions).toEqual([Strings.ALREADY_PAID]);
    expect(paid()).toHaveLength(1);
    answerQuestions('yes');
    expect(await press()).toBeDefined();
  }

  test('a tip', async () => {
    const {id: orderId, number} = sandbox.db.sales.orders.find(({parts}) =>
      parts.every(part => !part.rejected),
    )!;
    const request = {amount: 2, orderId};
    await Actions.tipAfterOrder({tip_amount: 2, order_number: number, transaction_id: 'tok_other'});
    const draft = {...payingBy(way), cents: 200, request, seen: 0};
    await expectQuestion(() => pay(tipPurpose(number), draft));
  });

  test('a top-up', async () => {
    const seen = await fetchDeposits();
    await pay(topUpPurpose, {...payingBy('card'), cents: 1000, request: {amount: 10}});
    const draft = {...payingBy(way), cents: 1000, request: {amount: '10'}, seen};
    await expectQuestion(() => pay(topUpPurpose, draft));
  });

  test('a plan, which can be renewed without a question', async () => {
    const buy = async (seen: string) =>
      pay(planPurpose, {
        ...payingBy(way),
        cents: 490,
        request: {planId: 1, slug: 'regular', price: '4.90'},
        seen,
      });
    const read = async () => termOf((await Actions.getAllSubscriptions()).data?.subscription);
    const seen = await read();
    await Actions.purchaseSubscriptionPlan(['regular'], {payment_option_id: 4, transaction_id: 'tok_other'});
    await expectQuestion(() => buy(seen));
    const questions = answerQuestions('no');
    expect(await buy(await read())).toBeDefined();
    expect(questions).toEqual([]);
  });
});

test.each([
  {outcome: {is: 'failed', description: 'Closed'}, message: 'Closed', stage: undefined},
  {outcome: {is: 'unknown'}, message: Strings.NO_CONFIRMATION, stage: 'open'},
] as const)('a sheet that ends as $outcome.is leaves the stage $stage', async ({outcome, message, stage}) => {
  jest.spyOn(razorpay, 'open').mockResolvedValue(outcome);
  await expect(press(await fillCart(sandbox, 'sheet'))).rejects.toThrow(message);
  expect(attemptSlot(cartPurpose.key).get()?.stage.is).toBe(stage);
  expect(getCartAttempt()).toBeUndefined(); // the sheet can't be opened again, so the cart is free
});

test('a cancelled page does not open for a later payment in the sheet that gave no result', async () => {
  await openPage(await fillCart(sandbox, 'page'));
  recordNavigation(attemptSlot(cartPurpose.key), '/done?status=0');
  jest.spyOn(razorpay, 'open').mockResolvedValue({is: 'unknown'});
  const changed = await fillCart(sandbox, 'sheet');
  await expect(press(changed)).rejects.toThrow(Strings.NO_CONFIRMATION);
  const questions = answerQuestions('no');
  expect(await press(changed)).toBeUndefined();
  expect(questions).toEqual([expect.stringContaining(Strings.MAY_HAVE_GONE_THROUGH)]);
});

test('says that the card is incomplete before it sends any request', async () => {
  const draft = {...payingBy('card'), cents: 200, request: {amount: 2, orderId: 1}, seen: 0};
  const callCount = sandbox.calls.length;
  await expect(pay(tipPurpose(1), {...draft, getCardToken: undefined})).rejects.toThrow(
    Strings.NOT_ADDED_CART_DETAIL_FOR_PAYMENT_METHOD,
  );
  expect(sandbox.calls).toHaveLength(callCount);
});

test('charges nothing if the cart has changed on another device', async () => {
  const draft = await fillCart(sandbox, 'card');
  serverCart().lines[0]!.quantity += 1;
  await expect(press(draft)).rejects.toThrow(Strings.CART_CHANGED);
  expect(sandbox.db.sales.payments).toEqual([]);
});

test('an order whose response arrives after signing out is reported to its own user only', async () => {
  const draft = await fillCart(sandbox, 'direct');
  const call = sandbox.hold('/place/order', {when: 'after'});
  const pressed = press(draft);
  await call.received;
  await switchUser('omar@example.com');
  call.release();
  await expect(pressed).rejects.toMatchObject({kind: 'session'});
  expect(await check(cartPurpose)).toBeUndefined();
  await switchUser('mia@example.com');
  expect(await check(cartPurpose)).toMatchObject({result: {order: {id: newOrders()[0]!.id}}});
});

test('an order that is found after signing out is reported to its own user only', async () => {
  const draft = await fillCart(sandbox, 'direct');
  const call = sandbox.hold('/place/order');
  const pressed = press(draft);
  await call.received;
  const read = sandbox.hold('/orders', {when: 'after'});
  failOrder('dropResponse');
  call.release();
  await read.received;
  await switchUser('omar@example.com');
  read.release();
  await expect(pressed).rejects.toMatchObject({kind: 'offline'});
  await switchUser('mia@example.com');
  expect(await check(cartPurpose)).toMatchObject({result: {order: {id: newOrders()[0]!.id}}});
});
