const options = { apiKey: 'key', appId: '1:1:ios:0', messagingSenderId: '1', projectId: 'demo' };

/** The push that launched the app. The phone names it whenever it is asked, and tells of its tap. */
const launch = { messageId: 'launch', data: { type: 'personal' } };

/**
 * What a build with Firebase has besides: its app, its messages, and the system's permission.
 * Returns what the phone's settings call its pushes.
 */
export function installFirebase() {
  const {
    DeviceEventEmitter,
    NativeModules,
    Platform,
  }: typeof import('react-native') = require('react-native');
  // The library also takes in what it has for browsers, which Jest can't read.
  const bridge = '@react-native-firebase/app/dist/module/internal/nativeModule';
  jest.doMock(bridge, () => jest.requireActual(`${bridge}.${Platform.OS}`));

  const modules = {
    NativeRNFBTurboApp: {
      getConstants: () => ({
        NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options }],
        FIREBASE_RAW_JSON: '{}',
      }),
      eventsNotifyReady() {},
      eventsAddListener(name: string) {
        if (name !== 'messaging_notification_opened') return;
        setImmediate(() => DeviceEventEmitter.emit(`rnfb_${name}`, launch));
      },
      eventsRemoveListener() {},
    },
    NativeRNFBTurboUtils: {},
    NativeRNFBTurboMessaging: {
      getInitialNotification: async () => launch,
      getToken: async () => 'token-of-firebase',
      getAPNSToken: async () => 'token-of-apple',
    },
  };
  for (const [name, module] of Object.entries(modules)) {
    const value = { getConstants: () => ({}), addListener() {}, removeListeners() {}, ...module };
    Object.defineProperty(NativeModules, name, { value, configurable: true });
  }
  let granted = false;
  const channels: string[] = [];
  Object.assign(globalThis.expo.modules, {
    ExpoNotificationChannelManager: {
      setNotificationChannelAsync: async (_id: string, { name }: { name: string }) =>
        channels.push(name),
    },
    ExpoNotificationPermissionsModule: {
      getPermissionsAsync: async () => ({ granted, canAskAgain: true }),
      async requestPermissionsAsync() {
        granted = true;
        return { granted, canAskAgain: true };
      },
    },
  });
  return channels;
}
