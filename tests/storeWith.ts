import { createAppStore } from '@/app/store/createAppStore';
import { STATE_RESTORED } from '@/foundation/store/actionTypes';
import { holdStore } from '@/foundation/store/storeHandle';
import type { RootState } from '@/foundation/store/types';

type Said = { [Name in keyof RootState]?: Partial<RootState[Name]> };

/** The app's whole store, running, with what a test says of its slices. */
export function storeWith(said: Said = {}) {
  const store = createAppStore();
  const state: Record<string, object> = store.getState();
  const slices = Object.entries(said).map(([name, slice]) => [name, { ...state[name], ...slice }]);
  store.dispatch({ type: STATE_RESTORED, payload: Object.fromEntries(slices) });
  holdStore(store);
  return store;
}
