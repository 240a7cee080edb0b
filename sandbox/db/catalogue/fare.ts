import {distance, type Point} from '../city';
import type {Product} from './types';

const DETOUR_FACTOR = 1.3;
/** Price of each additional kilometre, as a fraction of the first kilometre's price. */
const EXTRA_KM_FACTOR = 0.25;

/** Returns a vehicle's fare for a route through `stops`, in the base currency. */
export function calculateFare(vehicle: Product, stops: readonly Point[]): number {
  const metres = stops.slice(1).reduce((sum, stop, i) => sum + distance(stops[i]!, stop) * DETOUR_FACTOR, 0);
  const basePrice = Number(vehicle.variant[0]!.price);
  const fare = basePrice + basePrice * EXTRA_KM_FACTOR * Math.max(0, metres / 1000 - 1);
  return Math.round(fare * 10) / 10;
}
