import { setTimeout as wait } from 'node:timers/promises';

/** Milliseconds. Machines that run journeys are busy. */
const PATIENCE = 40_000;

/** Tries again until it works, and fails as the last try did. */
export async function eventually<Result>(
  attempt: () => Promise<Result>,
  patience = PATIENCE,
): Promise<Result> {
  const end = Date.now() + patience;
  for (;;) {
    try {
      return await attempt();
    } catch (failure) {
      if (Date.now() > end) throw failure;
      await wait(100);
    }
  }
}
