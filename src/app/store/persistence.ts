import { AppState } from 'react-native';
import { keptNames } from '@/app/store/keptSlices';
import { readState, writeSlices } from '@/app/store/storedRecord';
import type { AppStore, RootState } from '@/app/store/types';
import { ERROR_NAMES, ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { plainStore } from '@/foundation/storage/plainStore';
import { SecureStorage, type StorageKeyPair } from '@/foundation/storage/secureStorage';
import { STATE_RESTORED_ACTION } from '@/foundation/store/restoredState';
import { recordJSErrorWithCrashlytics } from '@/foundation/tracking/crashReporting';

/** Plain item: an earlier start could read its state, so a failure now means damage. */
const HAS_BEEN_RESTORED = 'stateRestored';
/** Milliseconds in which changes gather before they are written. */
const GATHERING = 250;

const reportStorageFailure = (failure: unknown) =>
  recordJSErrorWithCrashlytics(
    failure,
    { errorType: ERROR_TYPES.storageError },
    ERROR_NAMES.persistenceFailed,
  );

/** Damaged state can't be repaired: the person signs in anew, with everything else in order. */
async function wipeDamagedState(failure: unknown, pair: StorageKeyPair) {
  await recordJSErrorWithCrashlytics(
    failure,
    { errorType: ERROR_TYPES.appInitialization },
    ERROR_NAMES.rehydrationFailed,
  );
  await SecureStorage.cleanAllStorages();
  await SecureStorage.storeAESKeyIV(pair); // this run writes with it, and the next one reads
}

async function readOrWipe(store: AppStore, pair: StorageKeyPair) {
  try {
    const stored = await readState(pair, store.getState());
    if (stored) store.dispatch({ type: STATE_RESTORED_ACTION, payload: stored.state });
    await plainStore.setItem(HAS_BEEN_RESTORED, '1').catch(reportStorageFailure);
    return stored;
  } catch (failure) {
    if (await plainStore.getItem(HAS_BEEN_RESTORED)) await wipeDamagedState(failure, pair);
    return undefined;
  }
}

/** Writes what changed, a moment after it changed and at once when the app is left. */
function writeChanges(store: AppStore, pair: StorageKeyPair, stored: Partial<RootState>) {
  let written = stored;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let writing = Promise.resolve();

  async function write() {
    const state = store.getState();
    const changed = keptNames.filter((name) => state[name] !== written[name]);
    if (changed.length === 0) return;
    try {
      await writeSlices(state, changed, pair);
      written = state;
    } catch (failure) {
      reportStorageFailure(failure); // the slices stay changed: the next write takes them along
    }
  }
  function writeNow() {
    clearTimeout(timer);
    timer = undefined;
    writing = writing.then(write);
  }

  store.subscribe(() => {
    timer ??= setTimeout(writeNow, GATHERING);
  });
  AppState.addEventListener('change', (appState) => {
    if (appState !== 'active') writeNow();
  });
  writeNow();
}

/**
 * Brings back the state of the last run and keeps it from then on. Always ends: with whole
 * slices, or with none of them.
 */
export async function restoreState(store: AppStore, pair: StorageKeyPair) {
  const stored = await readOrWipe(store, pair).catch((failure) => {
    reportStorageFailure(failure);
    return undefined;
  });
  // A record of an earlier version, or one that could not be read, is replaced whole.
  writeChanges(store, pair, stored?.isCurrent ? store.getState() : {});
}
