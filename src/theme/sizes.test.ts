/** The module measures the window when it is first loaded. */
function sizesOn(width: number, height: number) {
  jest.resetModules();
  const {Dimensions} = jest.requireActual<typeof import('react-native')>('react-native');
  Dimensions.set({window: {width, height, scale: 2, fontScale: 1}});
  return jest.requireActual<typeof import('./sizes')>('./sizes');
}

test.each([
  [375, 812, [14, 16, 18, 23], 10, 10],
  [414, 896, [15, 18, 20, 25], 10.52, 10.517],
  [360, 640, [12, 13, 15, 19], 9.8, 8.941],
  // Exactly 1.8 times as high as wide is no tall phone yet.
  [360, 648, [12, 14, 16, 19], 9.8, 8.99],
])('on %i × %i', (width, height, type, across, down) => {
  const {textScale, moderateScale, moderateScaleVertical} = sizesOn(width, height);
  expect([12, 14, 16, 20].map(textScale)).toEqual(type);
  expect(moderateScale(10)).toBeCloseTo(across, 3);
  expect(moderateScaleVertical(10)).toBeCloseTo(down, 3);
});

test('lengths follow the window half way unless told how far', () => {
  const {moderateScale} = sizesOn(750, 812);
  expect([moderateScale(10), moderateScale(10, 0), moderateScale(10, 1)]).toEqual([15, 10, 20]);
});
