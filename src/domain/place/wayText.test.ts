/*
 * Checks that `readWay` adds each step to the point before it.
 */
import {readWay} from './wayText';

test('a way is read from its text, also where it crosses the equator and the first meridian', () => {
  expect(readWay('_p~iF~ps|U_ulLnnqC_mqNvxq`@')).toEqual([
    {latitude: 38.5, longitude: -120.2},
    {latitude: 40.7, longitude: -120.95},
    {latitude: 43.252, longitude: -126.453},
  ]);
  // "B" is 66 - 63 = 3; its lowest bit marks a negative step, ~1 = -2.
  expect(readWay('AB@C')).toEqual([
    {latitude: 0.00001, longitude: -0.00002},
    {latitude: 0, longitude: 0},
  ]);
  expect(readWay('')).toEqual([]);
});
