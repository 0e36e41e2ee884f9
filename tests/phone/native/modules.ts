import type { Run } from '../run';
import { casting } from './casting';
import { dialogs } from './dialogs';
import { networking } from './networking';
import { sockets } from './sockets';
import { sqlite } from './sqlite';

/** What of a phone outlasts a run of the app. */
export type Device = {
  folder: string;
  secrets: Map<string, { username: string; password: string }>;
  isOnline: boolean;
  /** The launch picture lies over whatever the app draws. */
  isCovered: boolean;
  /** What was added to the phone's calendar, and the contacts for which its form opened. */
  calendar: object[];
  contacts: Record<string, unknown>[];
  /** The ways in which it was told to keep its screen. */
  turns: number[];
  /** What went wrong, whether the app let it show or not. */
  faults: unknown[];
};

type Item = { service: string };

/** Expo's set-up for tests puts it aside. */
const nodeFetch: typeof fetch = Reflect.get(globalThis, 'originalfetch') ?? fetch;

const SCREEN = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, left: 0, right: 0, bottom: 34 },
};

/**
 * What the phone's native code answers. The outside services are missing, as in a build without
 * their keys: an adapter that loads one of them fails here as it would there.
 */
export function installNativeModules(run: Run, device: Device) {
  const {
    DeviceEventEmitter,
    NativeModules,
    Platform,
    UIManager,
  }: typeof import('react-native') = require('react-native');
  const { secrets } = device;
  device.isCovered = true;

  const ofReactNative = {
    Networking: networking(run, () => device.isOnline),
    WebSocketModule: sockets(run, () => device.isOnline),
    RNKeychainManager: {
      getGenericPasswordForOptions: ({ service }: Item) =>
        run.answer(() => secrets.get(service) ?? false),
      setGenericPasswordForOptions: ({ service }: Item, username: string, password: string) =>
        run.answer(() => secrets.set(service, { username, password }) && { service }),
      resetGenericPasswordForOptions: ({ service }: Item) =>
        run.answer(() => secrets.delete(service)),
    },
    RNDeviceInfo: {
      model: 'Phone',
      brand: 'Maker',
      systemName: Platform.OS,
      systemVersion: '16',
      appVersion: '2.0.0',
      buildNumber: '1',
      bundleId: 'com.tarvolo.client',
      getUniqueIdSync: () => 'a1b2c3d4e5f60718',
      isEmulatorSync: () => false,
      getUserAgent: () => run.answer(() => 'Phone'),
    },
    RNCNetInfo: {
      configure() {},
      getCurrentState: () =>
        run.answer(() => ({
          type: device.isOnline ? 'wifi' : 'none',
          isConnected: device.isOnline,
          isInternetReachable: device.isOnline,
          details: {},
        })),
    },
    PlayInstallReferrer: {
      getInstallReferrerInfo: () =>
        run.answer(() =>
          DeviceEventEmitter.emit('play_install_referrer_value', { installReferrer: 'organic' }),
        ),
    },
    ...casting(run),
    RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: SCREEN }) },
    // These only have to be there.
    FileViewerTurbo: {},
    RNCDatePicker: {},
    RNCMaterialDatePicker: {},
    RNCMaterialTimePicker: {},
    RNCTimePicker: {},
    RNCWebViewModule: {},
    RNSModule: {},
    ...(Platform.OS === 'ios' && { RNMapsAirModule: {} }),
  };
  for (const [name, module] of Object.entries(ofReactNative)) {
    const value = { getConstants: () => ({}), addListener() {}, removeListeners() {}, ...module };
    Object.defineProperty(NativeModules, name, { value, configurable: true });
  }

  Object.assign(globalThis.expo.modules, dialogs(run, device), {
    ExpoSQLite: sqlite(run, device.folder, (error) => device.faults.push(error)),
    ExpoSplashScreen: {
      preventAutoHideAsync: () => run.answer(() => true),
      hide() {
        device.isCovered = false;
      },
    },
    ExpoImage: {
      prefetch: () => run.answer(() => true),
      loadAsync: () => run.answer(() => ({ width: 320, height: 240, release() {} })),
    },
  });

  // Jest's preset takes it for a guest in Expo's own app, where some libraries do nothing.
  jest.doMock('expo/src/environment/ExpoGo', () => ({ isRunningInExpoGo: () => false }));
  // The preset's own clipboard is empty. On a phone it holds words that the app has no reason to read.
  jest.doMock('expo-clipboard/build/ExpoClipboard', () => ({
    hasUrlAsync: () => run.answer(() => false),
    getStringAsync: () =>
      run.answer(() => device.faults.push('It asked for the clipboard') && 'My PIN is 1234'),
  }));
  jest.mocked(UIManager.getViewManagerConfig).mockReturnValue({ Commands: {} });
  // A long list draws as many rows as it measures room for.
  jest.doMock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: () => SCREEN.frame,
    measureFirstChildLayout: () => SCREEN.frame,
    measureItemLayout: () => ({ ...SCREEN.frame, height: 100 }),
  }));

  // Expo's own `fetch` is native through and through.
  jest.doMock('expo/src/winter/fetch', () => ({
    async fetch(...call: Parameters<typeof fetch>) {
      if (!device.isOnline) throw new TypeError('The phone is offline');
      const answer = await nodeFetch(...call);
      return run.answer(() => answer);
    },
  }));

  // A phone's runtime installs these.
  Object.assign(globalThis, {
    XMLHttpRequest: jest.requireActual('react-native/Libraries/Network/XMLHttpRequest').default,
    FormData: jest.requireActual('react-native/Libraries/Network/FormData').default,
    WebSocket: jest.requireActual('react-native/Libraries/WebSocket/WebSocket').default,
  });
}
