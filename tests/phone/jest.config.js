const unit = require('../../jest.config');

/** The app with its real adapters and their real libraries. Only native code is stood in for. */
const on = (platform) => ({
  displayName: platform,
  preset: `jest-expo/${platform}`,
  rootDir: `${__dirname}/../..`,
  testMatch: ['<rootDir>/tests/phone/walk.ts'],
  testEnvironment: '<rootDir>/tests/phone/environment.ts',
  transform: {
    '\\.[jt]sx?$': [
      'babel-jest',
      {
        presets: ['babel-preset-expo'],
        plugins: [require.resolve('./importAsRequire')],
        caller: { name: 'metro', bundler: 'metro', platform },
      },
    ],
  },
  transformIgnorePatterns: unit.transformIgnorePatterns,
  resolver: unit.resolver,
  setupFiles: unit.setupFiles,
  moduleNameMapper: unit.moduleNameMapper,
});

// A first run compiles the whole app while it walks.
module.exports = { projects: [on('ios'), on('android')], testTimeout: 600_000 };
