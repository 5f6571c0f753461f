// Packages that Jest compiles: most of them reach it as ES modules, which it can't run.
const compiled = [
  '(jest-)?react-native',
  '@react-native',
  'expo',
  '@expo',
  '@react-navigation',
  'standard-navigation',
  '@gorhom',
  '@shopify',
  'styled-components',
  'react-redux',
  '@reduxjs',
  'immer',
  'typed-redux-saga',
  'react-intl',
  '@formatjs',
  'intl-messageformat',
  'axios',
  'date-fns',
  '@date-fns',
  '@noble',
  'lucide-react-native',
  'test-renderer',
];

const PRESETS = { ios: 'jest-expo', android: 'jest-expo/android' };

function runningOn(system) {
  const preset = require(`${PRESETS[system]}/jest-preset`);
  const [scripts, [transformer, options]] = Object.entries(preset.transform).find(([files]) =>
    files.includes('[jt]sx'),
  );
  // Compiles components with the React compiler, as the app's builds do.
  const babel = [transformer, { ...options, caller: { ...options.caller, supportsReactCompiler: true } }];
  return {
    displayName: system,
    preset: PRESETS[system],
    globals: { SYSTEM: system },
    resolver: 'react-native-reanimated/jest/resolver',
    transform: { ...preset.transform, [scripts]: babel, '\\.mjs$': babel },
    transformIgnorePatterns: [`/node_modules/(?!(${compiled.join('|')}))`],
    moduleNameMapper: {
      '^@/(.*)$': '<rootDir>/$1',
      // The gesture toolkit reaches for a native runtime that tests do not have.
      installUIRuntimeBindings$: '<rootDir>/jest/noUIRuntime.js',
    },
    setupFilesAfterEnv: ['<rootDir>/jest/setup.js'],
    testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist'],
  };
}

module.exports = {
  // All tests run as on an iPhone, and the journeys through the whole app as on Android too.
  projects: [
    runningOn('ios'),
    { ...runningOn('android'), testMatch: ['<rootDir>/app/phoneJourneys.test.tsx'] },
  ],
  // A test may take long: `npm test` makes the builds at the same time.
  testTimeout: 30_000,
};
