import type {Point} from '../position/types';

/** About 700 metres, in degrees, so that a few streets and their names are always visible. */
const MIN_DELTA = 0.006;

/** The share of the region that stays free on each side, for labels and for the buttons on the map. */
const MARGIN = 0.14;

/** A few blocks around a point. */
export const STREET_SPAN = {latitudeDelta: 0.015, longitudeDelta: 0.0121};

/** Returns a region that contains all points, with a margin. */
export function regionAround(points: readonly Point[], sideMargin = MARGIN) {
  const getRange = (getValue: (point: Point) => number, margin: number) => {
    const values = points.map(getValue);
    const [min, max] = [Math.min(...values), Math.max(...values)];
    return {centre: (min + max) / 2, delta: Math.max((max - min) / (1 - 2 * margin), MIN_DELTA)};
  };
  const [latitude, longitude] = [
    getRange(point => point.latitude, MARGIN),
    getRange(point => point.longitude, sideMargin),
  ];
  return {
    latitude: latitude.centre,
    longitude: longitude.centre,
    latitudeDelta: latitude.delta,
    longitudeDelta: longitude.delta,
  };
}
