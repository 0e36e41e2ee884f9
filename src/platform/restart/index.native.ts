import { reloadAppAsync } from 'expo';
import { keyValueStore } from '@/platform/keyValueStore';

/** Plain item, from a restart until the start that follows. */
const HAS_RESTARTED_ITSELF = 'hasRestartedItself';

/** Starts the app again from its entry. The promise stays open: nothing runs after it. */
export async function restartApp() {
  await keyValueStore.setItem(HAS_RESTARTED_ITSELF, '1').catch(() => {}); // it restarts anyway
  await reloadAppAsync();
  await new Promise(() => {});
}

async function takeRestart() {
  const isRestart = Boolean(await keyValueStore.getItem(HAS_RESTARTED_ITSELF));
  if (isRestart) await keyValueStore.removeItem(HAS_RESTARTED_ITSELF);
  return isRestart;
}

let answer: Promise<boolean> | undefined;

/** Whether the app itself made this start. The system then still names what launched the last one. */
export function isRestart() {
  answer ??= takeRestart();
  return answer;
}
