const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The app's configuration is compiled into it: after a change, what an earlier build has kept must not be used.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp);

module.exports = config;
