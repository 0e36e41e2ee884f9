import { tellStorageFailure } from '@/platform/storageFailures';
import { withDatabase } from './connection';
import { checkLease, endLease, getLease } from './lease';

/** Each round lets one step of what was under way finish; a sign-in has about ten. */
const MOST_ROUNDS = 30;

const underWay = new Set<Promise<unknown>>();
const lastWords: (() => void)[] = [];

/** A newer tab waits for this work, and for what follows from it at once. */
export function finishFirst<Result>(work: Promise<Result>) {
  underWay.add(work);
  return work.finally(() => underWay.delete(work));
}

/** Calls when what is not written now never will be. */
export const beforeHandOver = (listener: () => void) => void lastWords.push(listener);

const check = () => withDatabase('writing', checkLease);

async function finishWriting() {
  // A tab that has no lease yet has nothing that the person did.
  for (let round = 0; round < MOST_ROUNDS && getLease() !== undefined; round += 1) {
    await check();
    for (const listener of lastWords) listener();
    if (underWay.size === 0) return;
    await Promise.allSettled(underWay);
  }
}

window.appTab?.wanted.then(finishWriting).catch(tellStorageFailure).then(endLease);

// A tab that was frozen, or kept for the browser's Back, may have missed the message.
document.addEventListener('visibilitychange', () => {
  if (document.visibilityState === 'visible') check().catch(tellStorageFailure);
});
