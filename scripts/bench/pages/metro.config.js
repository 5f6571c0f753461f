const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { transformer } = require('../../../metro.config');

const config = getDefaultConfig(__dirname);
config.watchFolders = [path.resolve(__dirname, '../../..')];
config.transformer.getTransformOptions = transformer.getTransformOptions;
config.transformer.minifierConfig = transformer.minifierConfig;
// Each build holds one page.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name === './page' ? `./${process.env.PAGE}` : name, platform);

module.exports = config;
