import type { Page } from 'playwright-core';

/** A phone of some years ago beside this machine. */
export const CPU_SLOWDOWN = 4;
export const RUNS = 5;

/** Milliseconds until something is in the page's document, and until it is painted on the screen. */
export type Start = { inPage: number; shown: number; blocked: number; script: number };

/** Notes in the page when a text is first there to be seen, and how long tasks held it up. */
export const watchStart = (text: string) => {
  const noted = { inPage: 0, shown: 0, blocked: 0 };
  const { scheduler, tellShown } = window as unknown as {
    scheduler: { postTask(task: () => void, options: { priority: string }): void };
    tellShown(text: string): void;
  };
  new PerformanceObserver((list) => {
    for (const task of list.getEntries()) if (!noted.inPage) noted.blocked += task.duration;
  }).observe({ type: 'longtask', buffered: true });
  const show = () => {
    noted.shown = performance.now();
    tellShown(JSON.stringify(noted));
  };
  const look = () => {
    if (!document.body?.textContent?.includes(text)) return requestAnimationFrame(look);
    noted.inPage = performance.now();
    scheduler.postTask(show, { priority: 'user-blocking' }); // the next thing after this frame
  };
  requestAnimationFrame(look);
};

/** Opens an address on a slow phone and waits for a text. */
export async function start(page: Page, address: string, isCold: boolean): Promise<Start> {
  const devtools = await page.context().newCDPSession(page);
  await page.goto('about:blank');
  if (isCold) await devtools.send('Network.clearBrowserCache');
  // Playwright's own ways to wait run a good deal of script in the page, which would count as its own.
  await devtools.send('Runtime.enable');
  await devtools.send('Runtime.addBinding', { name: 'tellShown' });
  const told = new Promise<string>((resolve) => {
    devtools.once('Runtime.bindingCalled', ({ payload }) => resolve(payload));
  });
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  await page.goto(address, { waitUntil: 'commit' });
  const noted = JSON.parse(await told);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await devtools.detach();
  const script = await page.evaluate(() => {
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const scripts = files.filter(({ name }) => name.endsWith('.js'));
    return scripts.reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
  });
  return { ...noted, script };
}

/** Seconds after the first screen in which somebody is likely to press the first time. */
export const FIRST_SECONDS = 5;

/** Milliseconds that a press waits at worst in the first seconds after a start: as the longest task takes. */
export async function longestWait(page: Page, address: string) {
  const { shown } = await start(page, address, false);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  await page.waitForTimeout(1000 * FIRST_SECONDS);
  const longest = await page.evaluate(
    (shown) =>
      new Promise<number>((resolve) => {
        const look = (list: PerformanceObserverEntryList) => {
          const after = list.getEntries().filter((task) => task.startTime > shown);
          resolve(Math.max(0, ...after.map((task) => task.duration)));
        };
        new PerformanceObserver(look).observe({ type: 'longtask', buffered: true });
      }),
    shown,
  );
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await devtools.detach();
  return longest;
}

export const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1];

/** The middle one of several measures, with the least and the most. */
export function spread(values: number[]) {
  const [least, middle, most] = [Math.min(...values), median(values), Math.max(...values)];
  return `${Math.round(middle)} (${Math.round(least)}–${Math.round(most)})`;
}

export async function repeat<Measured>(once: () => Promise<Measured>, runs = RUNS) {
  const all: Measured[] = [];
  for (let count = 0; count < runs; count += 1) all.push(await once());
  return all;
}

export const pick = (starts: Start[], name: keyof Start) => starts.map((one) => one[name]);
