/*
 * Keeps texts in one table of the browser's database. A change is a list of entries for write: key
 * and value to set, a key alone to remove, the table alone to clear.
 */
import { read, readAll, write } from '@/platform/browserDatabase/items';
import type { KeyValueStore } from './types';

const table = 'plain';

export const keyValueStore: KeyValueStore = {
  // A missing item becomes null, as the type promises.
  getItem: async (key) => (await read<string>(table, key)) ?? null,
  setItem: (key, value) => write([{ table, key, value }]),
  removeItem: (key) => write([{ table, key }]),
  getItems: (prefix) => readAll<string>(table, prefix),
  setItems: (items) => write(Object.entries(items).map(([key, value]) => ({ table, key, value }))),
  clear: () => write([{ table }]),
};
