module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/scripts/jest-setup.ts'],
  testPathIgnorePatterns: ['/node_modules/', '/services/', '/e2e/'],
  modulePathIgnorePatterns: ['<rootDir>/dist'],
};
