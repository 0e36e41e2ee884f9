import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { App } from '@/app/App';
import { allowFreshRestart } from '@/app/freshRestart';
import { OpenElsewhere } from '@/app/notices/OpenElsewhere';
import { StartFailed } from '@/app/notices/StartFailed';
import { getOutcome, startUp } from '@/app/startUp';
import { DumpLoader } from '@/components/loaders/DumpLoader';
import { otherTab } from '@/platform/otherTab';
import { hideLaunchPicture } from '@/platform/rootComponent';
import { tellStorageFailure } from '@/platform/storageFailures';

/** The root of everything: a loader until the state of the last run is back, then the app. */
export function AppInitializer() {
  const [outcome, setOutcome] = useState(getOutcome);
  const [isElsewhere, setIsElsewhere] = useState(false);

  useEffect(() => {
    startUp().then(setOutcome);
    otherTab.tookOver.then(() => setIsElsewhere(true));
  }, []);

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') allowFreshRestart().catch(tellStorageFailure);
    });
    return () => subscription.remove();
  }, []);

  useEffect(() => {
    if (outcome) hideLaunchPicture();
  }, [outcome]);

  if (isElsewhere) return <OpenElsewhere />;
  if (!outcome) return <DumpLoader />;
  if (!outcome.store) return <StartFailed />;
  return (
    <Provider store={outcome.store}>
      <App />
    </Provider>
  );
}
