const { readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { withMainApplication } = require('expo/config-plugins');
const insertAfter = require('./insertAfter');

/** Copies SendOnce.kt into the Android project, and has the application install it as soon as it starts. */
module.exports = (app) =>
  withMainApplication(app, (config) => {
    const application = config.modResults;
    insertAfter(application, 'super.onCreate()', 'SendOnce.install(this)');

    const source = readFileSync(path.join(__dirname, 'SendOnce.kt'), 'utf8');
    const copy = path.join(path.dirname(application.path), 'SendOnce.kt');
    writeFileSync(copy, `package ${config.android.package}\n\n${source}`);
    return config;
  });
