import { type Check, iosSourcesIn, type Projects, read } from './projects';

/** What the app may ask of Android, and why. Any other permission is blocked in app.config.ts. */
const ANDROID_USES: Record<string, string> = {
  INTERNET: 'The platform is there.',
  ACCESS_NETWORK_STATE: 'The app says when it is offline.',
  ACCESS_WIFI_STATE: 'The record of a failed call tells how strong the signal was.',
  CAMERA: 'It takes the profile picture.',
  READ_CALENDAR: 'The system grants it only together with the next one.',
  WRITE_CALENDAR: 'Sessions are added to the calendar.',
  POST_NOTIFICATIONS: 'Pushes show as notifications.',
  WAKE_LOCK: 'Firebase finishes sending.',
  WRITE_EXTERNAL_STORAGE: 'Up to Android 9, a web page needs it to hand over a download.',
};

/**
 * The calls with which iOS ends an app that lacks the text. A web view makes them for a page's
 * upload field, and the share sheet for "Save Image".
 */
const IOS_QUESTIONS: Record<string, RegExp> = {
  NSCameraUsageDescription: /AVCaptureDevice[. ]requestAccess|WKWebViewConfiguration/,
  NSMicrophoneUsageDescription: /requestRecordPermission|WKWebViewConfiguration/,
  NSPhotoLibraryAddUsageDescription: /UIActivityViewController|WKWebViewConfiguration/,
  NSPhotoLibraryUsageDescription: /PHPhotoLibrary[. ]requestAuthorization/,
  NSContactsUsageDescription: /requestAccess\(for: \.contacts|ForEntityType:CNEntityTypeContacts/,
  NSCalendarsFullAccessUsageDescription: /requestFullAccessToEvents/,
  NSLocationWhenInUseUsageDescription: /requestWhenInUseAuthorization/,
  NSUserTrackingUsageDescription: /requestTrackingAuthorization/,
};

const permissionsIn = (manifest: string) =>
  (manifest.match(/<uses-permission[^>]*>/g) ?? []).map((entry) => ({
    name: entry.match(/android:name="[^"]*?(\w+)"/)?.[1] ?? entry,
    isBlocked: entry.includes('tools:node="remove"'),
  }));

/** Sees the libraries' own manifests, not those of what Gradle fetches for them. */
function* androidAsksForWhatItUses({ android }: Projects) {
  const asked = [
    android.manifest,
    ...android.libraries.map(({ folder }) => read(folder, 'src/main/AndroidManifest.xml')),
  ].flatMap(permissionsIn);
  const blocked = new Set(asked.filter(({ isBlocked }) => isBlocked).map(({ name }) => name));
  for (const name of new Set(asked.map(({ name }) => name))) {
    if (blocked.has(name) || ANDROID_USES[name]) continue;
    yield `Android asks for ${name}: say why in scripts/phones/permissions.ts, or block it.`;
  }
}

function* iosSaysWhyItAsks({ ios }: Projects) {
  const entries = ios.info.matchAll(/<key>(\w+UsageDescription)<\/key>\s*<string\/?>([^<]*)/g);
  const texts = new Map([...entries].map(([, key, text]) => [key, text.trim()]));
  for (const [key, text] of texts) {
    // "Allow $(PRODUCT_NAME) to …" is what a library's plugin writes when it is given no text.
    if (!text || text.startsWith('Allow $(PRODUCT_NAME)')) yield `${key} has no text of ours.`;
  }
  for (const { name, folder } of ios.libraries) {
    const sources = iosSourcesIn(folder);
    for (const [key, question] of Object.entries(IOS_QUESTIONS)) {
      if (question.test(sources) && !texts.has(key)) yield `${name} needs the text ${key}.`;
    }
  }
}

export const permissionChecks: Check[] = [androidAsksForWhatItUses, iosSaysWhyItAsks];
