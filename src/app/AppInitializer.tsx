import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { AppWithStore } from '@/app/AppWithStore';
import { allowFreshRestart, freshRestart } from '@/app/freshRestart';
import { StartFailed } from '@/app/StartFailed';
import { DumpLoader } from '@/components/DumpLoader';
import { sendLog } from '@/foundation/clientLog';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { ERROR_NAMES, ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { SecureStorage, type StorageKeyPair } from '@/foundation/storage/secureStorage';
import {
  initCrashlytics,
  recordJSErrorWithCrashlytics,
} from '@/foundation/tracking/crashReporting';
import { initTrackers } from '@/foundation/tracking/tracking';
import { loadFonts } from '@/platform/fonts';

/** Telemetry starts first, so that it hears of everything. Nothing waits for it. */
function startTelemetry() {
  initCrashlytics();
  initTrackers();
  const { groupConfigError: error } = WhiteLabelConfig;
  if (error) sendLog({ msg: 'Invalid group config', error });
}

/** The installation's key. Without one the app wipes itself and restarts, once. */
async function openStorage(): Promise<StorageKeyPair | undefined> {
  try {
    return await SecureStorage.retrieveAESKeyIV();
  } catch (error) {
    recordJSErrorWithCrashlytics(
      error,
      { errorType: ERROR_TYPES.appInitialization },
      ERROR_NAMES.encryptionTokenFailed,
    );
    await freshRestart();
    return undefined; // it has been tried just before
  }
}

export function AppInitializer() {
  const [keyIV, setKeyIV] = useState<StorageKeyPair>();
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    startTelemetry();
    Promise.all([openStorage(), loadFonts()]).then(
      ([pair]) => (pair ? setKeyIV(pair) : setHasFailed(true)),
      () => setHasFailed(true),
    );
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') allowFreshRestart();
    });
    return () => subscription.remove();
  }, []);

  if (hasFailed) return <StartFailed />;
  return keyIV ? <AppWithStore keyIV={keyIV} /> : <DumpLoader />;
}
