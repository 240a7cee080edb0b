import {coveringSize} from './imageSize';

test.each([
  ['a small logo', 90, 90, '100/100'],
  ['a grid picture at triple density', 516, 516, '600/600'],
  ['a shop banner keeps its width', 694, 280, '800/400'],
  ['a wide strip is not cut out of a square', 600, 250, '600/280'],
  ['more than the largest asks for the largest of that shape', 1290, 1290, '1000/1000'],
  ['a shape like no size', 20, 4000, '1000/1000'],
])('%s', (_, width, height, size) => {
  expect(coveringSize(width, height)).toBe(size);
});
