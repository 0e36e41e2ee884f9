const { withAppDelegate, withMainActivity } = require('expo/config-plugins');
const { rewrite } = require('./rewrite');

/**
 * Makes the native projects launch the root component under the name it is registered with.
 * @param {import('expo/config').ExpoConfig} config
 * @param {string} name
 */
function withRootComponentName(config, name) {
  const onAndroid = withMainActivity(config, (activity) => {
    rewrite(activity, /(getMainComponentName.*)".*"/, `$1"${name}"`);
    return activity;
  });
  return withAppDelegate(onAndroid, (delegate) => {
    // The scene asks the app's delegate for the name.
    rewrite(
      delegate,
      /(var window: UIWindow\?)(\n.*reactNativeFactoryModuleName.*)?/,
      `$1\n  let reactNativeFactoryModuleName = "${name}"`,
    );
    return delegate;
  });
}

module.exports = { withRootComponentName };
