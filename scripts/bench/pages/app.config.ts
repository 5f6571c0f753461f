import type { ExpoConfig } from 'expo/config';
import readSettings from '../../../settings/readSettings';

const config: ExpoConfig = {
  name: 'Measured pages',
  slug: 'measured-pages',
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
  extra: { settings: readSettings(), build: {} },
};

export default config;
