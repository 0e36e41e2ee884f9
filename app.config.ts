import { readFileSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { fonts } from './plugins/fonts';
import { withLoopbackClearText } from './plugins/loopbackClearText';
import { withMendedAgent } from './plugins/monitoringAgent';
import { withNewestIntent } from './plugins/newestIntent';
import { withoutBackup } from './plugins/noBackup';
import { withRootComponentName } from './plugins/rootComponentName';
import { buildFile } from './scripts/build-file';

const { app, environment } = JSON.parse(readFileSync(buildFile(), 'utf8'));
const { images = './src/assets/images', background = '#F8F7F3' } = app;

/** Links of profiles and web pages. Unless named here, the system denies that any app opens them. */
const OUTSIDE_SCHEMES = ['twitter', 'linkedin', 'mailto', 'sms', 'tel'];
const toIntent = (scheme: string) => ({ action: 'VIEW', data: { scheme } });

/** What the system's questions say. An upload field of a web page and "Save Image" lead to some. */
const TEXTS = {
  camera: 'The camera takes your profile picture, and photos and videos that you choose to upload.',
  microphone: 'The microphone records the sound of your videos.',
  photos: 'You choose your profile picture from your photos.',
  savedPictures: 'The pictures that you choose to save go to your photos.',
  calendar: 'The sessions that you choose are added to your calendar.',
  contacts: 'The people that you choose are added to your contacts.',
  localNetwork: 'The app looks for TVs nearby that can show the videos of a session.',
};

/** What the template and the libraries ask for, and the app has no use for. */
const UNUSED_PERMISSIONS = [
  'android.permission.ACCESS_ADSERVICES_AD_ID',
  'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
  'android.permission.READ_CONTACTS', // the form for a new contact needs none
  'android.permission.READ_EXTERNAL_STORAGE',
  'android.permission.RECEIVE_BOOT_COMPLETED',
  'android.permission.RECORD_AUDIO',
  'android.permission.SYSTEM_ALERT_WINDOW',
  'android.permission.USE_BIOMETRIC',
  'android.permission.USE_FINGERPRINT',
  'android.permission.VIBRATE',
  'android.permission.WRITE_CONTACTS',
  'com.google.android.gms.permission.AD_ID',
];

/** Each must serve the files with which it vouches for the app, below `/.well-known/`. */
const shortLinkHosts: string[] = app.shortLinkHosts;

/** Firebase's pods need frameworks. Pods that include React's headers can't be any. */
const frameworks = {
  useFrameworks: 'static',
  // Expo finds all others by itself.
  forceStaticLinking: ['react-native-google-cast', 'react-native-maps'],
};

const firebase: ExpoConfig['plugins'] = [
  ['@react-native-firebase/app', { ios: { disableSPM: true } }], // it can't make static frameworks
  ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
  '@react-native-firebase/crashlytics',
  [
    'expo-notifications',
    // A colour or a channel would stand in the manifest beside those of Firebase, and stop Gradle:
    // firebase.json names the channel.
    {
      icon: `${images}/notification-icon.png`,
      mode: app.developmentMode ? 'development' : 'production',
    },
  ],
];

let config: ExpoConfig = {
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
    buildNumber: String(app.buildNumber),
    supportsTablet: true,
    config: { usesNonExemptEncryption: false }, // else the store asks at each upload
    googleServicesFile: app.googleServices?.ios,
    infoPlist: {
      LSApplicationQueriesSchemes: OUTSIDE_SCHEMES,
      NSCalendarsFullAccessUsageDescription: TEXTS.calendar, // the library's code could ask for it
      NSLocalNetworkUsageDescription: TEXTS.localNetwork,
      NSPhotoLibraryAddUsageDescription: TEXTS.savedPictures,
    },
    // Even an empty list would need a signing team, for the simulator too.
    associatedDomains: shortLinkHosts.length
      ? shortLinkHosts.map((host) => `applinks:${host}`)
      : undefined,
  },
  android: {
    googleServicesFile: app.googleServices?.android,
    package: app.androidPackageName,
    versionCode: app.buildNumber,
    adaptiveIcon: { foregroundImage: `${images}/adaptive-icon.png`, backgroundColor: background },
    blockedPermissions: UNUSED_PERMISSIONS,
    intentFilters: shortLinkHosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: { scheme: 'https', host },
    })),
  },
  web: { bundler: 'metro', output: 'single', favicon: `${images}/favicon.png` },
  plugins: [
    ['expo-font', fonts],
    'expo-sqlite',
    [
      'expo-splash-screen',
      {
        image: `${images}/splash-icon.png`,
        imageWidth: 160,
        backgroundColor: background,
        dark: { backgroundColor: app.backgroundDarkmode },
      },
    ],
    ['react-native-file-viewer-turbo', { mimeTypes: ['*/*'] }], // else Android hides the viewers
    [
      'expo-build-properties',
      {
        ios: {
          ...(app.googleServices && frameworks),
          enableSceneSupport: true, // without it, an app built with Xcode 27 dies at launch
        },
        android: { manifestQueries: { intent: OUTSIDE_SCHEMES.map(toIntent) } },
      },
    ],
    [
      'expo-image-picker',
      {
        cameraPermission: TEXTS.camera,
        microphonePermission: TEXTS.microphone,
        photosPermission: TEXTS.photos,
      },
    ],
    [
      'expo-calendar',
      {
        writeOnlyAccess: true,
        writeOnlyCalendarPermission: TEXTS.calendar,
        calendarPermission: TEXTS.calendar, // before iOS 17, there is no smaller one
        remindersPermission: false,
      },
    ],
    ['expo-contacts', { contactsPermission: TEXTS.contacts }],
    [
      'react-native-google-cast',
      // Android has the full-screen remote control only when told, and any version unless given one.
      { expandedController: true, androidPlayServicesCastFrameworkVersion: '21.5.0' },
    ],
    ['react-native-maps', { androidGoogleMapsApiKey: environment.googleMapsApiKey }],
    ...(app.googleServices ? firebase : []),
  ],
};

config = withNewestIntent(withoutBackup(withRootComponentName(config, 'tarvolo_rn')));
if (environment.instanaAppKey) config = withMendedAgent(config);
if (/^(localhost|127\.0\.0\.1)(:|$)/.test(environment.serverName)) {
  config = withLoopbackClearText(config);
}

export default config;
