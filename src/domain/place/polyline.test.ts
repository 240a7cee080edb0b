/*
 * Checks that decoding sums the offsets between points and yields an empty list for empty text.
 */
import {decodePolyline} from './polyline';

test('decodes a polyline, including points at the equator and the prime meridian', () => {
  expect(decodePolyline('_p~iF~ps|U_ulLnnqC_mqNvxq`@')).toEqual([
    {latitude: 38.5, longitude: -120.2},
    {latitude: 40.7, longitude: -120.95},
    {latitude: 43.252, longitude: -126.453},
  ]);
  // The offsets are 1, -2, -1 and 2, so the second point returns to zero.
  expect(decodePolyline('AB@C')).toEqual([
    {latitude: 0.00001, longitude: -0.00002},
    {latitude: 0, longitude: 0},
  ]);
  expect(decodePolyline('')).toEqual([]);
});
