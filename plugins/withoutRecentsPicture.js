const { withMainActivity } = require('expo/config-plugins');
const insertAfter = require('./insertAfter');

const HIDE = 'if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)';

/** Android pictures the app for its list of recent ones as the customer leaves it: a card in full view as well. */
module.exports = (app) =>
  withMainActivity(app, (config) => {
    insertAfter(config.modResults, 'super.onCreate(null)', HIDE);
    return config;
  });
