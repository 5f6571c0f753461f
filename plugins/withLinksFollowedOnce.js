const { withMainActivity } = require('expo/config-plugins');
const insertAfter = require('./insertAfter');

const TAKE = `override fun onNewIntent(intent: android.content.Intent) {
      setIntent(intent)
      super.onNewIntent(intent)
    }`;
const RECENT = 'intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0';
const FORGET = `if (savedInstanceState != null || ${RECENT}) intent.data = null`;

/**
 * When Android recreates the app's activity, it repeats the link that first started the app. `FORGET` drops that link,
 * or the app would follow it twice. A new link that brings the customer back arrives before React Native listens for
 * links, so `TAKE` stores it in the activity, where the app looks for a link when it starts.
 */
module.exports = (app) =>
  withMainActivity(app, (config) => {
    insertAfter(config.modResults, 'class MainActivity : ReactActivity() {', TAKE);
    // This has to come first in `onCreate`, before anything reads the link.
    insertAfter(config.modResults, 'override fun onCreate(savedInstanceState: Bundle?) {', FORGET);
    return config;
  });
