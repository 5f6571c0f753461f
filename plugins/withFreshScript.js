const { withAppBuildGradle } = require('expo/config-plugins');
const insertAfter = require('./insertAfter');

const ALWAYS = "if (it.name.endsWith('JsAndAssets')) it.outputs.upToDateWhen { false }";

/** Gradle compares the sources alone: with other settings it would keep the last build's script. */
module.exports = (app) =>
  withAppBuildGradle(app, (config) => {
    insertAfter(config.modResults, 'apply plugin: "com.facebook.react"', `tasks.configureEach { ${ALWAYS} }`);
    return config;
  });
