const { withAppBuildGradle } = require('expo/config-plugins');
const insertAfter = require('./insertAfter');

const ALWAYS = "if (it.name.endsWith('JsAndAssets')) it.outputs.upToDateWhen { false }";

/**
 * Has Gradle bundle the app's script for every build. Gradle looks for changes in the sources alone, so after a change
 * of settings it would keep the last build's script.
 */
module.exports = (app) =>
  withAppBuildGradle(app, (config) => {
    insertAfter(config.modResults, 'apply plugin: "com.facebook.react"', `tasks.configureEach { ${ALWAYS} }`);
    return config;
  });
