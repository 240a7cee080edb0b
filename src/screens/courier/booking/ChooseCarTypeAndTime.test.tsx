import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import dayjs from 'dayjs';
import {Actions} from '@/actions/actions';
import {DateTimePicker} from '@/components/dates/DateTimePicker';
import {sampleBooking} from '@/domain/booking/sampleBooking';
import {Strings} from '@/languages/strings';
import {goBack, openRoute} from '@/routing/navigate';
import {currentRouteName, openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {ChooseCarTypeAndTime} from './ChooseCarTypeAndTime';

const CREATE_ORDER = '/pickup-delivery/create-order';

let sandbox: TestSandbox;
beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
});

const open = () =>
  openScreen(
    {ChooseCarTypeAndTime: () => ChooseCarTypeAndTime, pickOrderDetail: () => () => null},
    'ChooseCarTypeAndTime',
    sampleBooking('courier'),
  );
async function press(name: string) {
  const button = (await screen.findAllByRole('button', {name})).at(-1)!;
  await act(async () => fireEvent.press(button));
}

test('"Pickup now" shows the present time and keeps the one that was chosen for later', async () => {
  await open();
  const chosen = dayjs().add(3, 'day');
  const title = new RegExp(chosen.format('YYYY-MM-DD'));
  await press(Strings.PICKUPLATER);
  act(() => screen.UNSAFE_getByType(DateTimePicker).props.onDateChange(chosen.toDate()));
  await press(Strings.BACK);
  await press(Strings.PICKUPNOW);
  await screen.findByRole('button', {name: Strings.CONFRIMANDPAY});
  expect(screen.queryByText(title)).not.toBeOnTheScreen();
  await press(Strings.BACK);
  await press(Strings.PICKUPLATER);
  await press(Strings.CONFRIMPICKUPTIME);
  expect(await screen.findByText(title)).toBeOnTheScreen();
});

const bookNow = async () => {
  await press(Strings.PICKUPNOW);
  await press(Strings.CONFRIMANDPAY);
};
const tracked = () => waitFor(() => expect(currentRouteName()).toBe('pickOrderDetail'));
const countOrders = () => sandbox.calls.filter(call => call.endsWith(CREATE_ORDER)).length;

const book = async () => {
  await signInAs('mia@example.com');
  await open();
  await bookNow();
};

test.each<[string, () => Promise<void>]>([
  ['to the step before', () => press(Strings.BACK)],
  [
    'to the screen before',
    async () => {
      act(goBack);
      act(() => openRoute('ChooseCarTypeAndTime', sampleBooking('courier')));
    },
  ],
])(
  'going back %s withdraws a booking while it reads the orders, and the next one starts at once',
  async (_, leave) => {
    const read = sandbox.hold('/orders');
    await book();
    await leave();
    expect(await screen.findByText(Strings.PICKUPNOW)).toBeOnTheScreen();
    const call = sandbox.hold(CREATE_ORDER);
    await bookNow();
    await act(() => call.received);
    await act(async () => read.release());
    call.release();
    await tracked();
    expect(countOrders()).toBe(1);
  },
);

test('once the order has left, Back is blocked, and another press is answered', async () => {
  const call = sandbox.hold(CREATE_ORDER);
  await book();
  await act(() => call.received);
  await press(Strings.BACK);
  act(goBack);
  expect(currentRouteName()).toBe('ChooseCarTypeAndTime');
  expect(screen.queryByText(Strings.PICKUPNOW)).toBeNull();

  act(() => openRoute('home')); // as a link does
  act(() => openRoute('ChooseCarTypeAndTime', sampleBooking('courier')));
  await bookNow();
  await screen.findByText(Strings.STILL_PROCESSING);
  call.release();
  await tracked();
  expect(countOrders()).toBe(1);
});

test('says so if another trip is on the screen than the one that was booked', async () => {
  await signInAs('mia@example.com');
  await open();
  const call = sandbox.hold(CREATE_ORDER);
  await bookNow();
  await act(() => call.received);
  sandbox.network.rules = [
    {path: CREATE_ORDER, kind: 'dropResponse', times: 1},
    {path: '/orders', kind: 'dropRequest', times: Infinity},
  ];
  call.release();
  await screen.findByText(Strings.PAYMENT_BEING_CHECKED);
  await press(Strings.BACK);
  fireEvent.press(screen.getByRole('radio', {name: /^Cargo/}));
  await press(Strings.PICKUPNOW);
  sandbox.network.rules = [];
  await press(Strings.CONFRIMANDPAY);
  await tracked();
  await screen.findByText(Strings.EARLIER_BOOKING_PLACED);
  expect(countOrders()).toBe(1);
});

test.each([
  {response: 'with', numbers: /^The connection was interrupted.* #\d+, #\d+$/},
  {response: 'without', numbers: /^The connection was interrupted.* #\d+$/},
])(
  'warns if the OS has sent the order twice, $response its number in the response',
  async ({response, numbers}) => {
    await signInAs('mia@example.com');
    await open();
    const send = globalThis.fetch;
    globalThis.fetch = (async (url: string, init: RequestInit) => {
      if (!url.endsWith(CREATE_ORDER)) return send(url, init);
      await send(url, init);
      const {data, ...envelope} = await (await send(url, init)).json();
      if (response === 'without') delete data.order_number;
      return Response.json({...envelope, data});
    }) as typeof fetch;
    await bookNow();
    await tracked();
    await screen.findByText(numbers);
  },
);
