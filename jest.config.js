const { loadTestSettings } = require('./scripts/buildSettings.cjs');

loadTestSettings();

module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/{src,modules,platform,sandbox}/**/*.test.{ts,tsx}'],
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['<rootDir>/scripts/jest/environment.ts'],
  setupFilesAfterEnv: ['<rootDir>/scripts/jest/mocks.ts'],
  moduleNameMapper: {
    '^@shell/(.*)$': '<rootDir>/src/$1',
    '^@app/(.*)$': '<rootDir>/modules/app/src/$1',
    '^@platform/([^/]+)$': ['<rootDir>/platform/$1/index.ts', '<rootDir>/platform/$1/index.tsx'],
    '^@platform/(.*)$': '<rootDir>/platform/$1',
    '^react-native-unistyles$': '<rootDir>/scripts/jest/unistyles.ts',
  },
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@react-navigation/.*|@sentry/react-native|sonner-native|lz-string|immer))',
  ],
};
