// Which native libraries the build that APP_BUILD names is linked with. CocoaPods and Gradle ask.
const { AGENT, MENDED_AGENT } = require('./plugins/monitoringAgent');
const { buildFile } = require('./scripts/build-file');

const { app, environment } = require(buildFile());

const unlinked = { platforms: { ios: null, android: null } };
const onlyWith = (key, linked = {}) => (key ? linked : unlinked);

/** A service without a key is not linked, and its adapter in src/platform must not load it. */
module.exports = {
  dependencies: {
    '@react-native-firebase/app': onlyWith(app.googleServices),
    '@react-native-firebase/analytics': onlyWith(app.googleServices),
    '@react-native-firebase/crashlytics': onlyWith(app.googleServices),
    '@react-native-firebase/messaging': onlyWith(app.googleServices),
    'mixpanel-react-native': onlyWith(environment.mixpanelToken),
    [AGENT]: onlyWith(environment.instanaAppKey, {
      platforms: { android: { sourceDir: `../../../android/${MENDED_AGENT}` } },
    }),
    // Apple's maps need no key.
    'react-native-maps': environment.googleMapsApiKey ? {} : { platforms: { android: null } },
  },
};
