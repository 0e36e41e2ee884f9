import type { CDPSession } from 'playwright-core';
import type { AppInBrowser } from '../helpers/appInBrowser';

const SWITCHES = 12;

/** Milliseconds that the page's scripts have run so far. */
async function scriptTime(devtools: CDPSession) {
  const { metrics } = await devtools.send('Performance.getMetrics');
  return 1000 * (metrics.find(({ name }) => name === 'ScriptDuration')?.value ?? 0);
}

/** Milliseconds of script by which a tab that was open before comes back, all that follows included. */
export async function costOfTabSwitch({ page }: AppInBrowser, slowdown = 1) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable');
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const costs: number[] = [];
  for (let count = 0; count < SWITCHES + 2; count += 1) {
    const tab = page.getByRole('tab', { name: count % 2 ? 'Home' : 'Agenda' });
    const { x, y } = (await tab.boundingBox()) ?? { x: 0, y: 0 }; // finding it runs scripts too
    const before = await scriptTime(devtools);
    await page.mouse.click(x + 10, y + 10);
    await page.waitForTimeout(700);
    if (count >= 2) costs.push((await scriptTime(devtools)) - before); // both have been open now
  }
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await devtools.detach();
  return costs.sort((a, b) => a - b)[SWITCHES / 2];
}
