import { Storage } from 'expo-sqlite/kv-store';
import { takingTurns } from '@/platform/takingTurns';
import type { KeyValueStore } from './types';

/** A transaction runs on a second connection, and the database refuses whatever overlaps it. */
const inTurn = takingTurns();

async function getItems(prefix: string) {
  const keys = (await Storage.getAllKeysAsync()).filter((key) => key.startsWith(prefix));
  const items = await Storage.multiGet(keys);
  return Object.fromEntries(items.filter((item): item is [string, string] => item[1] !== null));
}

export const keyValueStore: KeyValueStore = {
  getItem: (key) => inTurn(() => Storage.getItemAsync(key)),
  setItem: (key, value) => inTurn(() => Storage.setItemAsync(key, value)),
  removeItem: (key) => inTurn(() => Storage.removeItem(key)),
  getItems: (prefix) => inTurn(() => getItems(prefix)),
  setItems: (items) => inTurn(() => Storage.multiSet(Object.entries(items))),
  clear: () => inTurn(() => Storage.clear()),
};
