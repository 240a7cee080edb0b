import {coveringSize} from './imageSize';

test.each([
  ['a small logo', 90, 90, '100/100'],
  ['a grid image at triple density', 516, 516, '600/600'],
  ['a vendor banner keeps its width', 694, 280, '800/400'],
  ['a wide strip is not cropped from a square', 600, 250, '600/280'],
  ['an oversized box gets the largest size with its aspect ratio', 1290, 1290, '1000/1000'],
  ['an unmatched aspect ratio gets the fallback size', 20, 4000, '1000/1000'],
])('%s', (_, width, height, size) => {
  expect(coveringSize(width, height)).toBe(size);
});
