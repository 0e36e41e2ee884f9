const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');
const { withAndroidFiles } = require('./androidFiles');

const rules = `<data-extraction-rules>
  <device-transfer>
    <exclude domain="root" path="."/>
    <exclude domain="file" path="."/>
    <exclude domain="database" path="."/>
    <exclude domain="sharedpref" path="."/>
  </device-transfer>
</data-extraction-rules>
`;

/**
 * Keeps the app's data on its Android phone: the key to the secrets among them can't leave it.
 * From Android 12 on, the move to a new phone ignores `allowBackup` and needs rules of its own.
 * @param {import('expo/config').ExpoConfig} config
 */
const withoutBackup = (config) => {
  const android = { ...config.android, allowBackup: false };
  const withRules = withAndroidFiles(
    { ...config, android },
    { 'main/res/xml/no_transfer.xml': rules },
  );
  return withAndroidManifest(withRules, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    application.$['android:dataExtractionRules'] = '@xml/no_transfer';
    return manifest;
  });
};

module.exports = { withoutBackup };
