import { configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { AppSettingUpdatedMiddleware } from '@/app/store/appSettingUpdatedMiddleware';
import { queryServices } from '@/app/store/queryServices';
import { rootFlow } from '@/app/store/rootFlow';
import { RootReducer } from '@/app/store/rootReducer';
import type { AppStore } from '@/app/store/types';

/** Actions carry callbacks and navigation handles: the toolkit's checks would refuse them. */
const withoutChecks = {
  actionCreatorCheck: false,
  immutableCheck: false,
  serializableCheck: false,
};

/** A store with its flows running. The app has one, made by `initStore`. */
export function createAppStore(): AppStore {
  const flowRunner = createSagaMiddleware();
  const store = configureStore({
    reducer: RootReducer,
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware(withoutChecks).concat(
        AppSettingUpdatedMiddleware,
        ...queryServices.map(({ middleware }) => middleware),
        flowRunner,
      ),
  });
  flowRunner.run(rootFlow);
  return store;
}
