import {printed, printer, simulation} from '@test/platform/printer';
import {readReceipt} from '@test/readReceipt';
import {signInAs} from '@test/signIn';
import {startAsStoreOwner, type OwnerSandbox} from '@test/storeOwner';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {createUserUpdater} from '@/models/account/createUserUpdater';
import {receiptPrinter} from '@/platform/printer/simulation';
import {ActionTypes} from '@/store/actionTypes';
import {restoreStore} from '@/store/restore';
import * as storage from '@/store/storage';
import {getItem, getText} from '@/store/storage';
import {dispatch} from '@/store/store';
import {alerts, type Alert} from '@/utils/feedback/dialogs';
import {flashes} from '@/utils/feedback/messages';
import {reattachPrinter, savePrinterForRestart} from './printerHandover';
import type * as printerLink from './printerLink';
import {connectBTFunc, disconnectPrinter, getConnectedPrinter, releasePrinter} from './printerLink';
import {initPrinter, printAcceptedOrder, StartPrinting} from './PrintQueue';

const BILLING = '/order/orderDetails_for_notification';

let sandbox: OwnerSandbox;
let shownAlerts: Alert[];

type Order = ReturnType<OwnerSandbox['placeOrder']>;

const printedNumbers = () => printed.map(bytes => readReceipt(bytes).text.trim().split('\n')[0]);
const numbersOf = (...orders: Order[]) => orders.map(order => order.number);

/** Lets the pauses between receipts pass. */
async function finish(run?: Promise<unknown>) {
  await jest.advanceTimersByTimeAsync(100_000);
  await run;
}

async function expireSession() {
  sandbox.network.rules.push({path: '/my_pending_orders', kind: 'sessionExpired', times: 1});
  await Actions.allPendingOrders().catch(() => undefined);
}

beforeEach(async () => {
  sandbox = await startAsStoreOwner();
  jest.useFakeTimers({doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate']});
  [printed.length, shownAlerts] = [0, []];
  alerts.listen(alert => shownAlerts.push(alert));
  simulation.setPower(true);
  await connectBTFunc(receiptPrinter);
});

afterEach(async () => {
  shownAlerts.forEach(alert => alert.buttons[0]?.onPress?.());
  jest.restoreAllMocks();
  await disconnectPrinter();
  jest.useRealTimers();
  expect(sandbox.invalidRequests).toEqual([]);
});

test('prints one receipt at a time, three seconds apart', async () => {
  const [first, second] = [sandbox.placeOrder(), sandbox.placeOrder()];
  const run = Promise.all([first, second, first].map(StartPrinting));
  await jest.advanceTimersByTimeAsync(2999);
  expect(printedNumbers()).toEqual(numbersOf(first));
  await finish(run);
  expect(printedNumbers()).toEqual(numbersOf(first, second, first));
});

test('25 receipts come out despite a failing network and a lost printer', async () => {
  const orders = Array.from({length: 25}, () => sandbox.placeOrder({isAutoAccepted: true}));
  sandbox.network.rules.push(
    {path: BILLING, kind: 'serverError', times: 1},
    {path: BILLING, kind: 'dropResponse', times: 1},
  );
  for (const [i, order] of orders.entries()) {
    if (i === 8) simulation.setPower(false);
    void printAcceptedOrder(order);
    await jest.advanceTimersByTimeAsync(1000);
  }
  expect(printed.length).toBeLessThan(8);
  expect([getText('BleDevice'), simulation.state.isKeptAlive]).toEqual([null, false]);
  expect(shownAlerts.map(alert => alert.message)).toEqual([Strings.SOMETHING_WENT_WRONG_PRINTER_MSG]);

  simulation.setPower(true);
  await finish(connectBTFunc(receiptPrinter));
  const [first, second, third, ...others] = orders as [Order, Order, Order, ...Order[]];
  // The first two had to wait for their bills. The printer was switched off while it had the second.
  expect(printedNumbers()).toEqual(numbersOf(third, first, second, second, ...others));
});

test.each<[string, Response]>([
  ['status false', Response.json({status: false, message: 'No such order.'})],
  ['no data', Response.json({status: 'success', data: null})],
  ['a 404 page', new Response('<h1>Not found</h1>', {status: 404})],
  ['malformed data', Response.json({data: {vendors: [{products: 'none'}]}})],
])(
  'a billing response with %s shows an alert that names the order, and does not block the queue',
  async (_, response) => {
    const [refused, next] = [sandbox.placeOrder(), sandbox.placeOrder()];
    jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(response);
    const print = ({id, number}: Order) => StartPrinting({id, order_number: number});
    await finish(Promise.all([refused, next].map(print)));
    expect(shownAlerts.map(alert => alert.title)).toEqual([expect.stringContaining(`#${refused.number}`)]);
    expect(printedNumbers()).toEqual(numbersOf(next));
  },
);

test('PRINT says that the bill has failed, and pressing it again prints no second copy', async () => {
  const messages: string[] = [];
  flashes.listen(({text}) => messages.push(text));
  messages.length = 0; // those of earlier tests
  const {id, number} = sandbox.placeOrder();
  sandbox.network.rules.push({path: BILLING, kind: 'serverError', times: 2});
  for (const expected of [1, 2]) {
    await StartPrinting({id, order_number: number});
    expect(messages).toEqual(Array(expected).fill(expect.stringContaining(`#${number}`)));
  }
  await finish();
  expect(printedNumbers()).toEqual([number]);
});

test('requests the bill in currency 1, whichever the owner has selected', async () => {
  dispatch(ActionTypes.UPDATE_CURRENCY, {id: 2} as never);
  dispatch(ActionTypes.UPDATE_LANGAUGE, undefined);
  const fetch = jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json({}));
  await finish(StartPrinting({id: 1}));
  expect(fetch.mock.calls[0]?.[1]?.headers).toMatchObject({currency: '1', language: '148'});
});

test.each([
  ['fails', () => Promise.reject(new Error('404'))],
  ['never loads', () => new Promise<never>(() => undefined)],
])('a logo that %s is skipped', async (_, loadPixels) => {
  jest.spyOn(printer, 'loadPixels').mockImplementation(loadPixels);
  await finish(StartPrinting(sandbox.placeOrder()));
  expect(readReceipt(printed[0]!).commands).not.toContain('GS v0');
});

test('a failed write keeps the receipt for the next connection', async () => {
  const order = sandbox.placeOrder();
  jest.spyOn(printer, 'write').mockRejectedValueOnce(new Error('Broken pipe'));
  await finish(StartPrinting(order));
  expect([getConnectedPrinter(), shownAlerts.length]).toEqual([undefined, 1]);
  await finish(connectBTFunc(receiptPrinter));
  expect(printedNumbers()).toEqual(numbersOf(order));
});

test('connects a saved printer by itself, as after a launch', async () => {
  await releasePrinter();
  await finish(printAcceptedOrder(sandbox.placeOrder()));
  expect([printed.length, shownAlerts.length]).toEqual([1, 0]);
});

test('queues nothing automatically for an owner without a printer', async () => {
  await disconnectPrinter();
  await finish(printAcceptedOrder(sandbox.placeOrder()));
  await finish(connectBTFunc(receiptPrinter));
  expect([printed, shownAlerts]).toEqual([[], []]);
});

test.each([
  ['lost', () => simulation.setPower(false), true],
  ['disconnected', disconnectPrinter, false],
])(
  'after a restart, an owner whose printer was %s still gets receipts or alerts',
  async (_, end, expected) => {
    await end();
    jest.isolateModules(() => {
      jest.doMock('@/store/storage', () => storage);
      const restarted = jest.requireActual<typeof printerLink>('./printerLink');
      expect(restarted.usesPrinter()).toBe(expected);
    });
  },
);

test('closing the alert about a lost printer names the orders that have arrived since', async () => {
  simulation.setPower(false);
  const [first, second] = [sandbox.placeOrder(), sandbox.placeOrder()];
  for (const {id, number} of [first, second]) await finish(printAcceptedOrder({id, order_number: number}));
  expect(shownAlerts.map(({title}) => title)).toEqual([`#${first.number}`]);
  for (let i = 0; i < 2; i++) shownAlerts.at(-1)!.buttons[0]!.onPress!();
  expect(shownAlerts.slice(1).map(({title}) => title)).toEqual([`#${first.number}, #${second.number}`]);
});

test('an owner who has lost the printer can stop the alerts', async () => {
  simulation.setPower(false);
  await finish(printAcceptedOrder(sandbox.placeOrder()));
  shownAlerts[0]!.buttons.find(({text}) => text === Strings.DISCONNECT)!.onPress!();
  await finish();
  await finish(printAcceptedOrder(sandbox.placeOrder()));
  expect(shownAlerts).toHaveLength(1);
});

test('signing out cancels the queue, including the receipt being requested', async () => {
  const hold = sandbox.hold(BILLING, {when: 'after'});
  const run = Promise.all([sandbox.placeOrder(), sandbox.placeOrder()].map(StartPrinting));
  await hold.received;
  Actions.userLogout();
  hold.release();
  await finish(run);
  await finish(connectBTFunc(receiptPrinter));
  expect(printed).toEqual([]);
});

test.each([
  ['the same user prints', 'omar@example.com', true],
  ['another user does not print', 'mia@example.com', false],
])('after an expired session, %s what is waiting', async (_, email, isPrinted) => {
  simulation.setPower(false);
  const orders = Array.from({length: 3}, () => sandbox.placeOrder({isAutoAccepted: true}));
  const [before, after, afterRestart] = orders as [Order, Order, Order];
  await finish(printAcceptedOrder(before));
  await expireSession();
  Actions.userLogout(); // as the landing screen does for a guest
  simulation.setPower(true);
  await finish(connectBTFunc(receiptPrinter));
  await finish(printAcceptedOrder(after));
  dispatch(ActionTypes.CLEAR_REDUX_STATE, undefined);
  restoreStore(false);
  await finish(Promise.all([after, afterRestart].map(printAcceptedOrder)));
  expect(printed).toEqual([]); // nobody is signed in
  shownAlerts.length = 0;
  await signInAs(email);
  await finish(initPrinter());
  expect([printedNumbers(), shownAlerts]).toEqual([isPrinted ? numbersOf(...orders) : [], []]);
});

test('an order that arrives after the owner has signed out gets no receipt', async () => {
  await expireSession();
  await signInAs('omar@example.com');
  Actions.userLogout();
  await finish(printAcceptedOrder(sandbox.placeOrder({isAutoAccepted: true})));
  await signInAs('omar@example.com');
  await finish(initPrinter());
  expect(printed).toEqual([]);
});

test('what is waiting still prints after the owner has changed their phone number', async () => {
  simulation.setPower(false);
  const order = sandbox.placeOrder();
  await finish(printAcceptedOrder(order));
  createUserUpdater()({phone_number: '791234567'});
  simulation.setPower(true);
  await finish(connectBTFunc(receiptPrinter));
  expect(printedNumbers()).toEqual(numbersOf(order));
});

test('signing out while the printer is being connected leaves no alert about it', async () => {
  await releasePrinter();
  jest.spyOn(printer, 'connect').mockImplementationOnce(async () => {
    Actions.userLogout();
    throw new Error('Out of range');
  });
  await finish(StartPrinting(sandbox.placeOrder()));
  expect(shownAlerts).toEqual([]);
});

test('a failed disconnect counts as done only if nothing is connected', async () => {
  jest.spyOn(printer, 'disconnect').mockRejectedValueOnce(new Error('Busy'));
  await disconnectPrinter();
  expect([getConnectedPrinter(), shownAlerts.length]).toEqual([receiptPrinter, 1]);
  await releasePrinter();
  await disconnectPrinter();
  expect([getItem('BleDevice'), shownAlerts.length]).toEqual([null, 1]);
});

test('releases the printer before a restart and reconnects it once afterwards', async () => {
  await savePrinterForRestart();
  expect(simulation.state).toMatchObject({isConnected: false, isKeptAlive: false});
  await reattachPrinter();
  expect(simulation.state).toMatchObject({isConnected: true, isKeptAlive: true});
  expect(getItem('BleDevice')).toEqual({boundAddress: receiptPrinter.address, name: 'Receipt printer'});
  expect([getItem('BleDevice2'), getItem('autoConnectEnabled')]).toEqual([null, null]);
});
