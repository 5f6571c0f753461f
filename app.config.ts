import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Varbo',
  slug: 'varbo',
  scheme: 'com.payvarbo.app',
  version: '4.12.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  ios: { bundleIdentifier: 'com.payvarbo.app', supportsTablet: false },
  android: { package: 'com.payvarbo.app' },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
};

export default config;
