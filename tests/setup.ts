/*
 * Gives queries more time and swaps the platform modules for ones that live in memory or do
 * nothing. It must run before the app's modules load, since a module already loaded keeps the
 * imports it got.
 */
import { configure } from '@testing-library/react-native/build/config';
import mockSafeAreaContext from 'react-native-safe-area-context/jest/mock';

// A busy machine can need more than the library's one second to draw what an answer brings.
configure({ asyncUtilTimeout: 15_000 });

// Jest's Babel plugin lifts jest.mock above the imports and lets a factory use an outer variable
// only if its name begins with "mock", so that prefix must stay.
jest.mock('react-native-safe-area-context', () => mockSafeAreaContext);

// Device services, as a test finds them: an empty store in memory, a phone that is online.
jest.mock('@/platform/keyValueStore', () => require('./platform/keyValueStore'));
jest.mock('@/platform/secureItems', () => require('./platform/secureItems'));
// A test that imports this same file shares its instance with the app, which is how setConnected
// reaches the app's own watchers.
jest.mock('@/platform/network', () => require('./platform/network'));
jest.mock('@/platform/device', () => require('./platform/device'));
jest.mock('@/platform/links', () => require('./platform/links'));
jest.mock('@/platform/featureFlags', () => require('./platform/featureFlags'));
// Four names lead to one module here, so their calls land in a single heard list.
jest.mock('@/platform/analytics', () => require('./platform/telemetry'));
jest.mock('@/platform/productAnalytics', () => require('./platform/telemetry'));
jest.mock('@/platform/monitoring', () => require('./platform/telemetry'));
jest.mock('@/platform/eventCollector', () => require('./platform/telemetry'));
jest.mock('@/platform/randomBytes', () => require('./platform/randomBytes'));
jest.mock('@/platform/webView', () => require('./platform/webView'));
jest.mock('@/platform/files', () => require('./platform/files'));
jest.mock('@/platform/calendar', () => require('./platform/calendar'));
jest.mock('@/platform/cast', () => require('./platform/cast'));
jest.mock('@/platform/pictureChoice', () => require('./platform/pictureChoice'));
jest.mock('@/platform/push', () => require('./platform/push'));
jest.mock('@/platform/filePart', () => require('./platform/filePart'));
jest.mock('@/platform/appSettings', () => ({ openAppSettings: jest.fn() }));
jest.mock('@/platform/contacts', () => ({ addContact: jest.fn(async () => {}) }));
// The mock returns a function, so a caller that invokes the result doesn't fail.
jest.mock('@/platform/orientation', () => ({ lockUpright: jest.fn(() => () => {}) }));
jest.mock('@/platform/restart', () => ({ restartApp: jest.fn(async () => {}) }));
jest.mock('@/platform/crashReporting', () => ({
  crashReporting: {
    start: jest.fn(),
    setAttributes: jest.fn(async () => {}),
    recordError: jest.fn(),
  },
}));
