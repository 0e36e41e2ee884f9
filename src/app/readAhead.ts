import { readSavedNavigation } from '@/app/savedNavigation';
import { readStoredItems } from '@/app/store/storedRecord';
import { SecureStorage } from '@/foundation/storage/secureStorage';
import { tellStorageFailure } from '@/platform/storageFailures';

/** Milliseconds before each further try. */
const PAUSES = [100, 500, 1500];

/** What can't be read counts as damaged and is wiped, so a device that is only busy gets time. */
async function patiently<Result>(read: () => Promise<Result>) {
  for (const pause of PAUSES) {
    try {
      return await read();
    } catch (failure) {
      tellStorageFailure(failure);
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
  return read();
}

/** Whoever awaits it later hears of its failure. */
function early<Result>(reading: Promise<Result>) {
  reading.catch(() => {});
  return reading;
}

/** What the start needs of the device, asked for while the rest of the app's code still loads. */
export const ahead = {
  keyIV: early(patiently(SecureStorage.retrieveAESKeyIV)),
  storedItems: early(patiently(readStoredItems)),
  navigation: readSavedNavigation(),
};
