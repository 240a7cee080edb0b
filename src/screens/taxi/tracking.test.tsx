/*
 * Tests how the taxi and courier screens follow a dispatcher's job: what each status shows, when
 * they poll, read the order, request directions or announce something, and where the back button
 * leads. The fetch set up before each test answers for the dispatcher and the order from the
 * variables below and leaves other requests to the sandbox. Time is faked, so a test sets the next
 * report, moves the clock with poll and then compares the counters and messages.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import type {DispatchTracking, OrderRecord} from '@/domain/order/records';
import type {OrderDetailParams} from '@/domain/order/routeParams';
import {Strings} from '@/languages/strings';
import {back} from '@/platform/back';
import {goBack, openRoute} from '@/routing/navigate';
import {courierScreens} from '@/screens/courier/screens';
import {flashes} from '@/utils/feedback/messages';
import {currentRouteName, openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {taxiScreens} from './screens';

const emptyScreen = () => () => null;
const screens = {
  taxiHomeScreen: emptyScreen,
  PickupTaxiOrderDetails: taxiScreens.PickupTaxiOrderDetail,
  pickOrderDetail: courierScreens.PickupOrderDetail,
  myOrders: emptyScreen,
  rateorder: emptyScreen,
};

/**
 * Coordinates are text here, while agent_location holds numbers.
 */
const tasks = [
  {task_type_id: 1, latitude: '47.37', longitude: '8.54', address: 'Town Hall'},
  {task_type_id: 2, latitude: '47.38', longitude: '8.53', address: 'Old Mill'},
];
const line = {id: 1, order_id: 1, product_id: 1, vendor_id: 1, product_name: 'City'};
/**
 * Without a latitude the job has no driver position. The longitude is fixed, so a driver moves
 * just when lat changes.
 */
const job = (status: string, text: string, lat?: number): DispatchTracking => ({
  tasks,
  agent_location: lat ? {lat, lng: 8.5} : null,
  order: {status, name: 'Jonas', driver_id: 7},
  order_details: {dispatcher_status: text, products: [line]},
});

let sandbox: TestSandbox;
/** What the dispatcher reports next. Undefined makes the request fail. */
let reported: DispatchTracking | undefined;
/** The order that the dispatcher's job belongs to. */
let order: OrderRecord;
let polls: number;
let orderReads: number;
/** Delays the responses with the order. */
let orderDelay: Promise<void> | undefined;
let messages: string[];

beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
  await signInAs('mia@example.com');
  // Starts each test from zero counts and a plain order. reported is not reset here because open
  // sets it before the screen loads.
  [polls, orderReads, orderDelay, messages, order] = [0, 0, undefined, [], {id: 1}];
  const send = globalThis.fetch;
  // Requests are counted before the answer is delayed or fails, so orderReads includes one that is
  // still held back and polls includes failed ones.
  globalThis.fetch = (async (url: string, init: RequestInit) => {
    if (url.endsWith('/order-detail')) {
      orderReads++;
      await orderDelay;
      return Response.json({status: 'Success', data: order});
    }
    if (url.endsWith('/update-product-rating')) return Response.json({status: 'Success'});
    if (!url.endsWith('/order-tracking-details')) return send(url, init);
    polls++;
    if (!reported) throw new TypeError('fetch failed');
    return Response.json({status: 'Success', data: reported});
  }) as typeof fetch;
  jest.spyOn(flashes, 'send').mockImplementation(({text}) => void messages.push(text));
  // Installed after signing in, so that the setup runs in real time. The three exceptions stay
  // real because promises and the test library need them to settle while the clock stands still.
  jest.useFakeTimers({doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate']});
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * The report is set before the clock moves, so a poll that falls within these three seconds
 * already gets it.
 */
async function poll(next: DispatchTracking | undefined) {
  reported = next;
  await act(() => jest.advanceTimersByTimeAsync(3000));
}

/**
 * Sets the first report, opens the route for order 1 and gives the first responses 100 ms to
 * arrive.
 */
async function open(
  route: 'PickupTaxiOrderDetails' | 'pickOrderDetail',
  first: DispatchTracking | undefined,
  params?: OrderDetailParams,
) {
  reported = first;
  await openScreen(screens, route, {orderId: 1, ...params});
  await act(() => jest.advanceTimersByTimeAsync(100));
}

const directions = () => sandbox.calls.filter(call => call.includes('/directions/')).length;

// Each row holds a status, the driver's latitude, the texts that must appear and those that must
// not. driver_id 7 is shown padded to four digits, 'Driver Id: 0007'. The last row checks that an
// unknown status still shows the invoice and the stops.
test.each([
  [
    'unassigned',
    undefined,
    [Strings.UNASSIGNED, Strings.CONNECTING_YOU_TO_NEARBY_DERIVER],
    [Strings.INVOICE, 'Jonas'],
  ],
  [
    'assigned',
    47.3,
    [Strings.ASSIGNED, Strings.INVOICE, 'Driver Id: 0007'],
    [Strings.CONNECTING_YOU_TO_NEARBY_DERIVER],
  ],
  ['arrived', 47.3, [Strings.ARRIVED, 'Jonas'], [Strings.RATE_YOUR_RIDE]],
  ['completed', 47.3, [Strings.COMPLETE, Strings.RATE_YOUR_RIDE], [Strings.CANCEL_ORDER]],
  ['something new', undefined, [Strings.INVOICE, 'Old Mill'], [Strings.UNASSIGNED, Strings.RATE_YOUR_RIDE]],
])('shows a ride that is %s', async (status, lat, shown, hidden) => {
  await open('PickupTaxiOrderDetails', job(status, 'Text', lat));
  for (const text of shown) await screen.findByText(text, {includeHiddenElements: true});
  for (const text of hidden) expect(screen.queryByText(text, {includeHiddenElements: true})).toBeNull();
});

test('a new ride has no title until it is known whether it starts soon', async () => {
  let deliverOrder!: () => void;
  // Holds back the order, which is what tells whether the ride was booked for later. The job alone
  // already shows the stops, but the heading has to stay empty.
  orderDelay = new Promise(resolve => (deliverOrder = resolve));
  await open('PickupTaxiOrderDetails', job('unassigned', ''));
  screen.getByText('Old Mill');
  expect(screen.getByRole('heading')).toHaveTextContent('');
  await act(async () => deliverOrder());
  expect(screen.getByRole('heading')).toHaveTextContent(Strings.YOUR_RIDE_WILL_START_SOON);
});

test('requests directions only when the driver has moved, and ends with one request for a rating', async () => {
  await open('PickupTaxiOrderDetails', job('unassigned', ''));
  // The four reports contain two different positions, 47.3 and 47.31, hence two requests for
  // directions. The first report had no driver and adds none.
  for (const lat of [47.3, 47.3, 47.3, 47.31]) await poll(job('assigned', 'On the way', lat));
  expect(directions()).toBe(2);

  await poll(job('completed', 'Completed', 47.31));
  await screen.findByText(Strings.RATE_YOUR_RIDE);
  // The last of the back buttons is taken, so that the rating sheet closes and not the screen.
  fireEvent.press(screen.getAllByRole('button', {name: Strings.BACK}).at(-1)!);
  const pollsAtEnd = polls;
  await poll(job('completed', 'Paid', 47.31));
  expect(polls).toBe(pollsAtEnd);

  // A completed ride is no longer polled, but returning to the screen reads it once more. That
  // read brings 'Paid', which must neither be announced nor bring the rating sheet back.
  await act(async () => openRoute('myOrders'));
  await act(async () => goBack());
  await poll(reported);
  expect(polls).toBe(pollsAtEnd + 1);
  expect(messages).toEqual(['Completed']);
  expect(screen.queryByText(Strings.RATE_YOUR_RIDE)).toBeNull();
});

describe.each(['PickupTaxiOrderDetails', 'pickOrderDetail'] as const)('%s', route => {
  const isSearching = () => screen.queryByText(Strings.CONNECTING_YOU_TO_NEARBY_DERIVER) !== null;

  test('stops searching for a driver once the order has been cancelled elsewhere', async () => {
    await open(route, job('unassigned', ''));
    expect(isSearching()).toBe(true);
    const current_status = {id: 3, title: 'Cancelled by the store'};
    // The dispatcher goes on reporting 'unassigned', so the screen can learn of the cancellation
    // just by reading the order again.
    order = {id: 1, vendors: [{vendor_id: 1, order_status: {current_status}}]};
    for (let i = 0; i < 2; i++) await poll(reported);
    screen.getByText('Cancelled by the store');
    expect(isSearching()).toBe(false);
    const pollsAtEnd = polls;
    await poll(reported);
    expect(polls).toBe(pollsAtEnd);
  });

  test('neither searches for a driver nor reads the order again after a completed job', async () => {
    await open(route, job('completed', 'Completed'));
    expect(isSearching()).toBe(false);
    for (let i = 0; i < 3; i++) await poll(reported);
    expect(orderReads).toBe(1);
  });

  test('shows the time of a job that was booked for later, and searches for a driver from then on', async () => {
    // Date is faked too, so the time set here is reached by moving the clock: 22 polls of 3
    // seconds make 66, past the 60 of the booking.
    order = {id: 1, scheduled_date_time: new Date(Date.now() + 60_000).toISOString()};
    await open(route, job('unassigned', ''));
    screen.getByText(Strings.SEHEDLEDFOR);
    expect(isSearching()).toBe(false);
    for (let i = 0; i < 22; i++) await poll(reported);
    expect(screen.queryByText(Strings.SEHEDLEDFOR)).toBeNull();
    expect(isSearching()).toBe(true);
  });
});

test('keeps a rating whose response lacks it, and does not ask again for a rated ride', async () => {
  const completed = job('completed', 'Completed');
  await open('PickupTaxiOrderDetails', completed);
  const rated = {...line, product_rating: {id: 9, rating: 4}};
  // The rating request is answered with a bare status, so the tracking data carries the rating
  // from here on.
  reported = {...completed, order_details: {...completed.order_details, products: [rated]}};
  await act(async () => fireEvent.press(screen.getByRole('radio', {name: '4 / 5'})));
  await screen.findByText(Strings.WRITE_A_REVIEW);
  expect(messages).toEqual(['Completed']);
  fireEvent.press(screen.getAllByRole('button', {name: Strings.BACK}).at(-1)!);

  // Opens the same ride anew, this time with the rating in its first report.
  await open('PickupTaxiOrderDetails', reported);
  await screen.findByText(Strings.COMPLETE);
  expect(screen.queryByText(Strings.RATE_YOUR_RIDE)).toBeNull();
});

test('shows the route from the driver to the only stop of a home service', async () => {
  // slice(1) leaves Old Mill as the single stop, so a route needs the driver's position as its
  // start.
  await open('PickupTaxiOrderDetails', {...job('assigned', 'On the way', 47.3), tasks: tasks.slice(1)});
  expect(directions()).toBe(1);
});

test('recovers from a failed first load, and reports failed polls once without closing the cancel sheet', async () => {
  await open('PickupTaxiOrderDetails', undefined);
  await screen.findByRole('button', {name: Strings.TRY_AGAIN});
  // Nobody presses the retry button: the next poll alone has to bring the job.
  await poll(job('unassigned', ''));
  fireEvent.press(await screen.findByText(Strings.CANCEL_ORDER));
  fireEvent.changeText(await screen.findByPlaceholderText(Strings.WRITE_YOUR_REASON_HERE), 'Too late');
  // The sheet and its typed reason must outlast both failures. The first message comes from the
  // failed opening and the second from this pair, since the successful poll between them ended the
  // first outage.
  await poll(undefined);
  await poll(undefined);
  expect(screen.getByDisplayValue('Too late')).toBeTruthy();
  expect(messages).toEqual([Strings.NETWORK_ERROR, Strings.NETWORK_ERROR]); // one for each outage
});

test('a courier job announces each new status, and loads its route once', async () => {
  await open('pickOrderDetail', job('unassigned', 'Booked'));
  await poll(job('assigned', 'On the way', 47.3));
  // The same text is not announced again. The driver moves with each report and the stops are null
  // here, yet the route is not requested anew.
  await poll({...job('assigned', 'On the way', 47.31), tasks: null});
  await poll(job('completed', 'Completed', 47.32));
  expect(messages).toEqual(['Booked', 'On the way', 'Completed']);
  expect(directions()).toBe(1);
});

test('does not poll for a guest', async () => {
  await Actions.userLogout();
  await open('pickOrderDetail', job('unassigned', ''));
  await poll(reported);
  // Even after a further three seconds there is no request, and the guest is told once.
  expect([polls, messages]).toEqual([0, [Strings.UNAUTHORIZED_MESSAGE]]);
});

// Each row gives the route, its parameters, the tenant's home_page_style and the expected target.
// The second and third differ in the style alone: 1 leads to 'home', 4 to 'taxiHomeScreen'.
test.each([
  ['PickupTaxiOrderDetails', {fromCab: true}, 4, 'taxiHomeScreen'],
  ['PickupTaxiOrderDetails', {fromCab: false, pickup_taxi: true}, 1, 'home'],
  ['PickupTaxiOrderDetails', {fromCab: false, pickup_taxi: true}, 4, 'taxiHomeScreen'],
  ['pickOrderDetail', {fromCab: true}, 4, 'taxiHomeScreen'],
  ['pickOrderDetail', {}, 1, 'myOrders'],
] as const)(
  'the system back button leaves %s with %j in design %i for %s, and is then released',
  async (route, params, layout, target) => {
    sandbox.db.tenants[0]!.preferences.home_page_style = layout;
    await Actions.initApp();
    // Records the handlers in the order they are added and drops those that are released. The last
    // one after opening belongs to the new screen; returning true tells the system that the press
    // was handled.
    const handlers = new Set<() => boolean>();
    jest.spyOn(back, 'listen').mockImplementation(handler => {
      handlers.add(handler);
      return () => void handlers.delete(handler);
    });
    await open(route, job('unassigned', ''), params);
    const own = [...handlers].at(-1)!;
    await act(async () => expect(own()).toBe(true));
    await waitFor(() => expect(currentRouteName()).toBe(target));
    // A handler left behind would go on answering back presses after its screen has gone.
    expect(handlers.has(own)).toBe(false);
  },
);
