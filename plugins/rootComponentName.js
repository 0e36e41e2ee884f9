const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** Replaces the one place where a native shell names the component that it launches. */
function rename(contents, place, name) {
  if (!place.test(contents)) throw new Error(`The native project has no ${place} to rename.`);
  return contents.replace(place, (found) => found.replace('"main"', `"${name}"`));
}

/**
 * Makes the native projects launch the root component under the name it is registered with.
 * @param {import('expo/config').ExpoConfig} config
 * @param {string} name
 */
function withRootComponentName(config, name) {
  const onAndroid = withMainActivity(config, (activity) => {
    const { modResults } = activity;
    modResults.contents = rename(modResults.contents, /getMainComponentName.*"main"/, name);
    return activity;
  });
  return withAppDelegate(onAndroid, (delegate) => {
    const { modResults } = delegate;
    modResults.contents = rename(modResults.contents, /withModuleName: "main"/, name);
    return delegate;
  });
}

module.exports = { withRootComponentName };
