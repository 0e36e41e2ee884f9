import { useSyncExternalStore } from 'react';

/** A value that screens follow. What changes with every message stays out of the app's store. */
export type Cell<Value> = {
  get(): Value;
  set(value: Value): void;
  follow(listener: () => void): () => void;
  isFollowed(): boolean;
};

export function createCell<Value>(value: Value): Cell<Value> {
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    set(next) {
      if (next === value) return;
      value = next;
      for (const listener of [...listeners]) listener();
    },
    follow(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    isFollowed: () => listeners.size > 0,
  };
}

export const useCell = <Value>(cell: Cell<Value>) => useSyncExternalStore(cell.follow, cell.get);
