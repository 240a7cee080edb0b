/*
 * Tests the review screen, the return picker and the return screen against a sandbox backend.
 * Tests change the sandbox's stored order lines first, then open a screen, act on it by role and
 * label, and check either what is shown or what the sandbox stored. The stored state is reached
 * through `storedLines`, while `loadLine` fetches the same line through the API in the form the
 * screens receive. Because a screen loads its data on opening, stored lines and network rules must
 * be set up before that.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {RefreshControl} from 'react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import * as camera from '@/models/pictures/cameraHandler';
import {currentRouteName, openScreen} from '@test/openScreen';
import {seedOrderHistory, startSandbox, type TestSandbox} from '@test/sandbox';
import {signInAs} from '@test/signIn';
import {ordersScreens} from '../screens';

const screens = {
  myOrders: ordersScreens.MyOrders,
  rateorder: ordersScreens.RateOrder,
  returnOrder: ordersScreens.ReturnOrder,
};
/**
 * There is no `filename`, as with many camera photos, so picking this same image repeatedly
 * doesn't trip the duplicate check in `useReview`.
 */
const image = {path: 'file:///photo.jpg', file: new Blob(['photo'], {type: 'image/jpeg'})};

let sandbox: TestSandbox;
// A signed-in user is required for the photo tests: `pickPhoto` returns undefined for a guest
// before it reaches the mocked camera.
beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
  await signInAs('mia@example.com');
  seedOrderHistory(sandbox);
  jest.spyOn(camera, 'pickImage').mockResolvedValue(image);
});
afterEach(() => jest.restoreAllMocks());

/**
 * Presses the first match, since several rows can have a button with the same label. The async
 * `act` also lets promise callbacks started by the press run.
 */
const press = async (name: string) => {
  const [button] = await screen.findAllByRole('button', {name});
  await act(async () => void fireEvent.press(button!));
};
const photos = () => screen.queryAllByRole('button', {name: new RegExp(`^${Strings.REMOVE}: `)});
/**
 * Returns the sandbox's own array, not a copy, so tests can both prepare lines through it and read
 * what a request changed.
 */
const storedLines = () => sandbox.db.sales.orders.find(({id}) => id === 11000)!.parts[0]!.lines;
const loadLine = async () =>
  (await Actions.getOrderDetail({order_id: 11000})).data!.vendors![0]!.products![0]!;

/**
 * The rating is written before `loadLine` runs, because the fetched line must already carry the
 * rating's id for the screen to load it.
 */
async function openReview(photoCount: number) {
  const files = Array.from({length: photoCount}, (_, i) => ({
    id: i + 1,
    file: {image_fit: 'http://a/', proxy_url: 'http://a/', image_path: `/${i}.png`},
  }));
  storedLines()[0]!.rating = {id: 77, stars: 4, review: 'Good', files};
  await openScreen(screens, 'rateorder', {item: await loadLine()});
}

test('a photo that a refresh brings back is not removed by the next submit', async () => {
  await openReview(2);
  await press(`${Strings.REMOVE}: ${Strings.PICTURE} 1`);
  await act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  // Reloading replaces the draft, so photo 1 is back and its id must no longer be queued for
  // removal.
  expect(photos()).toHaveLength(2);
  await press(Strings.SUBMIT);
  await waitFor(() => expect(currentRouteName()).toBe('home'));
  expect(storedLines()[0]!.rating!.files).toHaveLength(2);
});

test('takes photos without a file name, up to five with the stored ones', async () => {
  await openReview(3);
  // Starting from three stored photos, the first two presses bring the count to 4 and 5; the third
  // is refused because 5 is not below the limit.
  for (let i = 0; i < 3; i++) await press(Strings.UPLOAD_IMAGE);
  await screen.findByText(Strings.MAXIMUM_PHOTO_SELECTION_LIMIT_REACHED);
  expect(photos()).toHaveLength(5);
});

test('a review that failed to load can’t be overwritten with an empty one', async () => {
  sandbox.network.rules.push({path: '/rating/get-product-rating', kind: 'noData', times: 1});
  await openReview(0);
  await screen.findByRole('button', {name: Strings.TRY_AGAIN});
  expect(screen.queryByRole('button', {name: Strings.SUBMIT})).toBeNull();
  await press(Strings.TRY_AGAIN);
  await screen.findByDisplayValue('Good');
});

test('the return picker marks one line of a product that was ordered twice', async () => {
  // The copy has the same product but its own id, so a choice matched by product would check both
  // radios.
  storedLines().push({...storedLines()[0]!, id: 99});
  await openScreen(screens, 'myOrders', undefined);
  fireEvent.press(await screen.findByText(Strings.PAST_ORDERS));
  await press(Strings.RETURNORDER);
  fireEvent.press((await screen.findAllByRole('radio'))[0]!);
  expect(screen.getAllByRole('radio', {checked: true})).toHaveLength(1);
});

test('the return picker has nothing to select once every line has been returned', async () => {
  storedLines().forEach(line => (line.returned = {reason: 'Something was missing', at: 0}));
  await openScreen(screens, 'myOrders', undefined);
  fireEvent.press(await screen.findByText(Strings.PAST_ORDERS));
  await press(Strings.RETURNORDER);
  await screen.findByText(Strings.SELECTITEMSFORRETURN);
  expect(screen.queryByRole('button', {name: Strings.SELECT})).toBeNull();
});

test('the return picker is hidden while the reasons load, and keeps its choice if they fail', async () => {
  // The promise's executor runs as soon as the promise is created, so `fail` already rejects it by
  // the time the picker asks for the reasons.
  let fail = () => {};
  jest
    .spyOn(Actions, 'getReturnProductrDetailData')
    .mockReturnValue(new Promise((_, reject) => (fail = () => reject(new Error('Offline')))));
  await openScreen(screens, 'myOrders', undefined);
  fireEvent.press(await screen.findByText(Strings.PAST_ORDERS));
  await press(Strings.RETURNORDER);
  fireEvent.press((await screen.findAllByRole('radio'))[0]!);
  await press(Strings.SELECT);
  await waitFor(() => expect(screen.queryAllByRole('button', {name: Strings.SELECT}).length).toBe(0));

  await act(async () => fail());
  expect(await screen.findAllByRole('radio', {checked: true})).toHaveLength(1);
});

test('a return waits until its photo is accepted, and needs no reason', async () => {
  // The lower-case 'success' is deliberate: `uploadImage` accepts only 'Success', so this response
  // counts as a refusal.
  const upload = jest
    .spyOn(Actions, 'uploadReturnOrderImage')
    .mockResolvedValue({status: 'success', message: 'Too large', data: [{name: 'a.png'}]});
  await openScreen(screens, 'returnOrder', {selectProductForRetrun: await loadLine(), reasons: []});
  await press(Strings.UPLOAD_IMAGE);
  await screen.findByText('Too large');
  await press(Strings.SUBMIT);
  // One call comes from picking the photo, the other from submit, which retries failed photos
  // before sending.
  expect(upload).toHaveBeenCalledTimes(2);
  expect(sandbox.calls).not.toContain('POST /return-order/update-product-return');

  await press(`${Strings.REMOVE}: ${Strings.PICTURE} 1`);
  await press(Strings.SUBMIT);
  // With an empty `reasons` list no reason is preselected, and the request carries an empty
  // string.
  await waitFor(() => expect(storedLines()[0]!.returned?.reason).toBe(''));
});
