import { inTable } from '@/platform/browserDatabase';
import type { KeyValueStore } from './types';

export const keyValueStore: KeyValueStore = {
  getItem: async (key) =>
    (await inTable<string>('plain', 'readonly', (items) => items.get(key))) ?? null,
  async setItem(key, value) {
    await inTable('plain', 'readwrite', (items) => items.put(value, key));
  },
  async removeItem(key) {
    await inTable('plain', 'readwrite', (items) => items.delete(key));
  },
  async getItems(prefix) {
    const found: Record<string, string> = {};
    await inTable('plain', 'readonly', (items) => {
      const range = IDBKeyRange.bound(prefix, `${prefix}\uffff`);
      const keys = items.getAllKeys(range);
      const values = items.getAll(range);
      values.onsuccess = () => {
        for (const [index, key] of keys.result.entries()) found[String(key)] = values.result[index];
      };
      return undefined;
    });
    return found;
  },
  async setItems(entries) {
    await inTable('plain', 'readwrite', (items) => {
      for (const [key, value] of Object.entries(entries)) items.put(value, key);
      return undefined;
    });
  },
  async clear() {
    await inTable('plain', 'readwrite', (items) => items.clear());
  },
};
