const { withAndroidFiles } = require('./androidFiles');

const manifest = `<manifest xmlns:android="http://schemas.android.com/apk/res/android">
  <application android:networkSecurityConfig="@xml/network_security_config"/>
</manifest>
`;

const rules = `<network-security-config>
  <domain-config cleartextTrafficPermitted="true">
    <domain includeSubdomains="false">localhost</domain>
    <domain includeSubdomains="false">127.0.0.1</domain>
  </domain-config>
</network-security-config>
`;

/**
 * Lets an Android release speak plain HTTP with the device itself, and with nobody else.
 * Debug builds may do so with anybody, as they must to reach the bundler.
 * @param {import('expo/config').ExpoConfig} config
 */
const withLoopbackClearText = (config) =>
  withAndroidFiles(config, {
    'release/AndroidManifest.xml': manifest,
    'release/res/xml/network_security_config.xml': rules,
  });

module.exports = { withLoopbackClearText };
