/*
 * Keeps texts in Expo's SQLite key-value store. Each operation goes through one shared queue, and
 * a new one must do so as well.
 */
import { Storage } from 'expo-sqlite/kv-store';
import { createQueue } from '@/platform/queue';
import type { KeyValueStore } from './types';

/** A transaction runs on a second connection, and the database refuses whatever overlaps it. */
const inQueue = createQueue();

/**
 * Reads the names first and then their values. Both steps run in a single turn of the queue, so no
 * write from this store comes between them.
 */
async function getItems(prefix: string) {
  const keys = (await Storage.getAllKeysAsync()).filter((key) => key.startsWith(prefix));
  const items = await Storage.multiGet(keys);
  // An item without a value is left out, so the result holds only texts.
  return Object.fromEntries(items.filter((item): item is [string, string] => item[1] !== null));
}

export const keyValueStore: KeyValueStore = {
  getItem: (key) => inQueue(() => Storage.getItemAsync(key)),
  setItem: (key, value) => inQueue(() => Storage.setItemAsync(key, value)),
  removeItem: (key) => inQueue(() => Storage.removeItem(key)),
  getItems: (prefix) => inQueue(() => getItems(prefix)),
  setItems: (items) => inQueue(() => Storage.multiSet(Object.entries(items))),
  clear: () => inQueue(() => Storage.clear()),
};
