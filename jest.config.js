/** Packages that ship ES modules or untranspiled source, which jest has to transform. */
const transformed = [
  '(jest-)?react-native(-.*)?',
  '@react-native(-community|-firebase|-google-signin)?',
  '@react-navigation',
  'expo(nent)?(-.*)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  '@gorhom/.*',
  '@shopify/flash-list',
  '@stripe/.*',
  '@native-html/.*',
  '@noble/hashes',
  'stringify-entities',
  'character-entities-.*',
  'lottie-react-native',
  'immer',
  '@reduxjs/toolkit',
  'react-redux',
  'redux',
];

module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-worklets/jest/resolver',
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/tools/jest/mockBuildSettings.ts'],
  setupFilesAfterEnv: ['<rootDir>/tools/jest/setup.ts'],
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  testPathIgnorePatterns: [
    '/node_modules/',
    '<rootDir>/e2e/',
    '<rootDir>/dist/',
    '<rootDir>/android/',
    '<rootDir>/ios/',
  ],
  testTimeout: 180_000, // with a cold cache, the first tests also compile the screens they render
  transformIgnorePatterns: [`/node_modules/(?!(${transformed.join('|')})(/|$))`],
  moduleNameMapper: {
    // These platform modules are replaced by fakes; all layers above them are real.
    '^@/platform/(storage|secure|printer|supportChat|app|keyboard|signIn|map|razorpay|webPage)$':
      '<rootDir>/tools/jest/platform/$1.ts',
    // The real sheet's animations don't run in jest.
    '^@/components/overlays/BottomSheetWrapper$': '<rootDir>/tools/jest/BottomSheetWrapper.tsx',
    // Images have density suffixes such as @2x, which jest does not resolve.
    '^@/assets/.*\\.png$': '<rootDir>/tools/jest/imageStub.js',
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@test/(.*)$': '<rootDir>/tools/jest/$1',
  },
};
