import type {Point} from '../position/types';

/** About 700 metres, in degrees, so that a few streets and their names are always visible. */
const MIN_DELTA = 0.006;

/** Returns a region that contains all points, with a margin. */
export function regionAround(points: readonly Point[]) {
  const getRange = (getValue: (point: Point) => number) => {
    const values = points.map(getValue);
    const [min, max] = [Math.min(...values), Math.max(...values)];
    return {centre: (min + max) / 2, delta: Math.max((max - min) * 1.3, MIN_DELTA)};
  };
  const [latitude, longitude] = [getRange(point => point.latitude), getRange(point => point.longitude)];
  return {
    latitude: latitude.centre,
    longitude: longitude.centre,
    latitudeDelta: latitude.delta,
    longitudeDelta: longitude.delta,
  };
}
