const { withMainActivity } = require('expo/config-plugins');
const { rewrite } = require('./rewrite');

const beforeCreation = `  /** The app asks the activity what launched it. By itself, that would name the first link for ever. */
  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
  }

`;

const atCreation = `
    // What the system restores, or kept among the recent apps, was followed when it came.
    val isOld = savedInstanceState != null ||
      (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isOld) setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))
`;

/**
 * Lets an Android app that the system had ended follow the link or push that wakes it, and no
 * earlier one.
 * @param {import('expo/config').ExpoConfig} config
 */
const withNewestIntent = (config) =>
  withMainActivity(config, (activity) => {
    const creation = /^ *override fun onCreate\(savedInstanceState: Bundle\?\) \{\n/m;
    rewrite(activity, creation, `${beforeCreation}$&${atCreation.slice(1)}`);
    return activity;
  });

module.exports = { withNewestIntent };
