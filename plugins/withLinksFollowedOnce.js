const { withMainActivity } = require('expo/config-plugins');
const insertAfter = require('./insertAfter');

const TAKE = `override fun onNewIntent(intent: android.content.Intent) {
      setIntent(intent)
      super.onNewIntent(intent)
    }`;
const RECENT = 'intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0';
const FORGET = `if (savedInstanceState != null || ${RECENT}) intent.data = null`;

/**
 * Android keeps the link that a window was first opened with, and gives it to the app again each time it makes that
 * window anew. The link that brings the customer back comes just after that, when React Native doesn't listen yet: it has
 * to become the window's own.
 */
module.exports = (app) =>
  withMainActivity(app, (config) => {
    insertAfter(config.modResults, 'class MainActivity : ReactActivity() {', TAKE);
    // Before anything reads the link.
    insertAfter(config.modResults, 'override fun onCreate(savedInstanceState: Bundle?) {', FORGET);
    return config;
  });
