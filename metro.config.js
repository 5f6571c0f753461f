const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The app's configuration is compiled into it: after a change, what an earlier build has kept must not be used.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp);
// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
// A browser compiles a function that stands in brackets while it still loads the script: a seventh less to wait.
config.transformer.minifierConfig.output.wrap_func_args = true;

module.exports = config;
