import { setTimeout as wait } from 'node:timers/promises';
import { createAppStore } from '@/app/store/createAppStore';
import { queryServices } from '@/app/store/queryServices';
import type { AppStore } from '@/app/store/types';
import { STATE_RESTORED } from '@/foundation/store/actionTypes';
import { holdStore } from '@/foundation/store/storeHandle';
import type { RootState } from '@/foundation/store/types';

type Said = { [Name in keyof RootState]?: Partial<RootState[Name]> };

const stores: AppStore[] = [];

/** Milliseconds within which the store tells its listeners of an answer. */
const FRAME = 20;

// A cached answer has a timer that lets it go after a day, and Jest would wait for that.
afterAll(async () => {
  for (const store of stores) {
    for (const { util } of queryServices) store.dispatch(util.resetApiState());
  }
  await wait(FRAME);
});

/** The app's whole store, running, with what a test says of its slices. */
export function storeWith(said: Said = {}) {
  const store = createAppStore();
  const state: Record<string, object> = store.getState();
  const slices = Object.entries(said).map(([name, slice]) => [name, { ...state[name], ...slice }]);
  store.dispatch({ type: STATE_RESTORED, payload: Object.fromEntries(slices) });
  holdStore(store);
  stores.push(store);
  return store;
}
