/*
 * Tests the map screen by calling the handlers it gives to the map, with a sandbox that can hold
 * or drop geocoding requests. Before each test, the lookup for the start point has finished and
 * the button is enabled. The tests then check that the button stays disabled until the address
 * belongs to the point under the pin.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import * as places from '@/api/places';
import {Strings} from '@/languages/strings';
import {MapView} from '@/platform/map';
import type {MapProps} from '@/platform/map/types';
import {navigationRef} from '@/routing/navigate';
import {openScreen} from '@test/openScreen';
import {startSandbox, type TestSandbox} from '@test/sandbox';
import {waitForCalls} from '@test/waitForCalls';
import {PinAddressOnMap} from './PinAddressOnMap';

jest.mock('@/platform/permissions', () => ({permissions: {checkLocation: async () => 'granted'}}));

const GEOCODE = '/maps/api/geocode';
const north = {latitude: 47.385, longitude: 8.535};
const south = {latitude: 47.368, longitude: 8.548};

/**
 * Reads the props anew on each call, since a render may have replaced the handlers.
 */
const map = () => screen.UNSAFE_getByType(MapView).props as Required<MapProps>;
const done = () => screen.getByRole('button', {name: Strings.DONE});
const settleAt = (point: typeof north) => act(async () => map().onRegionSettled(point));

let sandbox: TestSandbox;
beforeEach(async () => {
  sandbox = startSandbox();
  await Actions.initApp();
  await openScreen(
    {pinAddressOnMap: () => PinAddressOnMap, addAddress: () => () => null},
    'pinAddressOnMap',
    {
      task_id: 2,
      pickUpLocationLatLng: {latitude: '47.3769', longitude: '8.5417'},
    },
  );
  await waitFor(() => expect(done()).toBeEnabled());
});

test('returns the point under the pin with its own address, although an earlier lookup responds last', async () => {
  // Fetched before the spy exists, so that the spy records only the lookups made by the screen.
  const address = (await places.placesGeoCoding(south))!.results![0]!.formatted_address!;
  const geocode = jest.spyOn(places, 'placesGeoCoding');
  act(() => map().onRegionChangeStart());
  expect(done()).toBeDisabled();

  // Holds the lookup for the north point. Waiting until it is received ensures that this request
  // is the one held, and not the later one for the south point.
  const slowLookup = sandbox.hold(GEOCODE);
  await settleAt(north);
  await slowLookup.received;
  expect(done()).toBeDisabled();
  await settleAt(south);
  await screen.findByText(address);
  slowLookup.release();
  // Pressing before the late north response has been handled would not show that its address is
  // ignored.
  await waitForCalls(geocode);

  fireEvent.press(done());
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'addAddress',
    params: {prefillAdress: {...south, address, pre_address: address, task_type_id: 2}},
  });
});

test('does not offer the previous address after a failed lookup, and can retry', async () => {
  // Only one request is dropped, so the retry gets an answer.
  sandbox.network.rules.push({path: GEOCODE, kind: 'dropRequest', times: 1});
  await settleAt(north);
  const retry = await screen.findByRole('button', {name: Strings.TRY_AGAIN});
  expect(done()).toBeDisabled();
  fireEvent.press(retry);
  await waitFor(() => expect(done()).toBeEnabled());
});
