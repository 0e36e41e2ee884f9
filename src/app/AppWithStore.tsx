import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { App } from '@/app/App';
import { initStore } from '@/app/store/initStore';
import { restoreState } from '@/app/store/persistence';
import { DumpLoader } from '@/components/DumpLoader';
import type { StorageKeyPair } from '@/foundation/storage/secureStorage';

/** Holds the app back until the state of the last run is in the store. */
export function AppWithStore({ keyIV }: { keyIV: StorageKeyPair }) {
  const [store] = useState(initStore);
  const [isRestored, setIsRestored] = useState(false);

  useEffect(() => {
    restoreState(store, keyIV).then(() => setIsRestored(true));
  }, [store, keyIV]);

  return <Provider store={store}>{isRestored ? <App /> : <DumpLoader />}</Provider>;
}
