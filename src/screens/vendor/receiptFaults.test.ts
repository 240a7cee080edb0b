import {printed, printer, simulation} from '@test/platform/printer';
import {readReceipt} from '@test/readReceipt';
import {signInAs} from '@test/signIn';
import {startAsStoreOwner, type OwnerSandbox} from '@test/storeOwner';
import {Actions} from '@/actions/actions';
import type {OrderSummary} from '@/domain/order/records';
import {receiptPrinter} from '@/platform/printer/simulation';
import {connectBTFunc, disconnectPrinter, releasePrinter} from '@/printing/printerLink';
import {initPrinter, printAcceptedOrder} from '@/printing/PrintQueue';
import {getText, setText} from '@/store/storage';
import {alerts} from '@/utils/feedback/dialogs';
import {flashes} from '@/utils/feedback/messages';
import type {Hold} from '../../../sandbox/engine/hold';
import type {FailureRule} from '../../../sandbox/engine/network';
import {changeOrderStatus} from './changeOrderStatus';
import {announceNewOrder, answerPendingOrder} from './pending/pendingOrders';

// Every way to accept an order, under every fault: the receipt prints exactly once, or an alert names the order.

const ACCEPT = '/update/order/status';
const STATUS = '/order-detail';
const BILL = '/order/orderDetails_for_notification/:id';

let sandbox: OwnerSandbox;
let alertTexts: string[];
let flashTexts: string[];

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

const countReceipts = (number: string) =>
  printed.filter(bytes => readReceipt(bytes).text.includes(number)).length;

/** Accepts the order once, and rejects if the owner sees an error. */
type Accept = (row: OrderSummary) => Promise<unknown>;

const entrances: Record<string, Accept> = {
  'in the prompt': row => answerPendingOrder(row, 7),
  'in the list': row => changeOrderStatus(row, 2, {storeId: row.vendor_id}),
};

/** Ends the process, whatever it is doing, and starts the next one with what it had stored. */
async function restart(request?: Hold) {
  const jobs = getText('receiptJobs')!;
  Actions.userLogout(); // ends everything that is still running
  request?.release();
  await releasePrinter();
  await pass(10_000);
  await signInAs('omar@example.com');
  setText('receiptJobs', jobs);
  void initPrinter();
}

async function reconnect() {
  simulation.setPower(true);
  await connectBTFunc(receiptPrinter);
}

/** `press` accepts the order. */
type Fault = (press: () => Promise<unknown>, orderId: number) => Promise<unknown>;

const fail =
  (...rules: [path: string, kind: FailureRule['kind'], times?: number][]): Fault =>
  (press, orderId) => {
    for (const [path, kind, times = 1] of rules)
      sandbox.network.rules.push({path: path.replace(':id', String(orderId)), kind, times});
    return press();
  };

const faults: Record<string, {fault: Fault; endsWith?: 'alert'}> = {
  'no fault': {fault: press => press()},
  'acceptance lost': {fault: fail([ACCEPT, 'dropRequest'])},
  'response to the acceptance lost': {fault: fail([ACCEPT, 'dropResponse'])},
  'response to the acceptance lost, and offline afterwards': {
    fault: fail([ACCEPT, 'dropResponse'], [STATUS, 'dropRequest', 3]),
  },
  'offline for a minute': {
    async fault(press) {
      sandbox.network.offline = true;
      await press().catch(() => undefined);
      await pass(60_000);
      sandbox.network.offline = false;
    },
  },
  'restart before the response to the acceptance': {
    async fault(press) {
      const hold = sandbox.hold(ACCEPT, {when: 'after'});
      void press().catch(() => undefined);
      await hold.received;
      await restart(hold);
    },
  },
  'bill lost': {fault: fail([BILL, 'dropResponse'])},
  'bill refused': {fault: fail([BILL, 'refusal']), endsWith: 'alert'},
  'bill empty': {fault: fail([BILL, 'noData']), endsWith: 'alert'},
  'bill failing for ever': {fault: fail([BILL, 'serverError', Infinity]), endsWith: 'alert'},
  'session expired before the bill': {
    async fault(press, orderId) {
      await fail([BILL, 'sessionExpired'])(press, orderId);
      await pass(1000);
      await signInAs('omar@example.com');
    },
  },
  'printer off before': {
    async fault(press) {
      simulation.setPower(false);
      await press();
      await pass(10_000);
      await reconnect();
    },
  },
  'printer off while it prints': {
    async fault(press) {
      jest.spyOn(printer, 'write').mockImplementationOnce(async () => simulation.setPower(false));
      await press();
      await pass(10_000);
      await reconnect();
    },
  },
  'printer off and on again while it prints': {
    async fault(press) {
      jest.spyOn(printer, 'write').mockImplementationOnce(async () => simulation.setPower(false));
      await press();
      await pass(1000);
      await reconnect();
    },
  },
  'printer out of paper': {
    async fault(press) {
      jest.spyOn(printer, 'write').mockReturnValueOnce(new Promise(() => undefined));
      await press();
      await pass(40_000);
      await reconnect();
    },
  },
  'printer off after printing': {
    async fault(press) {
      await press();
      await pass(10_000);
      simulation.setPower(false);
      await reconnect();
    },
  },
  'restart while the printer is off': {
    async fault(press) {
      simulation.setPower(false);
      await press();
      await pass(1000);
      await restart();
      await reconnect();
    },
  },
  'restart before the bill arrives': {
    async fault(press, orderId) {
      const hold = sandbox.hold(BILL.replace(':id', String(orderId)));
      await press();
      await hold.received;
      await restart(hold);
    },
  },
  'restart while it prints': {
    async fault(press) {
      jest.spyOn(printer, 'write').mockResolvedValueOnce();
      await press();
      await pass(1000);
      await restart();
    },
    endsWith: 'alert',
  },
};

beforeEach(async () => {
  sandbox = await startAsStoreOwner();
  jest.useFakeTimers({doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate']});
  [printed.length, alertTexts, flashTexts] = [0, [], []];
  jest.spyOn(flashes, 'send').mockImplementation(({text}) => void flashTexts.push(text));
  alerts.listen(({title, message, buttons}) => {
    alertTexts.push(title + message);
    buttons[0]?.onPress?.();
  });
  await reconnect();
});

afterEach(async () => {
  jest.restoreAllMocks();
  Actions.userLogout();
  await disconnectPrinter();
  jest.useRealTimers();
  expect(sandbox.invalidRequests).toEqual([]);
});

const cases = Object.entries(entrances).flatMap(([entrance, accept]) =>
  Object.entries(faults).map(([name, row]) => ({entrance, accept, name, ...row})),
);

test.each(cases)('accepted $entrance: $name', async ({accept, fault, endsWith}) => {
  const order = sandbox.placeOrder();
  announceNewOrder({prompt: true});
  await pass(100);
  const {data} = await Actions.allPendingOrders({limit: 10, page: 1});
  const row = data!.order_list!.data!.find(({id}) => id === order.id)!;
  const isPending = () => order.parts[0]!.steps.accepted === Infinity;

  await fault(() => accept(row), order.id).catch(() => undefined);
  await pass(30_000);
  if (isPending()) {
    // The owner has seen an error and tries again. A message about the receipt would look as if that weren't necessary.
    expect([...alertTexts, ...flashTexts].join()).not.toContain(`#${order.number}`);
    await accept(row);
  }
  const next = sandbox.placeOrder({isAutoAccepted: true});
  void printAcceptedOrder({id: next.id, order_number: next.number});
  await pass(300_000);

  expect(countReceipts(order.number)).toBe(endsWith === 'alert' ? 0 : 1);
  if (endsWith === 'alert') expect(alertTexts).toContainEqual(expect.stringContaining(`#${order.number}`));
  expect(countReceipts(next.number)).toBe(1);
});
