import { keptNames } from '@/app/store/keptSlices';
import type { Fields } from '@/app/store/storedFields';
import { readState, writeSlices } from '@/app/store/storedRecord';
import { hasNews, type StoredItems } from '@/app/store/storedSlice';
import type { AppStore, RootState } from '@/app/store/types';
import { ERROR_NAMES, ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { plainStore } from '@/foundation/storage/plainStore';
import { SecureStorage, type StorageKeyPair } from '@/foundation/storage/secureStorage';
import { STATE_RESTORED } from '@/foundation/store/actionTypes';
import { recordJSErrorWithCrashlytics } from '@/foundation/tracking/crashReporting';
import { onAppLeft } from '@/platform/appLeft';
import { tellStorageFailure } from '@/platform/storageFailures';

/** Plain item: an earlier start could read its state, so a failure now means damage. */
const HAS_BEEN_RESTORED = 'stateRestored';
/** Milliseconds in which changes gather before they are written. */
const GATHERING = 250;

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

async function readOrWipe(store: AppStore, pair: StorageKeyPair, items: Promise<StoredItems>) {
  try {
    const stored = await readState(await items, pair, store.getState());
    if (stored) store.dispatch({ type: STATE_RESTORED, payload: stored.state });
    if (stored?.damaged.length) {
      tellStorageFailure(new Error(`Stored fields were damaged: ${stored.damaged.join(', ')}`));
    }
    plainStore.setItem(HAS_BEEN_RESTORED, '1').catch(tellStorageFailure);
    return stored;
  } catch (failure) {
    if (await plainStore.getItem(HAS_BEEN_RESTORED)) await wipeDamagedState(failure, pair);
    return undefined;
  }
}

/** Writes what changed, a moment after it changed and at once when the app is left. */
function writeChanges(
  store: AppStore,
  pair: StorageKeyPair,
  stored: Partial<RootState>,
  found: string[],
) {
  /** As the device has it. A slice that only came again as it was keeps its older lists here. */
  let written = stored;
  let seen = stored;
  let timer: ReturnType<typeof setTimeout> | undefined;

  // No write waits for the one before: a page that closes now takes along only what has begun.
  async function write() {
    clearTimeout(timer);
    timer = undefined;
    const state = store.getState();
    const changed = keptNames.filter(
      (name) =>
        state[name] !== seen[name] &&
        hasNews(name, state[name] as Fields, written[name] as Fields | undefined),
    );
    seen = state;
    if (changed.length === 0) return;
    const before = written;
    const changedOf = (from: Partial<RootState>) =>
      Object.fromEntries(changed.map((name) => [name, from[name]]));
    written = { ...written, ...changedOf(state) };
    try {
      await writeSlices(state, changed, pair, before, found);
    } catch (failure) {
      tellStorageFailure(failure);
      // The next write takes them along.
      written = { ...written, ...changedOf(before) };
      seen = { ...seen, ...changedOf(before) };
    }
  }

  store.subscribe(() => {
    timer ??= setTimeout(write, GATHERING);
  });
  onAppLeft(write);
  write();
}

/**
 * Brings back the state of the last run and keeps it from then on. Tells whether there was one.
 * Fails where the device gives nothing at all: what it holds may be whole, and is not written over.
 */
export async function restoreState(
  store: AppStore,
  pair: StorageKeyPair,
  items: Promise<StoredItems>,
) {
  const stored = await readOrWipe(store, pair, items);
  // A record of an earlier version, or one that could not be read, is replaced whole.
  const found = stored ? Object.keys(await items) : [];
  writeChanges(store, pair, stored?.isCurrent ? store.getState() : {}, found);
  return stored !== undefined;
}
