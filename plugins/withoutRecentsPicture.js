const { withMainActivity } = require('expo/config-plugins');

const START = 'super.onCreate(null)';
const HIDE = 'if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)';

/** Android pictures the app for its list of recent ones as the customer leaves it: a card in full view as well. */
module.exports = (app) =>
  withMainActivity(app, (config) => {
    const activity = config.modResults;
    if (!activity.contents.includes(START)) throw new Error(`${activity.path} has no "${START}"`);
    if (!activity.contents.includes(HIDE))
      activity.contents = activity.contents.replace(START, `${START}\n    ${HIDE}`);
    return config;
  });
