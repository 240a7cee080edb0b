/** Packages that come as modules the test runner cannot read as they are. */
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
  'stringify-entities',
  'character-entities-.*',
  'lottie-react-native',
  'immer',
  '@reduxjs/toolkit',
  'react-redux',
  'redux',
  'hono',
];

module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-worklets/jest/resolver',
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/tools/jest/build.ts'],
  setupFilesAfterEnv: ['<rootDir>/tools/jest/setup.ts'],
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  testPathIgnorePatterns: [
    '/node_modules/',
    '<rootDir>/e2e/',
    '<rootDir>/dist/',
    '<rootDir>/android/',
    '<rootDir>/ios/',
  ],
  testTimeout: 180_000, // on a fresh and slow machine the first tests also compile what they draw
  transformIgnorePatterns: [`/node_modules/(?!(${transformed.join('|')})(/|$))`],
  moduleNameMapper: {
    // Device functions are stand-ins in tests; everything above them is the real thing.
    '^@/platform/(storage|secure|app|keyboard|signIn|map)$': '<rootDir>/tools/jest/platform/$1.ts',
    // Pictures come in several sizes; the runner looks for none of these names.
    '^@/assets/.*\\.png$': '<rootDir>/tools/jest/picture.js',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
};
