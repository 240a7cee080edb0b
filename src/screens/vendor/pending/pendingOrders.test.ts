import {simulation} from '@test/platform/printer';
import {startAsStoreOwner, type OwnerSandbox} from '@test/storeOwner';
import {Actions} from '@/actions/actions';
import {receiptPrinter} from '@/platform/printer/simulation';
import {connectBTFunc, disconnectPrinter} from '@/printing/printerLink';
import {printAcceptedOrder} from '@/printing/PrintQueue';
import {AppStore} from '@/store/store';
import {announceNewOrder, answerPendingOrder, loadMorePendingOrders} from './pendingOrders';

const PENDING = '/my_pending_orders';

let sandbox: OwnerSandbox;
const state = () => AppStore.getState().pendingNotifications;
const ids = () => state().pendingNotifications.map(order => order.id);
const wait = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

function push() {
  const {id} = sandbox.placeOrder();
  announceNewOrder({prompt: true});
  return id;
}

beforeEach(async () => {
  sandbox = await startAsStoreOwner();
  jest.useFakeTimers({doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate']});
});

afterEach(() => {
  Actions.userLogout();
  jest.useRealTimers();
  expect(sandbox.invalidRequests).toEqual([]);
});

test('after a burst of 25 pushes on a failing network, scrolling reaches every order once', async () => {
  sandbox.network.rules.push({path: PENDING, kind: 'dropResponse', times: 27});
  const newestFirst = Array.from({length: 25}, push).reverse();
  await wait(30_000);
  expect(ids()).toEqual(newestFirst.slice(0, 10));

  sandbox.placeOrder(); // its push is lost, and it moves the last row of page 1 to page 2
  sandbox.network.rules.push({path: PENDING, kind: 'serverError', times: 1});
  for (let scroll = 0; scroll < 2; scroll++) {
    loadMorePendingOrders();
    await wait(10_000);
  }
  expect(ids()).toEqual([...newestFirst, expect.any(Number)]);

  const newest = push();
  await wait(100);
  expect([ids()[0], ids().length]).toEqual([newest, 10]);
});

test.each([
  ['fails', 'serverError', 20],
  ['is refused', 'refusal', 1],
] as const)('a list that %s every time is rarely requested again', async (_, kind, maxRequests) => {
  sandbox.network.rules.push({path: PENDING, kind, times: Infinity});
  push();
  await wait(3_600_000);
  expect(sandbox.calls.filter(call => call.endsWith(PENDING)).length).toBeLessThanOrEqual(maxRequests);
  sandbox.network.rules.length = 0;
  const id = push();
  await wait(100);
  expect(ids()).toContain(id);
});

test('an answer removes the order and closes the prompt', async () => {
  const id = push();
  await wait(100);
  await answerPendingOrder(state().pendingNotifications[0]!, 7);
  expect(ids()).not.toContain(id);
  expect(state().isVendorNotification).toBe(false);
});

test.each(['during the request', 'before the press but has not loaded'])(
  'the prompt stays open for an order that arrived %s',
  async when => {
    push();
    await wait(100);
    const order = state().pendingNotifications[0]!;
    const isEarly = when !== 'during the request';
    if (isEarly) sandbox.network.rules.push({path: PENDING, kind: 'dropRequest', times: 1});
    const early = isEarly ? push() : undefined;
    const answer = answerPendingOrder(order, 8);
    const unseen = early ?? push();
    await answer;
    await wait(100);
    expect(state().isVendorNotification).toBe(true);
    expect(ids()).toEqual([unseen, expect.any(Number)]);
  },
);

test('a status other than "success" fails with its message and keeps the prompt', async () => {
  const id = push();
  await wait(100);
  await expect(answerPendingOrder(state().pendingNotifications[0]!, 6)).rejects.toThrow('has moved on');
  expect([ids()[0], state().isVendorNotification]).toEqual([id, true]);
});

test('an order that its customer has cancelled leaves the prompt when it is answered', async () => {
  const id = push();
  await wait(100);
  const [order] = state().pendingNotifications;
  sandbox.db.sales.orders.find(each => each.id === id)!.parts[0]!.rejected = {at: 0, reason: ''};
  await expect(answerPendingOrder(order!, 7)).rejects.toThrow('This order is over.');
  await wait(100);
  expect(ids()).not.toContain(id);
});

test.each([
  ['prints', true],
  ['is off', false],
])('while the printer %s, an order stays until it is known whether it was accepted', async (_, isOn) => {
  simulation.setPower(true);
  await connectBTFunc(receiptPrinter);
  simulation.setPower(isOn);
  void printAcceptedOrder(sandbox.placeOrder({isAutoAccepted: true}));
  const id = push();
  await wait(100);
  sandbox.network.rules.push(
    {path: '/update/order/status', kind: 'dropResponse', times: 1},
    {path: '/order-detail', kind: 'dropRequest', times: 1},
  );
  await expect(answerPendingOrder(state().pendingNotifications[0]!, 7)).rejects.toThrow();
  await wait(100);
  expect(ids()).toContain(id);
  await wait(10_000);
  expect(ids()).not.toContain(id);
  await disconnectPrinter();
});

test('on a dead line, a failed acceptance is looked up for a few seconds only', async () => {
  push();
  await wait(100);
  sandbox.network.rules.push({path: '/update/order/status', kind: 'dropRequest', times: 1});
  const lookUp = sandbox.hold('/order-detail');
  const hasEnded = jest.fn();
  answerPendingOrder(state().pendingNotifications[0]!, 7).catch(hasEnded);
  await lookUp.received;
  await wait(6000);
  expect(hasEnded).toHaveBeenCalled();
  lookUp.release();
});

test('a page that the list has asked for is not requested once the session has ended', async () => {
  push();
  await wait(100);
  loadMorePendingOrders(); // waits for a second after the first page
  Actions.userLogout();
  sandbox.calls.length = 0;
  await wait(10_000);
  expect(sandbox.calls).toEqual([]);
});

test('neither a late response nor a push reaches the next user', async () => {
  const hold = sandbox.hold(PENDING, {when: 'after'});
  push();
  await hold.received;
  Actions.userLogout();
  hold.release();
  push();
  await wait(10_000);
  expect(state()).toEqual({pendingNotifications: [], isVendorNotification: false});
});
