import type {Point} from '@/platform/position/types';

/**
 * Reads a way as Google writes it: one text, in which each point is the step from the one before it, in
 * hundred-thousandths of a degree, five bits a letter.
 */
export function readWay(text: string): Point[] {
  let at = 0;
  const step = () => {
    let [bits, shift, letter] = [0, 0, 0];
    do {
      letter = text.charCodeAt(at++) - 63;
      bits |= (letter & 31) << shift;
      shift += 5;
    } while (letter >= 32);
    return bits & 1 ? ~(bits >> 1) : bits >> 1;
  };
  let [latitude, longitude] = [0, 0];
  const way: Point[] = [];
  while (at < text.length) {
    latitude += step();
    longitude += step();
    way.push({latitude: latitude / 1e5, longitude: longitude / 1e5});
  }
  return way;
}
