import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {ActionTypes} from '@/store/actionTypes';
import {restoreStore} from '@/store/restore';
import {selectCartCount, selectLocation, selectServiceMode} from '@/store/selectors';
import {AppStore, put} from '@/store/store';
import {openScreen} from '../../../tools/jest/openScreen';
import {startSandbox, type TestSandbox} from '../../../tools/jest/sandbox';
import {Home} from './Home';

jest.mock('@/platform/permissions', () => ({permissions: {checkLocation: async () => 'granted'}}));
jest.mock('@/platform/position', () => ({
  position: {current: async () => ({latitude: 47.3769, longitude: 8.5417})},
}));

const PAGE = 'POST /homepage';
const state = () => AppStore.getState();
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', {name}));

let sandbox: TestSandbox;
beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
  sandbox.calls.length = 0;
});

async function open() {
  await openScreen({home: () => Home}, 'home', undefined);
  await screen.findByText('Restaurants');
  await screen.findByText(/8001/); // the phone's own place
}

async function fillCart() {
  const {sku, variant} = sandbox.world.catalogue.products[0]!;
  const reply = await Actions.addProductsToCart({
    sku,
    quantity: 1,
    product_variant_id: variant[0]!.id,
    type: 'delivery',
  });
  act(() => Actions.cartItemQty(reply));
}

const pick = (formatted_address: string, lat: number, lng: number) =>
  act(async () => openRoute('home', {details: {formatted_address, geometry: {location: {lat, lng}}}}));

test('the page is asked for once, and the next start shows it before anything has arrived', async () => {
  await open();
  expect(sandbox.calls.filter(call => !call.includes('/maps/'))).toEqual([PAGE]);
  expect(sandbox.complaints).toEqual([]);

  screen.unmount();
  put(ActionTypes.CLEAR_REDUX_STATE, undefined);
  restoreStore(false);
  sandbox.trouble.offline = true;
  await open();
  await screen.findByText(Strings.NETWORK_ERROR);
});

test('a place that is picked costs the cart only when told so, and never before the cart is empty', async () => {
  await open();
  await fillCart();
  const home = selectLocation(state());

  await pick('Elsewhere 1', 47.39, 8.52);
  press(Strings.CANCEL);
  expect([selectLocation(state()), selectCartCount(state())]).toEqual([home, 1]);

  sandbox.trouble.rules.push({path: '/cart/empty', kind: 'refuse', times: 1});
  await pick('Elsewhere 2', 47.39, 8.52);
  await act(async () => press(Strings.CLEAR_CART2));
  expect([selectLocation(state()), selectCartCount(state())]).toEqual([home, 1]);

  await pick('Elsewhere 3', 47.39, 8.52);
  press(Strings.CLEAR_CART2);
  await waitFor(() => expect(selectLocation(state()).address).toBe('Elsewhere 3'));
  expect(selectCartCount(state())).toBe(0);
});

test('another mode has a page of its own; when that does not come, the old one does not pass for it', async () => {
  await open();
  sandbox.trouble.rules.push({path: '/homepage', kind: 'refuse', times: 1});
  fireEvent.press(screen.getByRole('tab', {name: Strings.TAKEAWAY}));
  await screen.findByRole('button', {name: Strings.TRY_AGAIN});
  expect(screen.queryByText('Restaurants')).toBeNull();
  press(Strings.TRY_AGAIN);
  await screen.findByText('Restaurants');
  expect(selectServiceMode(state())).toBe('takeaway');
  expect(state().home.appMainData.answers).toContain('takeaway');
});
