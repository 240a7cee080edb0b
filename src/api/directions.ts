import {decodePolyline} from '@/domain/place/polyline';
import type {Point} from '@/platform/position/types';
import {formatPoint, requestMaps} from './maps';

type Measure = {value?: number};
type Leg = {
  steps?: {polyline?: {points?: string}}[];
  distance?: Measure;
  duration?: Measure;
  duration_in_traffic?: Measure;
};
type Directions = {routes?: {legs?: Leg[]}[]};

export type Route = {points: Point[]; metres: number; seconds: number};

/**
 * Returns the driving route from the first stop to the last. Stops in between are reordered for the shortest
 * route.
 */
export async function getDirections(stops: readonly Point[]): Promise<Route | undefined> {
  const [from, to, between] = [stops[0], stops.at(-1), stops.slice(1, -1)];
  if (!from || !to) return undefined;
  const response = await requestMaps<Directions>('directions', {
    origin: formatPoint(from),
    destination: formatPoint(to),
    waypoints: between.length ? ['optimize:true', ...between.map(formatPoint)].join('|') : undefined,
    mode: 'driving',
    departure_time: 'now',
  });
  const legs = response?.routes?.[0]?.legs ?? [];
  const total = (measure: (leg: Leg) => Measure | undefined) =>
    legs.reduce((sum, leg) => sum + (measure(leg)?.value ?? 0), 0);
  // The steps' polylines are exact; `overview_polyline` is simplified and cuts corners.
  const steps = legs.flatMap(leg => leg.steps ?? []);
  const points = steps.flatMap(step => decodePolyline(step.polyline?.points ?? ''));
  if (!points.length) return undefined;
  return {
    points,
    metres: total(leg => leg.distance),
    seconds: total(leg => leg.duration_in_traffic ?? leg.duration),
  };
}
