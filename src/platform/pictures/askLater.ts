import { network } from '@/platform/network';

/** Milliseconds. Each further one is twice as long, since some pictures are gone for good. */
const FIRST_PAUSE = 5000;
/** Others have failed on a line that only seemed to be one, and nothing tells when that gets better. */
const LONGEST_PAUSE = 40_000;

const pauses = new Map<string, number>();

/** Asks once more for a picture that failed: when the line is back, or else after a pause. */
export function askLater(address: string, ask: () => void) {
  let pause = pauses.get(address) ?? FIRST_PAUSE;
  pauses.set(address, Math.min(2 * pause, LONGEST_PAUSE));
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stop = network.watch(({ isConnected }) => {
    if (!isConnected) {
      clearTimeout(timer);
      timer = undefined;
      pause = 0;
    } else timer ??= setTimeout(askOnce, pause);
  });
  function askOnce() {
    stop();
    ask();
  }
}

/** Waits for a line to measure it by, so that a failure is the picture's own. */
export async function measureOnline<Size>(
  address: string,
  measure: () => Promise<Size>,
): Promise<Size> {
  try {
    return await measure();
  } catch (failure) {
    const { isConnected } = await network.getState();
    if (isConnected) throw failure;
    await new Promise<void>((resolve) => askLater(address, resolve));
    return measureOnline(address, measure);
  }
}
