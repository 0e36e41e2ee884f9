import type { AppStore } from '@/app/store/types';

let store: AppStore | undefined;

/** Called once, by whoever makes the store. */
export const holdStore = (made: AppStore) => {
  store = made;
};

/** The one store, for code outside screens. Absent until the app has read its storage key. */
export const getStore = () => store;
