const { withMainActivity } = require('expo/config-plugins');
const insertAfter = require('./insertAfter');

const TAKE = `override fun onNewIntent(intent: android.content.Intent) {
      setIntent(intent)
      super.onNewIntent(intent)
    }`;
const RECENT = 'intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0';
const FORGET = `if (savedInstanceState != null || ${RECENT}) intent.data = null`;

/**
 * When Android recreates the app's activity, it delivers the link of the first start a second time: that one is
 * dropped. The link that brings the customer back comes right after it, before React Native listens. So it becomes the
 * activity's own link, which the app reads as it starts.
 */
module.exports = (app) =>
  withMainActivity(app, (config) => {
    insertAfter(config.modResults, 'class MainActivity : ReactActivity() {', TAKE);
    // Before anything reads the link.
    insertAfter(config.modResults, 'override fun onCreate(savedInstanceState: Bundle?) {', FORGET);
    return config;
  });
