import { setupListeners } from '@reduxjs/toolkit/query/react';
import { createAppStore } from '@/app/store/createAppStore';
import type { AppStore } from '@/app/store/types';
import { listenHandler } from '@/foundation/connection/listenHandler';
import { getStore, holdStore } from '@/foundation/store/storeHandle';

/** The one store of the app, made on the first call. */
export function initStore(): AppStore {
  const held = getStore();
  if (held) return held;
  const store = createAppStore();
  holdStore(store);
  setupListeners(store.dispatch, listenHandler);
  return store;
}
