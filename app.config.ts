import type { ExpoConfig } from 'expo/config';
import readSettings from './settings/readSettings';

const VERSION = '4.12.0';

const config: ExpoConfig = {
  name: 'Varbo',
  slug: 'varbo',
  scheme: 'com.payvarbo.app',
  version: VERSION,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  ios: { bundleIdentifier: 'com.payvarbo.app', supportsTablet: false },
  android: { package: 'com.payvarbo.app' },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
  extra: {
    settings: readSettings(),
    otaVersion: process.env.VARBO_OTA_VERSION ?? 'v1',
    build: { IS_TEST_BUILD: process.env.VARBO_TEST_BUILD ?? 'false', BINARY_VERSION: VERSION },
  },
};

export default config;
