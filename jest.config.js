const { transform, transformIgnorePatterns } = require('jest-expo/jest-preset');

const [packages, ...others] = transformIgnorePatterns;

module.exports = {
  preset: 'jest-expo',
  // The firebase client comes as modules that Node can't read as they are.
  transform: { '\\.mjs$': transform['\\.[jt]sx?$'] },
  transformIgnorePatterns: [packages.replace('(?!(', '(?!(firebase|@firebase|'), ...others],
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/scripts/jest-setup.ts'],
  testPathIgnorePatterns: ['/node_modules/', '/services/', '/e2e/'],
  modulePathIgnorePatterns: ['<rootDir>/dist'],
};
