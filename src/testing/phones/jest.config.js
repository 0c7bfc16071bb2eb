/**
 * Runs one test file as two Jest projects, one for each phone system, so that a failure shows on
 * which of them it occurs. The setup files run before the test file is loaded: the native mocks
 * and the counting `fetch` have to be in place when the app's modules are imported. Paths start
 * from the root folder, three levels above this one.
 */
const rootDir = require('node:path').resolve(__dirname, '../../..');

/** The tests of one system. The mapped libraries are loaded from their sources, as in the bundle for phones. */
const phonesOf = (system) => ({
  preset: `jest-expo/${system}`,
  rootDir,
  testMatch: ['<rootDir>/src/testing/phones/everyScreen.phone.tsx'],
  setupFiles: [
    'react-native-gesture-handler/jestSetup',
    '<rootDir>/src/testing/phones/nativeMocks.ts',
    '<rootDir>/src/testing/phones/countedFetch.ts',
  ],
  resolver: 'react-native-worklets/jest/resolver',
  transform: {
    ...require(`jest-expo/${system}/jest-preset`).transform,
    '\\.[jt]sx?$': [
      '<rootDir>/src/testing/phones/workletTransformer.js',
      { caller: { name: 'metro', bundler: 'metro', platform: system } },
    ],
  },
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@gorhom/bottom-sheet$': '<rootDir>/node_modules/@gorhom/bottom-sheet/src/index.ts',
    '^react-native-gesture-handler$': '<rootDir>/node_modules/react-native-gesture-handler/src/index.ts',
    '^react-native-sortables$': '<rootDir>/node_modules/react-native-sortables/src/index',
  },
  transformIgnorePatterns: [
    '/node_modules/(?!((jest-)?expo|react-native|@expo|@react-native|@react-navigation|@gorhom|@maplibre|@native-html|@sentry/react-native|@shopify|standard-navigation|stringify-entities|character-entities))',
    '/node_modules/react-native-reanimated/plugin/',
  ],
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/android', '<rootDir>/ios'],
});

// The argument selects both the preset and the platform given to the transformer: 'ios' leads to
// `jest-expo/ios` and `platform: 'ios'`.
module.exports = { projects: [phonesOf('android'), phonesOf('ios')] };
