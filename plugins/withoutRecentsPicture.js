const { withMainActivity } = require('expo/config-plugins');
const insertAfter = require('./insertAfter');

const HIDE = 'if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)';

/**
 * Keeps Android from showing a picture of the app in its list of recent apps, where others could read the card's
 * number. This works from Android 13 on.
 */
module.exports = (app) =>
  withMainActivity(app, (config) => {
    insertAfter(config.modResults, 'super.onCreate(null)', HIDE);
    return config;
  });
