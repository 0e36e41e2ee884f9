/*
 * Writes a settings file in which every service has a key, so that native projects can be
 * generated and checked with everything linked. It starts from the general build and replaces what
 * a released app has of its own. The two Firebase files are written first, because the settings
 * name them by their paths.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import general from '../../builds/general.json';

const { app, environment } = general;

const iosServices = `<?xml version="1.0" encoding="UTF-8"?>
<plist version="1.0"><dict>
  <key>BUNDLE_ID</key><string>${app.iosBundleId}</string>
  <key>GOOGLE_APP_ID</key><string>1:1:ios:0</string>
</dict></plist>
`;

const androidServices = {
  project_info: { project_number: '1', project_id: 'dummy' },
  client: [{ client_info: { android_client_info: { package_name: app.androidPackageName } } }],
};

/** Writes the settings of an app as it is released: real hosts, and a key for every service. */
export function writeDummyBuild(folder: string) {
  mkdirSync(folder, { recursive: true });
  const write = (name: string, text: string) => {
    writeFileSync(path.join(folder, name), text);
    return path.join(folder, name);
  };
  const googleServices = {
    ios: write('GoogleService-Info.plist', iosServices),
    android: write('google-services.json', JSON.stringify(androidServices)),
  };
  const filled = Object.entries(environment).map(([name, value]) => [
    name,
    value.replace('localhost:8080', 'platform.example') || 'dummy',
  ]);
  return write(
    'dummy-keys.json',
    JSON.stringify({
      app: { ...app, buildNumber: 42, shortLinkHosts: ['app.links.example'], googleServices },
      environment: Object.fromEntries(filled),
    }),
  );
}
