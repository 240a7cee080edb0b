/** Reloads the module, because it measures the window only once, on import. */
function loadSizes(width: number, height: number) {
  jest.resetModules();
  const {Dimensions} = jest.requireActual<typeof import('react-native')>('react-native');
  Dimensions.set({window: {width, height, scale: 2, fontScale: 1}});
  return jest.requireActual<typeof import('./sizes')>('./sizes');
}

test.each([
  [375, 812, [14, 16, 18, 23], 10, 10],
  [414, 896, [15, 18, 20, 25], 10.52, 10.517],
  [360, 640, [12, 13, 15, 19], 9.8, 8.941],
  // An aspect ratio of exactly 1.8 doesn't count as a tall screen.
  [360, 648, [12, 14, 16, 19], 9.8, 8.99],
])('scales fonts and lengths for a %i × %i window', (width, height, fontSizes, horizontal, vertical) => {
  const {textScale, moderateScale, moderateScaleVertical} = loadSizes(width, height);
  expect([12, 14, 16, 20].map(textScale)).toEqual(fontSizes);
  expect(moderateScale(10)).toBeCloseTo(horizontal, 3);
  expect(moderateScaleVertical(10)).toBeCloseTo(vertical, 3);
});

test('moderateScale applies half of the scaling unless given a factor', () => {
  const {moderateScale} = loadSizes(750, 812);
  expect([moderateScale(10), moderateScale(10, 0), moderateScale(10, 1)]).toEqual([15, 10, 20]);
});
