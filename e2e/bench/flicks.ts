import type { Browser, Page } from 'playwright-core';
import { startPlatform } from '../../server/startPlatform';
import { AppInBrowser } from '../helpers/appInBrowser';
import { PHONE } from '../helpers/browser';
import { slowed } from './agenda';
import { shareBlank } from './film';
import { flick } from './slowFrames';
import { repeat } from './starts';

const FLICKS = 12;
/** Points, in so many steps: over twice as quick as a fling. */
const DISTANCE = 500;
const STEPS = 5;
/** Milliseconds from one flick to the next, in which the list doesn't come to rest. */
const PAUSE = 400;

type Watched = { longest: number; isOver: boolean };

/** Runs in the page: notes the milliseconds of the longest frame. */
function watchFrames() {
  const watched: Watched = { longest: 0, isOver: false };
  Object.assign(window, { watched });
  let last = performance.now();
  const look = (now: number) => {
    watched.longest = Math.max(watched.longest, now - last);
    last = now;
    if (!watched.isOver) requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}

/** Flicks down the list and back: the share of the time in which it is blank, and the longest frame. */
async function flickThrough(page: Page) {
  await page.evaluate(watchFrames);
  let longest = 0;
  const blank = await shareBlank(page, async () => {
    for (const distance of [DISTANCE, -DISTANCE]) {
      for (let count = 0; count < FLICKS; count += 1) {
        await flick(page, distance, STEPS);
        await page.waitForTimeout(PAUSE);
      }
    }
    longest = await page.evaluate(() => {
      const { watched } = window as unknown as { watched: Watched };
      watched.isOver = true; // behind the page that judges the film, frames take a second
      return watched.longest;
    });
  });
  return { blank, longest };
}

/** What somebody sees who flicks through a long list as fast as they can, on a slow phone. */
export async function measureFlicks(browser: Browser, tab: 'Agenda' | 'People') {
  const platform = await startPlatform({ app: process.env.GENERAL_APP, scale: 10 });
  const seen = await repeat(async () => {
    const context = await browser.newContext({ ...PHONE, serviceWorkers: 'block' });
    await context.addInitScript('globalThis.__name = (named) => named');
    const app = new AppInBrowser(await context.newPage(), platform.address);
    await app.followEvent();
    await app.open();
    await app.press(tab, 'tab');
    if (tab === 'Agenda') await app.press('All days'); // in the evening, a day soon ends
    await app.page.waitForTimeout(5000); // what the start fetches has come
    const seen = await slowed(app.page, () => flickThrough(app.page));
    await context.close();
    return seen;
  });
  await platform.close();
  return seen;
}
