import {readWay} from '@/domain/place/wayText';
import type {Point} from '@/platform/position/types';
import {requestMaps} from './maps';

type Directions = {routes?: {legs?: {steps?: {polyline?: {points?: string}}[]}[]}[]};

const text = ({latitude, longitude}: Point) => `${latitude},${longitude}`;

/** The streets by car from the first stop to the last, by way of those between in whatever order is shortest. */
export async function getDirections(stops: readonly Point[]): Promise<Point[] | undefined> {
  const [from, to, between] = [stops[0], stops.at(-1), stops.slice(1, -1)];
  if (!from || !to) return undefined;
  const answer = await requestMaps<Directions>('directions', {
    origin: text(from),
    destination: text(to),
    waypoints: between.length ? ['optimize:true', ...between.map(text)].join('|') : undefined,
    mode: 'driving',
    departure_time: 'now',
  });
  // The steps follow every bend; the overview that comes with them cuts corners.
  const steps = answer?.routes?.[0]?.legs?.flatMap(leg => leg.steps ?? []) ?? [];
  const way = steps.flatMap(step => readWay(step.polyline?.points ?? ''));
  return way.length ? way : undefined;
}
