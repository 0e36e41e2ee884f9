// Far from UTC, so that a date read in the wrong zone shows.
process.env.TZ = 'Pacific/Auckland';

/** Unit tests run as on a phone. The browser side is tested by the journeys in `e2e/`. */
module.exports = {
  preset: 'jest-expo',
  testTimeout: 30_000, // a busy machine compiles a screen's modules during its first test
  testEnvironment: '<rootDir>/tests/environment.js',
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['<rootDir>/tests/setup.ts'],
  moduleNameMapper: {
    '^build-settings$': '<rootDir>/builds/general.json',
    '^@/(.*)$': '<rootDir>/src/$1',
    '^tests/(.*)$': '<rootDir>/tests/$1',
  },
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native|@react-navigation|standard-navigation|expo|@expo|react-redux|@reduxjs|immer|@shopify|@noble|@date-fns|date-fns))',
  ],
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/e2e/'],
};
