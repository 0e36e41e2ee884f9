import type { Page } from 'playwright-core';

/** A phone of some years ago beside this machine. */
export const CPU_SLOWDOWN = 4;
export const RUNS = 5;

export type Start = { shown: number; blocked: number; script: number };

/** Notes in the page when a text is first there to be seen, and how long tasks held it up. */
export const watchStart = (text: string) => {
  const noted = { shown: 0, blocked: 0 };
  Object.assign(window, { noted });
  new PerformanceObserver((list) => {
    for (const task of list.getEntries()) if (!noted.shown) noted.blocked += task.duration;
  }).observe({ type: 'longtask', buffered: true });
  const look = () => {
    if (document.body?.textContent?.includes(text)) noted.shown = performance.now();
    else requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
};

/** Opens an address on a slow phone and waits for a text. */
export async function start(page: Page, address: string, isCold: boolean): Promise<Start> {
  const devtools = await page.context().newCDPSession(page);
  await page.goto('about:blank');
  if (isCold) await devtools.send('Network.clearBrowserCache');
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  await page.goto(address, { waitUntil: 'commit' });
  await page.waitForFunction(() => (window as unknown as { noted: Start }).noted?.shown > 0, null, {
    timeout: 60_000,
  });
  const measured = await page.evaluate(() => {
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const scripts = files.filter(({ name }) => name.endsWith('.js'));
    const script = scripts.reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
    return { ...(window as unknown as { noted: Start }).noted, script };
  });
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await devtools.detach();
  return measured;
}

export const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1];

export async function medianOf(once: () => Promise<number>, runs = RUNS) {
  const values: number[] = [];
  for (let count = 0; count < runs; count += 1) values.push(await once());
  return median(values);
}

export async function repeat(once: () => Promise<Start>) {
  const runs: Start[] = [];
  for (let count = 0; count < RUNS; count += 1) runs.push(await once());
  const of = (name: keyof Start) => median(runs.map((run) => run[name]));
  return { shown: of('shown'), blocked: of('blocked'), script: of('script') };
}
