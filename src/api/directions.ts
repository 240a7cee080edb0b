import {decodePolyline} from '@/domain/place/polyline';
import type {Point} from '@/platform/position/types';
import {requestMaps} from './maps';

type Directions = {routes?: {legs?: {steps?: {polyline?: {points?: string}}[]}[]}[]};

const formatPoint = ({latitude, longitude}: Point) => `${latitude},${longitude}`;

/**
 * Returns the driving route from the first stop to the last. Stops in between are reordered for the shortest
 * route.
 */
export async function getDirections(stops: readonly Point[]): Promise<Point[] | undefined> {
  const [from, to, between] = [stops[0], stops.at(-1), stops.slice(1, -1)];
  if (!from || !to) return undefined;
  const response = await requestMaps<Directions>('directions', {
    origin: formatPoint(from),
    destination: formatPoint(to),
    waypoints: between.length ? ['optimize:true', ...between.map(formatPoint)].join('|') : undefined,
    mode: 'driving',
    departure_time: 'now',
  });
  // The steps' polylines are exact; `overview_polyline` is simplified and cuts corners.
  const steps = response?.routes?.[0]?.legs?.flatMap(leg => leg.steps ?? []) ?? [];
  const points = steps.flatMap(step => decodePolyline(step.polyline?.points ?? ''));
  return points.length ? points : undefined;
}
