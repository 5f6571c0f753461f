const { readFileSync } = require('node:fs');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const readSettings = require('./settings/readSettings');

const config = getDefaultConfig(__dirname);
// All of these are compiled into the app: when one changes, the cache of earlier builds must not be used. `_internal`
// is left out: it names the folder in which the app is built, which doesn't matter.
const { _internal, ...app } = getConfig(__dirname).exp;
config.cacheVersion = JSON.stringify([
  app,
  readSettings(),
  process.env.VARBO_OTA_VERSION,
  readFileSync(`${__dirname}/platform/pdf/pages.html`, 'utf8'),
  require('pdfjs-dist/package.json').version,
]);
// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
// Puts functions in brackets, which makes browsers compile them while the script still loads. This shortens the app's
// start by a seventh.
config.transformer.minifierConfig.output.wrap_func_args = true;

// `PAGE` names a page that is built in place of the app, with the same tools. See scripts/.
const { PAGE } = process.env;
if (PAGE) {
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name === './index.ts' ? `./${PAGE}` : name, platform);
}

module.exports = config;
