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
const getMap = () => screen.UNSAFE_getByType(MapView).props as Required<MapProps>;

afterEach(() => jest.restoreAllMocks());

test('without a device position, the map starts near a stop that is already known', async () => {
  startSandbox();
  await Actions.initApp();
  jest.spyOn(position, 'current').mockRejectedValue(new Error('denied'));
  const near = {latitude: '47.3705', longitude: '8.5484'}; // a saved address has text coordinates
  await openScreen({SetLocationInMap: () => SetLocationInMap}, 'SetLocationInMap', {near});
  expect(getMap().initialPoints).toEqual([{latitude: 47.3705, longitude: 8.5484}]);
});

test.each([
  ['recentres a map that has only moved by itself', () => getMap().onRegionSettled(FALLBACK), DEVICE],
  ['leaves a map alone that the user is moving', () => getMap().onGestureStart(), FALLBACK],
])('a late device position %s', async (_, move, start) => {
  startSandbox();
  await Actions.initApp();
  let findDevice: (point: Point) => void;
  jest.spyOn(position, 'current').mockReturnValue(new Promise(resolve => (findDevice = resolve)));
  await openScreen({SetLocationInMap: () => SetLocationInMap}, 'SetLocationInMap', undefined);
  act(() => getMap().onRegionChangeStart());
  await act(async () => move());
  await act(async () => findDevice(DEVICE));
  expect(getMap().initialPoints).toEqual([start]);
});
