import { holdWrites } from '@/foundation/storage/plainStore';
import { SecureStorage } from '@/foundation/storage/secureStorage';
import { CLEAN_STORE } from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';
import { restartApp } from '@/platform/restart';

/** Wipes everything that the app keeps and starts it anew. A wipe that fails changes nothing else. */
export async function logout() {
  const releaseWrites = holdWrites();
  try {
    await SecureStorage.cleanAllStorages();
  } catch (failure) {
    releaseWrites();
    throw failure;
  }
  getStore()?.dispatch({ type: CLEAN_STORE });
  await restartApp();
}
