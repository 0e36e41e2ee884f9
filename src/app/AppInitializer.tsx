import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { App } from '@/app/App';
import { allowFreshRestart } from '@/app/freshRestart';
import { StartFailed } from '@/app/StartFailed';
import { getOutcome, startUp } from '@/app/startUp';
import { DumpLoader } from '@/components/loaders/DumpLoader';

/** The root of everything: a loader until the state of the last run is back, then the app. */
export function AppInitializer() {
  const [outcome, setOutcome] = useState(getOutcome);

  useEffect(() => {
    startUp().then(setOutcome);
  }, []);

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') allowFreshRestart();
    });
    return () => subscription.remove();
  }, []);

  if (!outcome) return <DumpLoader />;
  if (!outcome.store) return <StartFailed />;
  return (
    <Provider store={outcome.store}>
      <App />
    </Provider>
  );
}
