const { withMainActivity } = require('expo/config-plugins');
const insertAfter = require('./insertAfter');

const HIDE = 'if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)';

/** Android takes a picture of the app for its list of recent apps: it would show a card that is in full view. */
module.exports = (app) =>
  withMainActivity(app, (config) => {
    insertAfter(config.modResults, 'super.onCreate(null)', HIDE);
    return config;
  });
