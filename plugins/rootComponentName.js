const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** Rewrites one place of a native shell. A template that has lost the place is an error. */
function rewrite({ modResults }, place, text) {
  if (!place.test(modResults.contents)) throw new Error(`The native project has no ${place}.`);
  modResults.contents = modResults.contents.replace(place, text);
}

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
