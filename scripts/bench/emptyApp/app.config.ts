import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Empty',
  slug: 'empty',
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
};

export default config;
