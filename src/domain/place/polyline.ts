import type {Point} from '@/platform/position/types';

/**
 * Decodes Google's encoded polyline format: each point is an offset from the previous one, in units of 1e-5 degrees, at
 * five bits per character.
 */
export function decodePolyline(encoded: string): Point[] {
  let index = 0;
  const readOffset = () => {
    let [bits, shift, chunk] = [0, 0, 0];
    do {
      chunk = encoded.charCodeAt(index++) - 63;
      bits |= (chunk & 31) << shift;
      shift += 5;
    } while (chunk >= 32);
    return bits & 1 ? ~(bits >> 1) : bits >> 1;
  };
  let [latitude, longitude] = [0, 0];
  const points: Point[] = [];
  while (index < encoded.length) {
    latitude += readOffset();
    longitude += readOffset();
    points.push({latitude: latitude / 1e5, longitude: longitude / 1e5});
  }
  return points;
}
