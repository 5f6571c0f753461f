const { readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { withMainApplication } = require('expo/config-plugins');

const START = 'super.onCreate()';
const INSTALL = 'SendOnce.install(this)';

/** Puts SendOnce.kt beside the Android application, which installs it first of all. */
module.exports = (app) =>
  withMainApplication(app, (config) => {
    const application = config.modResults;
    if (!application.contents.includes(START)) throw new Error(`${application.path} has no "${START}"`);
    if (!application.contents.includes(INSTALL))
      application.contents = application.contents.replace(START, `${START}\n    ${INSTALL}`);

    const source = readFileSync(path.join(__dirname, 'SendOnce.kt'), 'utf8');
    const copy = path.join(path.dirname(application.path), 'SendOnce.kt');
    writeFileSync(copy, `package ${config.android.package}\n\n${source}`);
    return config;
  });
