const { transform, transformIgnorePatterns } = require('jest-expo/jest-preset');

const [packages, ...others] = transformIgnorePatterns;
const sources = '\\.[jt]sx?$';
const [babel, options] = transform[sources];

module.exports = {
  preset: 'jest-expo',
  transform: {
    [sources]: [babel, { ...options, plugins: [require.resolve('./scripts/jest/dynamic-import')] }],
    // The firebase client comes as modules that Node can't read as they are.
    '\\.mjs$': transform[sources],
  },
  transformIgnorePatterns: [packages.replace('(?!(', '(?!(firebase|@firebase|'), ...others],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^~/(.*)$': '<rootDir>/$1' },
  resolver: 'react-native-reanimated/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/scripts/jest/setup.ts'],
  // The first test that draws a component also compiles it, which takes long on a busy machine.
  testTimeout: 30_000,
  testEnvironment: '<rootDir>/scripts/jest/environment.js',
  // No `workerIdleMemoryLimit`: a worker that is restarted after its last file misses jest's goodbye.
  testPathIgnorePatterns: [
    '/node_modules/',
    '<rootDir>/services/',
    '\\.spec\\.ts$',
    '<rootDir>/phone/',
  ],
  modulePathIgnorePatterns: ['<rootDir>/dist'],
};
