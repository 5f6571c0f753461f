const { readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { withMainApplication } = require('expo/config-plugins');
const insertAfter = require('./insertAfter');

/** Keeps Android from sending a payment twice. SendOnce.kt does that, and is installed as soon as the app starts. */
module.exports = (app) =>
  withMainApplication(app, (config) => {
    const application = config.modResults;
    insertAfter(application, 'super.onCreate()', 'SendOnce.install(this)');

    const source = readFileSync(path.join(__dirname, 'SendOnce.kt'), 'utf8');
    const copy = path.join(path.dirname(application.path), 'SendOnce.kt');
    writeFileSync(copy, `package ${config.android.package}\n\n${source}`);
    return config;
  });
