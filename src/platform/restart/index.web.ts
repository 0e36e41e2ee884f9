import { copied } from '@/platform/browserDatabase/copy';

/** Milliseconds. */
const PATIENCE = 3000;

/** Starts the app again from its entry. The promise stays open: nothing runs after it. */
export const restartApp = async () => {
  // What was wiped must be gone from the copy as well.
  await Promise.race([copied(), new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
  window.location.reload();
  return new Promise<void>(() => {});
};
