import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import type {CabBookingParams} from '@/domain/booking/routeParams';
import {sampleBooking} from '@/domain/booking/sampleBooking';
import {Strings} from '@/languages/strings';
import type {BookingRequest} from '@/models/booking/bookingPurpose';
import {imagePicker} from '@/platform/imagePicker';
import {razorpay} from '@/platform/razorpay';
import {openRoute} from '@/routing/navigate';
import {Offers} from '@/screens/cart/Offers';
import {MyOrders} from '@/screens/orders/MyOrders';
import {attemptSlot} from '@/store/attempt';
import {currentRouteName, openScreen} from '@test/openScreen';
import {OPTIONS} from '@test/payments';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {taxiScreens} from './screens';

const CREATE_ORDER = '/pickup-delivery/create-order';
const UPLOAD = '/upload-image-pickup';
const emptyScreen = () => () => null;
const screens = {
  ChooseCarTypeAndTimeTaxi: taxiScreens.ChooseCarTypeAndTimeTaxi,
  OFFERS2: () => Offers,
  myOrders: () => MyOrders,
  PickupTaxiOrderDetails: emptyScreen,
  verifyAccountSecond: emptyScreen,
  login: emptyScreen,
};

let sandbox: TestSandbox;
let orders: Record<string, any>[];
let charges: number[];

beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
  [orders, charges] = [[], []];
  const send = globalThis.fetch;
  globalThis.fetch = ((url: string, init: RequestInit) => {
    if (url.endsWith(CREATE_ORDER)) orders.push(JSON.parse(init.body as string));
    return send(url, init);
  }) as typeof fetch;
  jest.spyOn(razorpay, 'open').mockImplementation(async ({amount}) => {
    charges.push(amount);
    return {is: 'paid', id: `sheet_${amount}_${charges.length}`};
  });
  jest.spyOn(imagePicker, 'openPicker').mockResolvedValue({path: 'photo.jpg', file: new Blob(['photo'])});
});
afterEach(() => {
  jest.restoreAllMocks();
  expect(sandbox.invalidRequests).toEqual([]);
});

async function press(name: string | RegExp, role = 'button') {
  const element = (await screen.findAllByRole(role, {name})).at(-1)!;
  await act(async () => fireEvent.press(element));
}
const booked = () => waitFor(() => expect(currentRouteName()).toBe('PickupTaxiOrderDetails'));

async function open(params: Partial<CabBookingParams> = {}, account: string | null = 'mia@example.com') {
  if (account) await signInAs(account);
  await openScreen(screens, 'ChooseCarTypeAndTimeTaxi', {
    ...sampleBooking('ride'),
    selectedMethod: OPTIONS.direct,
    ...params,
  });
}

/** Selects a vehicle and goes to the payment step, where the form for the driver is open. */
async function confirm(vehicle: string) {
  await press(new RegExp(`^${vehicle}`), 'radio');
  await press(`Confirm ${vehicle}`);
}

async function applyCode(code: string) {
  await press(Strings.APPLY_PROMO_CODE);
  fireEvent.changeText(await screen.findByPlaceholderText(Strings.ENTER_PROMOCODE), code);
  await press(Strings.APPLY);
  await screen.findByText(`Code ${code.toUpperCase()} applied`);
}

async function addPhoto() {
  await press(Strings.ADDIMAGE1);
  fireEvent.press(await screen.findByText(Strings.GALLERY));
}

const closeForm = () => press(Strings.BACK);

test.each([
  {code: 'welcome10', charged: [1008]},
  {code: 'firsttrip', charged: []},
])('Razorpay charges the fare after $code, and the order keeps the full fare', async ({code, charged}) => {
  await open({selectedMethod: OPTIONS.sheet});
  await confirm('Comfort');
  await closeForm();
  await applyCode(code);
  expect(screen.getAllByText(new RegExp(`${((charged[0] ?? 0) / 100).toFixed(2)}$`))).toHaveLength(2);
  await press(Strings.BOOK_NOW);
  await booked();
  expect(charges).toEqual(charged);
  expect(orders).toEqual([
    expect.objectContaining({amount: '11.20', payment_option_id: 10, coupon_id: expect.any(Number)}),
  ]);
});

test('a paid ride whose order is refused is booked by the next press without paying again', async () => {
  await open({selectedMethod: OPTIONS.sheet});
  await confirm('Comfort');
  await closeForm();
  sandbox.network.rules.push({path: CREATE_ORDER, kind: 'refusal', times: 1});
  await press(Strings.BOOK_NOW);
  await screen.findByText(Strings.PAYMENT_UNFINISHED);
  await press(Strings.BOOK_NOW);
  await booked();
  expect(charges).toHaveLength(1);
});

test('a typed code is accepted although the list of codes failed to load', async () => {
  await open();
  await confirm('Comfort');
  await closeForm();
  sandbox.network.rules.push({path: '/pickup-delivery/promo-code/list', kind: 'serverError', times: 1});
  await applyCode('welcome10');
});

test('another vehicle drops the code, and another vendor drops the vehicle even if responses cross', async () => {
  await open();
  await confirm('Comfort');
  await closeForm();
  await applyCode('welcome10');
  await waitFor(() => expect(screen.queryByRole('button', {name: Strings.SUBMIT})).toBeNull());
  await press(Strings.BACK);
  await press(/^Family/, 'radio');
  await press(/^Comfort/, 'radio');
  const slow = sandbox.hold('/pickup-delivery/get-list-of-vehicles/36');
  await press('Blaue Stunde Cars');
  await act(() => slow.received);
  await press('Lastesel');
  await screen.findByText('Confirm Small van');
  await act(async () => slow.release());
  await press('Confirm Small van');
  await closeForm();
  await press(Strings.BOOK_NOW);
  await booked();
  expect(orders[0]).toMatchObject({vendor_id: 37, product_id: 370001});
  expect(orders[0]).not.toHaveProperty('coupon_id');
});

test('books with the draft as typed, once the uploads have ended, and only once', async () => {
  await open();
  await confirm('City');
  await closeForm();
  await press(Strings.BOOK_NOW);
  await screen.findByText(Strings.PLEASEFILDALLREQUIREDFIELDS);
  await press(Strings.OK);
  fireEvent.changeText(await screen.findByLabelText('How many people are coming?'), 'Two');
  fireEvent.changeText(screen.getByPlaceholderText(Strings.INSTRUCTION), 'Ring twice');

  await addPhoto();
  await press(RegExp(`^${Strings.REMOVE}`));
  await waitFor(() => expect(sandbox.db.uploads.size).toBe(1));
  sandbox.network.rules.push({path: UPLOAD, kind: 'serverError', times: 1});
  await addPhoto();
  await screen.findByText(Strings.PHOTO_UPLOAD_FAILED);
  const upload = sandbox.hold(UPLOAD);
  await addPhoto();
  await act(() => upload.received);

  await closeForm();
  await press(Strings.BOOK_NOW);
  await press(Strings.BOOK_NOW);
  expect(orders).toEqual([]);
  upload.release();
  await booked();
  expect(orders).toHaveLength(1);
  expect(orders[0]).toMatchObject({
    task_description: 'Ring twice',
    images_array: [{image_path: expect.stringMatching(/^\/2\./)}],
    user_product_order_form: [{answer: 'Two'}, {question: 'Anything the driver should know?', answer: ''}],
  });
});

const expectPickUpNow = ({schedule_time}: Record<string, string>) =>
  expect(Math.abs(Date.now() - new Date(schedule_time!.replace(' ', 'T')).getTime())).toBeLessThan(120_000);

test('raises a time that has passed to now, and says so', async () => {
  await open({pickUpTimeType: '', datetime: {slectedDate: '2020-03-05', selectedTime: '10:30'}});
  await confirm('Comfort');
  await closeForm();
  await press('Schedule ride for 05 Mar 10:30');
  await screen.findByText(Strings.PICKUP_TIME_PASSED);
  await booked();
  expectPickUpNow(orders[0]!);
});

test('a paid ride is finished from the order list, for the trip that is named there and for now', async () => {
  await open({
    selectedMethod: OPTIONS.sheet,
    pickUpTimeType: '',
    datetime: {slectedDate: '2090-03-05', selectedTime: '10:30'},
  });
  await confirm('Comfort');
  await closeForm();
  sandbox.network.rules.push({path: CREATE_ORDER, kind: 'refusal', times: 1});
  await press('Schedule ride for 05 Mar 10:30');
  await screen.findByText(Strings.PAYMENT_UNFINISHED);
  expect(screen.queryByRole('button', {name: Strings.TRY_AGAIN})).toBeNull();

  const slot = attemptSlot<BookingRequest>('ride');
  const attempt = slot.get()!;
  const pickUpAt = Date.now() - 86_400_000;
  act(() => slot.set({...attempt, request: {...attempt.request, pickUpAt}}));
  act(() => openRoute('myOrders'));
  await press(Strings.TRY_AGAIN);
  await screen.findByText(/^Pick up: Lindenstrasse 187.* Drop off: Bahnhofstrasse 100.* Pickup time: /);
  expect(orders).toHaveLength(1);
  await press(Strings.CONFIRM);
  await booked();
  expect(charges).toHaveLength(1);
  expect(orders).toHaveLength(2);
  expectPickUpNow(orders[1]!);
});

test('a payment sheet that gave no result is mentioned there and, after a restart, above the order list', async () => {
  jest.mocked(razorpay.open).mockResolvedValue({is: 'unknown'});
  await open({selectedMethod: OPTIONS.sheet});
  await confirm('Comfort');
  await closeForm();
  await press(Strings.BOOK_NOW);
  await screen.findByText(Strings.PAYMENT_WITHOUT_RESULT);
  screen.unmount();
  await openScreen(screens, 'myOrders', undefined);
  await screen.findByText(Strings.PAYMENT_WITHOUT_RESULT);
});

test.each([
  [null, 'login'],
  ['nova@example.com', 'verifyAccountSecond'],
])('sends the account %s to %s instead of booking', async (account, route) => {
  await open({}, account);
  await confirm('Comfort');
  await closeForm();
  await press(Strings.BOOK_NOW);
  await waitFor(() => expect(currentRouteName()).toBe(route));
  expect(orders).toEqual([]);
});

test('cannot confirm a vehicle without a price, and keeps the vendors when one has no vehicles', async () => {
  const cabVendors = sandbox.db.catalogue.vendors.filter(({name}) => ['Nachteule', 'Seetaxi'].includes(name));
  await open({cabVendors: cabVendors.map(({id, name}) => ({id, name}))});
  expect(await screen.findByRole('button', {name: Strings.NORIDEAVAILABLE})).toBeDisabled();
  await press('Seetaxi');
  await screen.findByText(Strings.NO_CARS_AVAILABLE);
  await press('Nachteule');
  await screen.findByText('Night taxi');
});
