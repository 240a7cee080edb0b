import type {Point} from '../position/types';

/** In degrees, some seven hundred metres: never closer than a few streets with their names. */
const LEAST = 0.006;

/** A part of the map that holds all points, with some room around them. */
export function regionAround(points: readonly Point[]) {
  const across = (of: (point: Point) => number) => {
    const all = points.map(of);
    const [from, to] = [Math.min(...all), Math.max(...all)];
    return {middle: (from + to) / 2, delta: Math.max((to - from) * 1.3, LEAST)};
  };
  const [latitude, longitude] = [across(point => point.latitude), across(point => point.longitude)];
  return {
    latitude: latitude.middle,
    longitude: longitude.middle,
    latitudeDelta: latitude.delta,
    longitudeDelta: longitude.delta,
  };
}
