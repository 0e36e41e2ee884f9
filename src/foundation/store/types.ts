import type { AppStore, RootState } from '@/app/store/types';

export type { RootState };
export type AppDispatch = AppStore['dispatch'];

/** What every plain action may carry. A few types carry their data in fields of their own. */
export type StoreAction = {
  type: string;
  // biome-ignore lint/suspicious/noExplicitAny: each slice knows what its own actions carry
  payload?: any;
  // biome-ignore lint/suspicious/noExplicitAny: as above
  [field: string]: any;
};

/** An action that runs with the store at hand. */
export type AsyncAction<Result = void> = (
  dispatch: AppDispatch,
  getState: () => RootState,
) => Result;
