import { plainStore } from '@/foundation/storage/plainStore';
import { SecureStorage } from '@/foundation/storage/secureStorage';
import { restartApp } from '@/platform/restart';

/** Plain item: a wipe has been made, and the app has not left the screen since. */
const HAS_RESTARTED = 'hasRestarted';

let isRestarting = false;

/** Wipes everything and starts anew, once for each time that the app is in front. */
export async function freshRestart() {
  if (await plainStore.getItem(HAS_RESTARTED)) return;
  await SecureStorage.cleanAllStorages();
  await plainStore.setItem(HAS_RESTARTED, '1');
  isRestarting = true;
  await restartApp();
}

/** The app goes to the background. A browser says so of a page that reloads, too. */
export async function allowFreshRestart() {
  if (!isRestarting) await plainStore.removeItem(HAS_RESTARTED);
}
