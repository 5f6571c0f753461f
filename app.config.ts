import type { ExpoConfig } from 'expo/config';
import readSettings from './settings/readSettings';

const VERSION = '4.12.0';

const config: ExpoConfig = {
  name: 'Varbo',
  slug: 'varbo',
  scheme: 'com.payvarbo.app',
  version: VERSION,
  orientation: 'portrait',
  icon: './shared/assets/img/app-icon.png',
  ios: { bundleIdentifier: 'com.payvarbo.app', supportsTablet: false, userInterfaceStyle: 'light' },
  android: { package: 'com.payvarbo.app', allowBackup: false },
  web: { bundler: 'metro', output: 'single', favicon: './shared/assets/img/app-icon.png' },
  plugins: [
    ['expo-splash-screen', { image: './shared/assets/img/splash-logo.png', backgroundColor: '#ffffff' }],
    ['expo-local-authentication', { faceIDPermission: 'Unlock Varbo and your card details with Face ID.' }],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'This tells us which of our adverts brought you here.' },
    ],
  ],
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
  extra: {
    settings: readSettings(),
    otaVersion: process.env.VARBO_OTA_VERSION ?? 'v1',
    build: { IS_TEST_BUILD: process.env.VARBO_TEST_BUILD ?? 'false', BINARY_VERSION: VERSION },
  },
};

export default config;
