const { loadTestSettings } = require('./scripts/buildSettings.cjs');

loadTestSettings();
// Texts with times are the same on every machine.
process.env.TZ = 'UTC';

module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/{src,sandbox}/**/*.test.{ts,tsx}'],
  // On a new machine the first test waits until what it draws with has been translated.
  testTimeout: 30_000,
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['<rootDir>/scripts/jest/environment.ts'],
  setupFilesAfterEnv: ['<rootDir>/scripts/jest/mocks.ts'],
  moduleNameMapper: {
    // The browser's version of a platform service, not the phones'.
    '^@/platform/([^/]+)$': [
      '<rootDir>/src/platform/$1/index.ts',
      '<rootDir>/src/platform/$1/index.tsx',
    ],
    '^@/(.*)$': '<rootDir>/src/$1',
    '^react-native-unistyles$': '<rootDir>/scripts/jest/unistyles.ts',
  },
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@react-navigation/.*|@sentry/react-native|sonner-native|lz-string|immer))',
  ],
};
