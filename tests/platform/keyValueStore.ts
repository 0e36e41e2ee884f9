/*
 * Keeps strings in one Map behind async methods, so they last as long as this module's instance.
 */
import type { KeyValueStore } from '@/platform/keyValueStore/types';

const items = new Map<string, string>();

export const keyValueStore: KeyValueStore = {
  // Null means a missing key; a stored empty string comes back as it is.
  getItem: async (key) => items.get(key) ?? null,
  setItem: async (key, value) => void items.set(key, value),
  removeItem: async (key) => void items.delete(key),
  getItems: async (prefix) =>
    Object.fromEntries([...items].filter(([key]) => key.startsWith(prefix))),
  setItems: async (entries) => {
    for (const [key, value] of Object.entries(entries)) items.set(key, value);
  },
  clear: async () => items.clear(),
};
