import { keyValueStore } from '@/platform/keyValueStore';
import type { KeyValueStore } from '@/platform/keyValueStore/types';

let gate: Promise<void> | undefined;

/**
 * From now on writes wait until the returned function is called, so that nothing lands behind
 * a wipe that a restart follows.
 */
export function holdWrites() {
  let open = () => {};
  gate = new Promise<void>((resolve) => {
    open = resolve;
  });
  return () => {
    gate = undefined;
    open();
  };
}

/** Resolves when writes may go on. */
export const whenWritesGoOn = async () => gate;

/** The plain key-value store, as all code but a wipe uses it. */
export const plainStore: KeyValueStore = {
  ...keyValueStore,
  async setItem(key, value) {
    if (gate) await gate;
    await keyValueStore.setItem(key, value);
  },
  async setItems(items) {
    if (gate) await gate;
    await keyValueStore.setItems(items);
  },
};
