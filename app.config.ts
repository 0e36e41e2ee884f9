import { readFileSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { withRootComponentName } from './plugins/rootComponentName';
import { buildFile } from './scripts/build-file';

const { app, environment } = JSON.parse(readFileSync(buildFile(), 'utf8'));
const images = './src/assets/images';
const background = '#F8F7F3';

/** Apps whose presence the app asks for, to open a person's profile there. */
const SOCIAL_APPS = ['twitter', 'linkedin'];
const toIntent = (scheme: string) => ({ action: 'VIEW', data: { scheme } });

const config: ExpoConfig = {
  name: app.name,
  slug: app.slug,
  version: app.version,
  icon: `${images}/icon.png`,
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  scheme: 'tarvolo',
  platforms: ['ios', 'android', 'web'],
  ios: {
    bundleIdentifier: app.iosBundleId,
    supportsTablet: true,
    googleServicesFile: app.googleServices?.ios,
    infoPlist: { LSApplicationQueriesSchemes: SOCIAL_APPS },
  },
  android: {
    googleServicesFile: app.googleServices?.android,
    package: app.androidPackageName,
    adaptiveIcon: { foregroundImage: `${images}/adaptive-icon.png`, backgroundColor: background },
  },
  web: { bundler: 'metro', output: 'single', favicon: `${images}/favicon.png` },
  plugins: [
    'expo-font',
    'expo-sqlite',
    ['react-native-file-viewer-turbo', { mimeTypes: ['*/*'] }], // else Android hides the viewers
    [
      'expo-build-properties',
      {
        ios: { useFrameworks: 'static' }, // the Firebase libraries build in no other way
        android: { manifestQueries: { intent: SOCIAL_APPS.map(toIntent) } },
      },
    ],
    ['react-native-maps', { androidGoogleMapsApiKey: environment.googleMapsApiKey }],
    ...(app.googleServices
      ? ['@react-native-firebase/app', '@react-native-firebase/crashlytics']
      : []),
  ],
};

export default withRootComponentName(config, 'tarvolo_rn');
