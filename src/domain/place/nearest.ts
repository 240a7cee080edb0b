import type {Numeric} from '@/domain/flag';

export type Coordinates = {latitude?: Numeric | null; longitude?: Numeric | null};

const radians = (degrees: Numeric | null | undefined) => (Number(degrees) * Math.PI) / 180;

/** Returns the great-circle distance in metres. */
export function distance(a: Coordinates, b: Coordinates): number {
  const dLat = radians(b.latitude) - radians(a.latitude);
  const dLng = radians(b.longitude) - radians(a.longitude);
  const h =
    Math.sin(dLat / 2) ** 2 +
    Math.cos(radians(a.latitude)) * Math.cos(radians(b.latitude)) * Math.sin(dLng / 2) ** 2;
  return Math.round(2 * 6371000 * Math.asin(Math.sqrt(h)));
}

/** Returns the nearest place (the first one on a tie), or undefined for an empty list. */
export function getNearestLocation<Place extends Coordinates>(
  point: Coordinates,
  places: readonly Place[],
): Place | undefined {
  let best: {place: Place; metres: number} | undefined;
  for (const place of places) {
    const metres = distance(point, place);
    if (!best || metres < best.metres) best = {place, metres};
  }
  return best?.place;
}
