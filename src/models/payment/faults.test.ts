import {Actions} from '@/actions/actions';
import {orderRequest} from '@/domain/booking/order';
import {sampleBooking} from '@/domain/booking/sampleBooking';
import {cents} from '@/domain/money';
import {isPaid, PROCESSING_MS, type Way} from '@/domain/payment/attempt';
import type {PaymentOption} from '@/domain/payment/records';
import {bookingPurposes, type BookingKind, type BookingRequest} from '@/models/booking/bookingPurpose';
import {classicCart, compactCart, fullCart, type CartOptions} from '@/models/cart/cartOptions';
import {cartPurpose} from '@/models/checkout/cartPurpose';
import {designDraft} from '@/models/checkout/designDraft';
import {razorpay} from '@/platform/razorpay';
import {attemptSlot} from '@/store/attempt';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {getText, setText} from '@/store/storage';
import {AppStore} from '@/store/store';
import {answerQuestions, passTime, payingBy, payOnPage, payPage, prepareCart, restart} from '@test/payments';
import {seedOrderHistory, startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import type {FailureRule} from '../../../sandbox/engine/network';
import {check, pay, type Draft} from './pay';
import type {Purpose} from './purpose';
import {planPurpose, tipPurpose, topUpPurpose} from './purposes';

// Every purpose, paid in every way, under every fault, checked against the sandbox's orders and payments.

let sandbox: TestSandbox;

type Scenario = {
  purpose: Purpose<unknown, unknown>;
  draft: Draft<unknown>;
  /** Counts, in the sandbox, the things of the kind that is being bought. */
  count: () => number;
};

type Row = {
  name: string;
  /** The path of the call that charges or finishes, for each way that the purpose offers. */
  calls: Partial<Record<Way, string>>;
  setUp: (way: Way) => Promise<Scenario>;
};

const countOrders = () => sandbox.db.sales.orders.length;
const wallet = () => {
  const mia = sandbox.db.accounts.users.find(user => user.email === 'mia@example.com')!;
  return sandbox.db.sales.wallets.get(mia.id)!;
};
const DAY_MS = 86_400_000;

function passDay() {
  passTime(DAY_MS);
  sandbox.clock.now += DAY_MS;
}

async function planScenario(way: Way): Promise<Scenario> {
  await Actions.getAllSubscriptions();
  const start = sandbox.clock.now;
  return {
    purpose: planPurpose,
    draft: {...payingBy(way), cents: 490, request: {planId: 1, slug: 'regular', price: '4.90'}},
    count: () => Math.floor(((wallet().subscription?.until ?? start) - start) / (30 * DAY_MS)),
  };
}

const PLAN_CALLS = {card: '/user/subscription/purchase', page: '/user/subscription/purchase'};

const CART_CALLS = {direct: '/place/order', card: '/payment/stripe', page: '/place/order'};
/** A gateway is paid on its own screen, after the order has been placed. */
const GATEWAY: PaymentOption = {id: 6, code: 'payfast', title: 'Payfast', off_site: 1};

/** The design decides the way from the option, as its screen does. */
const cartScenario =
  (design: CartOptions, option?: PaymentOption) =>
  async (way: Way): Promise<Scenario> => {
    const {cart, ...order} = await prepareCart(sandbox);
    const draft = designDraft(cart, design, {
      ...payingBy(way),
      ...(option && {option}),
      ...order,
      isGift: true,
    });
    expect(draft.way).toBe(way);
    return {purpose: cartPurpose, draft, count: countOrders};
  };

const CREATE_ORDER = '/pickup-delivery/create-order';

const bookingScenario =
  (kind: BookingKind) =>
  async (way: Way): Promise<Scenario> => {
    const {location, tasks, cabVendors} = sampleBooking(kind);
    const {data} = await Actions.getAllCarAndPrices(
      [cabVendors[0]!.id],
      {locations: location},
      {page: 1, limit: 12},
    );
    const vehicle = data!.products!.data![0]!;
    const paying = payingBy(way);
    const fields = kind === 'ride' ? {payment_option_id: paying.option.id} : ({payment_method: 1} as const);
    const context = {currencyId: selectCurrency(AppStore.getState())?.id, timeZone: 'UTC', now: new Date()};
    const body = orderRequest({vehicle, tasks, time: {type: 'now'}, fields}, context);
    const draft = {...paying, cents: cents(vehicle.tags_price), request: {body, tracking: {}}};
    return {purpose: bookingPurposes[kind], draft, count: countOrders};
  };

const rows: Row[] = [
  {name: 'ride', calls: {direct: CREATE_ORDER, sheet: CREATE_ORDER}, setUp: bookingScenario('ride')},
  {name: 'courier job', calls: {direct: CREATE_ORDER}, setUp: bookingScenario('courier')},
  {name: 'first cart', calls: CART_CALLS, setUp: cartScenario(classicCart)},
  {name: 'second cart', calls: CART_CALLS, setUp: cartScenario(compactCart)},
  {name: 'third cart', calls: {...CART_CALLS, sheet: '/place/order'}, setUp: cartScenario(fullCart)},
  {
    name: 'third cart with a gateway',
    calls: {direct: '/place/order'},
    setUp: cartScenario(fullCart, GATEWAY),
  },
  {
    name: 'tip',
    calls: {card: '/orders/tip-after-order', page: '/orders/tip-after-order'},
    async setUp(way) {
      const {data} = await Actions.getOrderListing({limit: 1, page: 1, type: 'past'});
      const order = sandbox.db.sales.orders.find(each => each.id === data!.data![0]!.order_id)!;
      return {
        purpose: tipPurpose(order.number),
        draft: {...payingBy(way), cents: 250, request: {amount: '2.5', orderId: order.id}},
        count: () => order.tipAfterOrder / 250,
      };
    },
  },
  {
    name: 'top-up',
    calls: {card: '/payment/credit', sheet: '/myWallet/credit', page: '/payment/online'},
    async setUp(way) {
      await Actions.walletHistory({page: 1, limit: 1});
      const draft = {...payingBy(way), cents: 1999, request: {amount: '19.99'}};
      return {purpose: topUpPurpose, draft, count: () => wallet().transactions.length};
    },
  },
  {name: 'plan', calls: PLAN_CALLS, setUp: planScenario},
  {
    name: 'plan renewal',
    calls: PLAN_CALLS,
    async setUp(way) {
      const scenario = await planScenario(way);
      const until = sandbox.clock.now + 30 * DAY_MS;
      wallet().subscription = {planId: 1, slug: 'regular-1', until, cancelledAt: null};
      return scenario;
    },
  },
];

/** Presses the button once, and pays if a page opens. Resolves with true if the app reports success. */
type Press = () => Promise<boolean>;
/** Performs the first press under the fault. */
type Fault = (press: Press, path: string, purpose: Purpose<unknown, unknown>) => Promise<boolean>;

const fail =
  (kind: FailureRule['kind']): Fault =>
  (press, path) => {
    sandbox.network.rules.push({path, kind, times: 1});
    return press();
  };

/** The app is killed while the call is in flight: whatever it stores after that is undone. */
const killed =
  (kind: FailureRule['kind']): Fault =>
  async (press, path, purpose) => {
    const call = sandbox.hold(path);
    const pressed = fail(kind)(press, path, purpose);
    await call.received;
    const stored = getText('paymentAttempts') ?? '';
    call.release();
    await pressed;
    setText('paymentAttempts', stored);
    restart();
    return false;
  };

/** Runs `press` with the next request for `path` diverted to `handle`. */
async function divert(
  press: Press,
  path: string,
  handle: (send: () => Promise<Response>) => Promise<Response>,
) {
  const original = globalThis.fetch;
  globalThis.fetch = ((url: string, init?: RequestInit) => {
    if (!url.includes(`/api/v1${path}`)) return original(url, init);
    globalThis.fetch = original;
    return handle(() => original(url, init));
  }) as typeof fetch;
  return press();
}

/** The customer gives up after the fault, and comes back the next day. */
const overnight =
  (fault: Fault): Fault =>
  async (press, path, purpose) => {
    const isDone = await fault(press, path, purpose);
    passDay();
    return isDone;
  };

const lostResponseAndOffline: Fault = async (press, path) => {
  const isDone = await divert(press, path, async send => {
    await send();
    sandbox.network.offline = true;
    throw new TypeError('fetch failed');
  });
  sandbox.network.offline = false;
  return isDone;
};

const faults: Record<string, Fault> = {
  'no fault': press => press(),
  'request lost': fail('dropRequest'),
  'response lost': fail('dropResponse'),
  refused: fail('refusal'),
  'server error': fail('serverError'),
  'empty success': fail('noData'),
  'restart before the call arrives': killed('dropRequest'),
  'restart before the response arrives': killed('dropResponse'),
  'double tap': async press => (await Promise.all([press(), press()])).includes(true),
  async 'screen left and opened again during the call'(press, path, purpose) {
    const call = sandbox.hold(path, {when: 'after'});
    const pressed = press();
    await call.received;
    expect(await check(purpose)).toBeUndefined(); // or the result would be reported twice
    call.release();
    return pressed;
  },
  'response lost, and offline afterwards': lostResponseAndOffline,
  'request lost, and back the next day': overnight(fail('dropRequest')),
  'response lost, and back the next day': overnight(lostResponseAndOffline),
  'restart, and back the next day': overnight(killed('dropResponse')),
  async 'timeout while the server is still working'(press, path) {
    let finishWork!: () => Promise<unknown>;
    await divert(press, path, async send => {
      finishWork = send;
      throw new TypeError('fetch failed');
    });
    passTime(PROCESSING_MS - 1000);
    const isDone = await press();
    await finishWork();
    return isDone;
  },
};

/** The calls whose success is their data. The others succeed unless they are rejected. */
const NEEDS_DATA = /^\/(place|payment|orders|pickup)/;

/** After a connection has closed, the OS sends a GET request again. A charge is one, and the copy is refused. */
const resent: Fault = (press, path) =>
  divert(press, path, async send => {
    await send();
    return send();
  });

/** What the provider's sheet has taken. The sandbox learns of it only through the finishing call. */
let sheetCharges: number[];

beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
  await signInAs('mia@example.com');
  seedOrderHistory(sandbox);
  sheetCharges = [];
  jest.spyOn(razorpay, 'open').mockImplementation(async ({amount}) => {
    sheetCharges.push(amount);
    return {is: 'paid', id: `sheet_${amount}_${sheetCharges.length}`};
  });
});
afterEach(() => jest.restoreAllMocks());

const charges = () => [
  ...sheetCharges,
  ...sandbox.db.sales.payments
    .filter(({id, state}) => state === 'paid' && !id.startsWith('sheet_'))
    .map(payment => payment.amount),
];

const cases = rows.flatMap(({name, calls, setUp}) =>
  Object.entries(calls).flatMap(([way, path]) =>
    Object.entries({
      ...faults,
      ...(NEEDS_DATA.test(path) && {'success without effect': fail('emptySuccess')}),
      ...(path.startsWith('/payment/') && {'sent twice by the OS': resent}),
    }).map(([faultName, fault]) => ({name, way: way as Way, faultName, fault, path, setUp})),
  ),
);

test.each(cases)('$name, $way: $faultName', async ({way, fault, path, setUp}) => {
  const {purpose, draft, count} = await setUp(way);
  const initialCount = count();
  const bought = () => count() - initialCount;
  const attempt = () => attemptSlot(purpose.key).get();
  answerQuestions('no'); // this customer never accepts the risk of paying twice

  const press: Press = async () => {
    let step = await pay(purpose, draft).catch(() => undefined);
    if (step && 'pageUrl' in step) {
      await payOnPage(sandbox, purpose.key, step.pageUrl);
      step = await pay(purpose).catch(() => undefined);
    }
    if (step) expect(bought()).toBe(1); // no success without evidence
    return step !== undefined;
  };

  let isDone = await fault(press, path, purpose);
  for (let presses = 0; !isDone && presses < 3; presses++) {
    // A payment that has bought nothing yet is not forgotten.
    if (charges().length > bought()) expect(isPaid(attempt())).toBe(true);
    isDone = await press();
    passTime(PROCESSING_MS);
  }

  expect(bought()).toBeLessThanOrEqual(1);
  expect(charges()).toEqual(way === 'direct' || (way === 'card' && !bought()) ? [] : [draft.cents]);
  expect(isDone).toBe(true);
  expect(attempt()).toBeUndefined();
  expect(getText('paymentAttempts')).not.toContain('tok_');
  expect(sandbox.invalidRequests).toEqual([]);
});

test('a paid ride whose order never left is not taken for one that another phone books later', async () => {
  const {purpose, draft, count} = await bookingScenario('ride')('sheet');
  const initialCount = count();
  sandbox.network.rules.push({path: CREATE_ORDER, kind: 'dropRequest', times: 1});
  await expect(pay(purpose, draft)).rejects.toMatchObject({kind: 'offline'});
  passTime(PROCESSING_MS);
  expect(await check(purpose)).toBeUndefined();

  await Actions.placeDelievryOrder({...(draft.request as BookingRequest).body, payment_option_id: 1});
  expect(await pay(purpose, draft)).toBeDefined();
  expect(count()).toBe(initialCount + 2);
  expect(sheetCharges).toHaveLength(1);
});

describe('a page that the customer has left', () => {
  const pages = rows.filter(({calls}) => 'page' in calls);

  async function openPage({setUp}: Row) {
    const scenario = await setUp('page');
    const open = async () => (await pay(scenario.purpose, scenario.draft)) as {pageUrl: string} | undefined;
    return {...scenario, initialCount: scenario.count(), open, pageUrl: (await open())!.pageUrl};
  }

  test.each(pages)(
    'unpaid is offered again, and replaced the next day after a question: $name',
    async row => {
      const {purpose, count, initialCount, open, pageUrl} = await openPage(row);
      const questions = answerQuestions('yes');
      expect(await open()).toMatchObject({pageUrl});
      expect(questions).toEqual([]);

      passDay();
      const next = await open();
      expect(questions).toEqual([expect.stringContaining(Strings.PAYMENT_UNCLEAR)]);
      await payOnPage(sandbox, purpose.key, next!.pageUrl);
      await pay(purpose);
      expect(count()).toBe(initialCount + 1);
      expect(charges()).toHaveLength(1);
      expect(attemptSlot(purpose.key).get()).toBeUndefined();
    },
  );

  test.each(pages)('before it reported the payment is never paid again: $name', async row => {
    const {open, pageUrl} = await openPage(row);
    await payPage(sandbox, pageUrl);
    answerQuestions('no');
    for (const wait of [() => undefined, passDay]) {
      wait();
      const next = await open();
      if (next) expect(await payPage(sandbox, next.pageUrl)).toBeNull(); // the provider has closed it
    }
    expect(charges()).toHaveLength(1);
  });
});
