/*
 * Looks through the generated native projects for faults that would stop a build, a launch or a
 * service. Each check is a generator that gets the projects together with the build's settings,
 * searches their texts and lists, and yields a sentence for a fault; one that yields nothing has
 * passed. The checks share no state and don't depend on each other's order. Their caller gathers
 * the sentences of all of them and stops with the whole list if there are any.
 */
import { readdirSync } from 'node:fs';
import { type Check, iosSourcesIn, type Projects, read } from './projects';

function* gradleKnowsEveryCall({ android }: Projects) {
  for (const { name, folder } of android.libraries) {
    // A library may write its build file in Groovy or in Kotlin, so both names are searched.
    const script = read(folder, 'build.gradle') + read(folder, 'build.gradle.kts');
    // The set names a call once per library, however often it occurs; without a match it is made
    // from null and is empty.
    for (const call of new Set(script.match(/\bjcenter\(\)|\.destinationDir\b/g))) {
      yield `${name} uses ${call}, which Gradle 9 has removed.`;
    }
  }
}

function* servicesAreLinkedByTheirKeys({ app, environment, ...projects }: Projects) {
  for (const platform of ['ios', 'android'] as const) {
    // Any truthy value counts as a key. Maps on iOS have true in its place, so there they must be
    // linked in every build.
    const keys = {
      '@react-native-firebase/app': app.googleServices,
      '@react-native-firebase/analytics': app.googleServices,
      '@react-native-firebase/crashlytics': app.googleServices,
      '@react-native-firebase/messaging': app.googleServices,
      '@instana/react-native-agent': environment.instanaAppKey,
      'mixpanel-react-native': environment.mixpanelToken,
      'react-native-maps': platform === 'ios' || environment.googleMapsApiKey,
    };
    for (const [service, key] of Object.entries(keys)) {
      const isLinked = projects[platform].libraries.some(({ name }) => name === service);
      if (isLinked && !key) yield `${service} is linked on ${platform} without its key.`;
      if (key && !isLinked) yield `${service} has its key, but is not linked on ${platform}.`;
    }
  }
}

function* firebaseCanBuild({ ios, android }: Projects) {
  if (!ios.libraries.some(({ name }) => name.startsWith('@react-native-firebase/'))) return;
  // The anchor to the start of the line passes over a setting that is commented out.
  if (!/^\s*\$RNFirebaseDisableSPM = true/m.test(ios.podfile)) {
    yield 'Firebase comes by Swift Package Manager, with which "pod install" stops.';
  }
  if (!ios.googleServices || !android.googleServices) yield 'Firebase lacks its services files.';
  if (!ios.delegate.includes('FirebaseApp.configure()')) yield 'iOS never starts Firebase.';
  if (!android.gradle.includes('com.google.firebase.crashlytics')) {
    yield 'Android lacks the Gradle plugin of Crashlytics, and would die at launch.';
  }
}

/** Of these pods Expo knows by itself that they can't be frameworks. */
const KNOWN_TO_EXPO =
  /\.dependency\s+'React-Core'|install_modules_dependencies\(s\)|'ExpoModulesCore'/;

function* onlyFrameworksAreBuiltAsSuch({ app, ios }: Projects) {
  const hasFrameworks = 'ios.useFrameworks' in ios.podSettings;
  // Both directions are faults: frameworks without Firebase, and Firebase without frameworks.
  if (hasFrameworks !== Boolean(app.googleServices)) {
    yield 'iOS builds its pods as frameworks for Firebase, and only for that.';
  }
  if (!hasFrameworks) return;
  for (const { folder } of ios.libraries) {
    for (const file of readdirSync(folder).filter((name) => name.endsWith('.podspec'))) {
      const pod = file.replace('.podspec', '');
      // Podspecs may quote with either sign, while the pattern knows single quotes only.
      if (KNOWN_TO_EXPO.test(read(folder, file).replaceAll('"', "'"))) continue;
      if (!iosSourcesIn(folder).includes('#import <React/')) continue;
      // The quotes are part of what is sought, so that a pod called RNFB doesn't pass because
      // RNFBApp is listed.
      if (ios.podSettings['ios.forceStaticLinking'].includes(`"${pod}"`)) continue;
      yield `${pod} includes React's headers, which a framework can't: name it in forceStaticLinking.`;
    }
  }
}

/** Firebase's library declares these too, and Gradle can't merge two that differ. */
const FIREBASE_OWN = ['default_notification_channel_id', 'default_notification_color'];

function* pushesCanArrive({ app, ios, android }: Projects) {
  if (!app.googleServices) return;
  if (!ios.entitlements.includes('aps-environment')) yield 'iOS may not receive pushes.';
  if (!android.manifest.includes('default_notification_icon')) {
    yield "Android has no picture for notifications, and shows the app's as a white square.";
  }
  for (const name of FIREBASE_OWN) {
    if (android.manifest.includes(name)) yield `Android's manifest and Firebase both set ${name}.`;
  }
}

function* shellsLaunchTheApp({ ios, android }: Projects) {
  const hasScene = ios.info.includes('<key>UIApplicationSceneManifest</key>');
  if (!hasScene || !ios.delegate.includes('ExpoReactNativeFactoryProvider')) {
    yield 'iOS lacks the scene life cycle: built with Xcode 27, the app dies at launch.';
  }
  const registered = read('src/app/index.ts').match(/startRootComponent\(\s*'(\w+)'/)?.[1];
  // Without a name of its own, the iOS delegate counts as launching "main". A name not found on
  // Android stays undefined, and is reported beside a registered one like any wrong name.
  const launched = {
    iOS: ios.delegate.match(/reactNativeFactoryModuleName = "(\w+)"/)?.[1] ?? 'main',
    Android: android.activity.match(/getMainComponentName.*"(\w+)"/)?.[1],
  };
  for (const [system, name] of Object.entries(launched)) {
    if (name !== registered) yield `${system} launches "${name}", not "${registered}".`;
  }
}

function* shortLinksReachTheApp({ app, ios, android }: Projects) {
  for (const host of app.shortLinkHosts) {
    if (!ios.entitlements.includes(`applinks:${host}`)) yield `iOS doesn't claim ${host}.`;
    if (!android.manifest.includes(`host="${host}"`)) yield `Android doesn't claim ${host}.`;
  }
}

function* buildIsNumbered({ app: { buildNumber }, ios, android }: Projects) {
  const numbers = [
    ios.info.match(/CFBundleVersion<\/key>\s*<string>(\d+)/)?.[1],
    android.gradle.match(/versionCode (\d+)/)?.[1],
  ];
  // The numbers are found as text, so 42 is compared as "42"; a project without one gives
  // undefined and is reported too.
  if (numbers.some((number) => number !== String(buildNumber))) {
    yield `The projects don't carry the build number of the settings, ${buildNumber}.`;
  }
}

function* storesHaveNothingToAsk({ app, ios }: Projects) {
  if (!ios.info.includes('ITSAppUsesNonExemptEncryption')) {
    yield 'The App Store would ask about encryption at each upload.';
  }
  if (
    app.googleServices &&
    !ios.podfile.includes('$RNFirebaseAnalyticsWithoutAdIdSupport = true')
  ) {
    yield "Analytics brings Apple's advertising id, for which the app would have to ask.";
  }
}

/**
 * A new check must be added here to run; its place decides where its faults stand in the message.
 */
export const buildChecks: Check[] = [
  gradleKnowsEveryCall,
  servicesAreLinkedByTheirKeys,
  firebaseCanBuild,
  onlyFrameworksAreBuiltAsSuch,
  pushesCanArrive,
  shellsLaunchTheApp,
  shortLinksReachTheApp,
  buildIsNumbered,
  storesHaveNothingToAsk,
];
