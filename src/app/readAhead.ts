import { readSavedNavigation } from '@/app/savedNavigation';
import { readStoredItems } from '@/app/store/storedRecord';
import { SecureStorage } from '@/foundation/storage/secureStorage';

/** Whoever awaits it later hears of its failure. */
function early<Result>(reading: Promise<Result>) {
  reading.catch(() => {});
  return reading;
}

/** What the start needs of the device, asked for while the rest of the app's code still loads. */
export const ahead = {
  keyIV: early(SecureStorage.retrieveAESKeyIV()),
  storedItems: early(readStoredItems()),
  navigation: readSavedNavigation(),
};
