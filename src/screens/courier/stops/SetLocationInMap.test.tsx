/*
 * Checks where the map starts, by replacing `position.current` and reading the props that reach
 * `MapView`. The first table covers a rejected device position, where a known stop or the home
 * location takes over. The second covers a position that arrives late.
 */
import {act, screen} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {COURIER_FALLBACK_POSITION as FALLBACK} from '@/domain/booking/stops';
import {MapView} from '@/platform/map';
import {position} from '@/platform/position';
import type {MapProps} from '@/platform/map/types';
import type {Point} from '@/platform/position/types';
import {openScreen} from '@test/openScreen';
import {startSandbox} from '@test/sandbox';
import {SetLocationInMap} from './SetLocationInMap';

const DEVICE = {latitude: 47.371, longitude: 8.548};
/**
 * Reads the props afresh on each call, because the screen mounts a new map once it has a device
 * position.
 */
const getMap = () => screen.UNSAFE_getByType(MapView).props as Required<MapProps>;

afterEach(() => jest.restoreAllMocks());

test.each([
  // A saved address has text coordinates.
  [
    'a stop that is already known',
    {near: {latitude: '47.3705', longitude: '8.5484'}},
    {latitude: 47.3705, longitude: 8.5484},
  ],
  ['the home location', undefined, {latitude: 47.4, longitude: 8.6}],
])('without a device position, the map starts at %s', async (_, params, start) => {
  // The home location is stored in both cases, so the first one also shows that a known stop takes
  // precedence over it.
  startSandbox();
  await Actions.initApp();
  Actions.locationData({address: 'Home', latitude: 47.4, longitude: 8.6});
  jest.spyOn(position, 'current').mockRejectedValue(new Error('denied'));
  await openScreen({SetLocationInMap: () => SetLocationInMap}, 'SetLocationInMap', params);
  expect(getMap().initialPoints).toEqual([start]);
});

test.each([
  ['recentres a map that has only moved by itself', () => getMap().onRegionSettled(FALLBACK), DEVICE],
  ['leaves a map alone that the user is moving', () => getMap().onGestureStart(), FALLBACK],
])('a late device position %s', async (_, move, start) => {
  startSandbox();
  await Actions.initApp();
  // The position stays pending until the test calls this, which lets the map move first.
  let findDevice: (point: Point) => void;
  jest.spyOn(position, 'current').mockReturnValue(new Promise(resolve => (findDevice = resolve)));
  await openScreen({SetLocationInMap: () => SetLocationInMap}, 'SetLocationInMap', undefined);
  // The region starts to change in both cases; only `onGestureStart` marks the move as the user's.
  act(() => getMap().onRegionChangeStart());
  await act(async () => move());
  await act(async () => findDevice(DEVICE));
  expect(getMap().initialPoints).toEqual([start]);
});
