/*
 * Tests that a launch link is followed once, by playing several runs of the app in one process.
 * Each run loads its modules afresh, while the map behind the mocked store lasts from run to run
 * like a phone's storage.
 */
import type { restartApp } from '@/platform/restart/index.native';
import type { Links } from './types';

jest.unmock('@/platform/links');
jest.unmock('@/platform/restart');
jest.mock('expo', () => ({ reloadAppAsync: async () => {} }));

const mockItems = new Map<string, string>();
jest.mock('@/platform/keyValueStore', () => ({
  keyValueStore: {
    getItem: async (key: string) => mockItems.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockItems.set(key, value),
    removeItem: async (key: string) => void mockItems.delete(key),
  },
}));
const LINK = 'tarvolo://?type=verifyUserDevice';

/** A run of the app on a phone: all that the next one has of it is on the device. */
function start(): { links: Links; restartApp: typeof restartApp } {
  // Empties the module registry, so the launch link kept by the last run is forgotten. It must
  // come before the requires below, which then load new copies, and before the spy, which has to
  // sit on the same Linking that they use.
  jest.resetModules();
  jest.spyOn(require('react-native').Linking, 'getInitialURL').mockResolvedValue(LINK);
  return { ...require('./index.native'), ...require('@/platform/restart/index.native') };
}

test('a link is followed when it starts the app, not again when the app restarts itself', async () => {
  const first = start();
  expect(await first.links.getInitialLink()).toBe(LINK);
  first.restartApp();
  // Lets the restart's pending promises settle, so its writes are in the store before the next run
  // reads it.
  await new Promise(setImmediate);

  const second = start();
  expect(await second.links.getInitialLink()).toBeNull();
  // Asked again, the same run must keep to its first answer.
  expect(await second.links.getInitialLink()).toBeNull();

  // A third run, without a restart before it, gets the link again: a restart counts for one run
  // only.
  expect(await start().links.getInitialLink()).toBe(LINK);
});
