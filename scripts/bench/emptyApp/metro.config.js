const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.watchFolders = [path.resolve(__dirname, '../../..')];

config.transformer.getTransformOptions = require('../../../metro.config').transformer.getTransformOptions;

module.exports = config;
