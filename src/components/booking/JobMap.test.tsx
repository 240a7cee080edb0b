/*
 * Checks the ride map through the props it hands to the platform's `MapView`: which stop has its
 * label below, and which points the map is asked to fit.
 */
import {render, screen} from '@testing-library/react-native';
import type {RefObject} from 'react';
import {MapView} from '@/platform/map';
import type {MapHandle, MapProps} from '@/platform/map/types';
import type {Point} from '@/platform/position/types';
import {RideMap} from './JobMap';

const at = (latitude: number, longitude: number) => ({latitude, longitude, address: 'Lane'});

// Each expected array has one entry per stop. In the short ride the second stop is the southern
// one (47.3665 against 47.3668), so its label goes below; in the ride to the east it is the first
// stop.
test.each([
  ['a short ride', [at(47.3668, 8.548), at(47.3665, 8.5465)], [false, true]],
  ['a ride to the east', [at(47.3765, 8.52), at(47.3768, 8.56)], [true, false]],
  ['a ride to the north', [at(47.36, 8.54), at(47.38, 8.541)], [false, false]],
  ['a single stop', [at(47.36, 8.54)], [false]],
])('the labels of %s do not cover each other', (_, tasks, isBelow) => {
  render(<RideMap tasks={tasks} route={undefined} style={undefined} />);
  const {markers} = screen.UNSAFE_getByType(MapView).props as Required<MapProps>;
  expect(markers.map(marker => marker.isLabelBelow)).toEqual(isBelow);
});

test("the pick-up stays in view when the driver's route leaves it out", () => {
  const [pickUp, dropOff] = [at(47.36, 8.55), at(47.38, 8.54)];
  const mapWith = (points?: Point[]) => (
    <RideMap tasks={[pickUp, dropOff]} route={points && {points, metres: 1, seconds: 1}} style={undefined} />
  );
  // The first render has no route and only mounts the map, so that its ref can be given a fake
  // handle. The rerender then adds a route starting at 47.37, north of the pick-up at 47.36, and
  // the last fit must still include the pick-up.
  render(mapWith());
  const fitTo = jest.fn<void, [readonly Point[]]>();
  (screen.UNSAFE_getByType(MapView).props.ref as RefObject<MapHandle>).current = {fitTo};
  screen.rerender(mapWith([{latitude: 47.37, longitude: 8.541}, dropOff]));
  expect(fitTo.mock.lastCall?.[0]).toContainEqual({latitude: 47.36, longitude: 8.55});
});
