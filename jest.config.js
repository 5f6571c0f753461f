const preset = require('jest-expo/jest-preset');

const [scripts, [transformer, options]] = Object.entries(preset.transform).find(([files]) =>
  files.includes('[jt]sx'),
);
// Tests run components as the app does: compiled to be drawn again only when they change.
const babel = [transformer, { ...options, caller: { ...options.caller, supportsReactCompiler: true } }];
// Packages that ship ES modules only: Jest has to compile them.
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

module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-reanimated/jest/resolver',
  transform: { ...preset.transform, [scripts]: babel, '\\.mjs$': babel },
  transformIgnorePatterns: [`/node_modules/(?!(${compiled.join('|')}))`],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/$1',
    // The gesture toolkit reaches for a native runtime that tests do not have.
    installUIRuntimeBindings$: '<rootDir>/jest/noUIRuntime.js',
  },
  setupFilesAfterEnv: ['<rootDir>/jest/setup.js'],
  // The builds run beside the tests.
  testTimeout: 30_000,
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist'],
};
