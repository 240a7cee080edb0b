import {distance, type Point} from '../city';
import type {Product} from './records';

const DETOUR = 1.3;
/** Of the first kilometre's price, for each further one. */
const FURTHER = 0.25;

/** What a vehicle asks for a way by its stops, in the first currency. */
export function fareOf(vehicle: Product, stops: readonly Point[]): number {
  const metres = stops.slice(1).reduce((sum, stop, i) => sum + distance(stops[i]!, stop) * DETOUR, 0);
  const first = Number(vehicle.variant[0]!.price);
  const fare = first + first * FURTHER * Math.max(0, metres / 1000 - 1);
  return Math.round(fare * 10) / 10;
}
