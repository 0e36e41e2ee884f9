import type { InitialState } from '@react-navigation/native';
import { loadSavedTab } from '@/app/eventStack/loadSavedTab';
import { freshRestart } from '@/app/freshRestart';
import { ahead } from '@/app/readAhead';
import { initStore } from '@/app/store/initStore';
import { restoreState } from '@/app/store/persistence';
import type { AppStore } from '@/app/store/types';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { ERROR_NAMES, ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { sendLog } from '@/foundation/logging/clientLog';
import {
  initCrashlytics,
  recordJSErrorWithCrashlytics,
} from '@/foundation/tracking/crashReporting';
import { initTrackers } from '@/foundation/tracking/tracking';
import { loadFonts } from '@/platform/fonts';
import { onStorageFailure } from '@/platform/storageFailures';

/** Without a store the start has failed: the device gives the app no storage. */
export type Outcome = { store?: AppStore; navigation?: InitialState };

const reportStorage = (failure: unknown) =>
  recordJSErrorWithCrashlytics(
    failure,
    { errorType: ERROR_TYPES.storageError },
    ERROR_NAMES.persistenceFailed,
  );

/** Telemetry starts first, so that it hears of everything. Nothing waits for it. */
function startTelemetry() {
  initCrashlytics();
  initTrackers();
  onStorageFailure(reportStorage);
  const { groupConfigError: error } = WhiteLabelConfig;
  if (error) sendLog({ msg: 'Invalid group config', error });
}

const report = (error: unknown, name: string) =>
  recordJSErrorWithCrashlytics(error, { errorType: ERROR_TYPES.appInitialization }, name);

/** The installation's key. Without one the app wipes itself and restarts, once. */
async function openStorage() {
  try {
    return await ahead.keyIV;
  } catch (error) {
    report(error, ERROR_NAMES.encryptionTokenFailed);
    await freshRestart();
    return undefined; // that has been tried just before
  }
}

async function openStore(): Promise<Outcome> {
  loadFonts();
  const keyIV = await openStorage();
  if (!keyIV) return {};
  const store = initStore();
  const isRestored = await restoreState(store, keyIV, ahead.storedItems);
  // Without its state, the screen of the last run has nothing to show.
  const navigation = isRestored ? await ahead.navigation : undefined;
  await loadSavedTab(store.getState(), navigation);
  return { store, navigation };
}

let outcome: Outcome | undefined;
let starting: Promise<Outcome> | undefined;

/** How the start ended, once it has. */
export const getOutcome = () => outcome;

async function start() {
  startTelemetry();
  outcome = await openStore().catch((error) => {
    report(error, ERROR_TYPES.appInitialization);
    return {};
  });
  return outcome;
}

/** Starts once, however often it is called. Always ends. */
export const startUp = () => {
  starting ??= start();
  return starting;
};
