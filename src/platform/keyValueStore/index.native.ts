import { Storage } from 'expo-sqlite/kv-store';
import type { KeyValueStore } from './types';

let last: Promise<unknown> = Promise.resolve();

/** The database refuses a transaction while another one is open. */
function inTurn(write: () => Promise<void>) {
  const writing = last.then(write);
  last = writing.catch(() => {});
  return writing;
}

export const keyValueStore: KeyValueStore = {
  getItem: (key) => Storage.getItemAsync(key),
  setItem: (key, value) => Storage.setItemAsync(key, value),
  removeItem: (key) => Storage.removeItem(key),
  async getItems(prefix) {
    const keys = (await Storage.getAllKeysAsync()).filter((key) => key.startsWith(prefix));
    const items = await Storage.multiGet(keys);
    return Object.fromEntries(items.filter((item): item is [string, string] => item[1] !== null));
  },
  setItems: (items) => inTurn(() => Storage.multiSet(Object.entries(items))),
  clear: () => Storage.clear(),
};
