const { join } = require('node:path');
const { moduleNameMapper, resolver } = require('../jest.config');

const sources = '\\.[jt]sx?$';

/** The whole app on one kind of phone: only what is native is played. */
function phone(system) {
  const { watchPlugins, snapshotResolver, passWithNoTests, ...preset } = require(
    `jest-expo/${system}/jest-preset`,
  );
  const [packages, ...others] = preset.transformIgnorePatterns;
  const [babel, { caller }] = preset.transform[sources];
  const compile = [
    babel,
    {
      // The presets leave the React Compiler off; the real bundle has it on.
      caller: { ...caller, supportsReactCompiler: true },
      plugins: [require.resolve('../scripts/jest/dynamic-import')],
    },
  ];
  return {
    ...preset,
    displayName: system,
    rootDir: join(__dirname, '..'),
    testMatch: ['<rootDir>/phone/*.story.ts'],
    moduleFileExtensions: [...preset.moduleFileExtensions, 'mjs', 'cjs'],
    moduleNameMapper: {
      ...moduleNameMapper,
      // The speech client's own copy would come as a module that jest doesn't compile.
      '^uuid$':
        '<rootDir>/node_modules/microsoft-cognitiveservices-speech-sdk/node_modules/uuid/dist/cjs-browser',
    },
    transform: { ...preset.transform, [sources]: compile, '\\.mjs$': compile },
    transformIgnorePatterns: [
      packages.replace('(?!(', '(?!(firebase|@firebase|@sentry|idb|mixpanel-react-native|'),
      ...others,
    ],
    resolver,
    testEnvironment: '<rootDir>/phone/outside/environment.ts',
    setupFiles: [
      ...preset.setupFiles,
      'react-native-gesture-handler/jestSetup',
      '<rootDir>/phone/device/engine.ts',
    ],
    modulePathIgnorePatterns: ['<rootDir>/dist'],
  };
}

module.exports = {
  projects: [phone('android'), phone('ios')],
  // One for each system: more of them would compile the same files side by side.
  maxWorkers: 2,
  // The first step also compiles the app.
  testTimeout: 600_000,
  verbose: true,
};
