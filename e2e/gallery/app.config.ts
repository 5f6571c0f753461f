/*
 * Sets the gallery up as an Expo app of its own, with the result of `readSettings` passed along in
 * `extra`.
 */
import type { ExpoConfig } from 'expo/config';
import readSettings from '../../settings/readSettings';

const config: ExpoConfig = {
  name: 'Gallery',
  slug: 'gallery',
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
  extra: { settings: readSettings(), build: {} },
};

export default config;
