import type { Browser, Page } from 'playwright-core';
import { startPlatform } from '../../server/startPlatform';
import { AppInBrowser } from '../helpers/appInBrowser';
import { PHONE } from '../helpers/browser';
import { slowed } from './agenda';
import { putPhotos } from './photos';
import { flick } from './slowFrames';
import { repeat } from './starts';

const FLICKS = 12;
/** Milliseconds from one flick to the next, in which the list doesn't come to rest. */
const PAUSE = 800;

/** The share of the screen, on average over the time, and the milliseconds of the longest frame. */
type Seen = { blank: number; longest: number };
type Watched = Seen & { isOver: boolean };

/**
 * Runs in the page: notes at each frame how much of the list's room has no row with something to
 * read. It looks before anything is drawn for that frame, so at what has been on the screen until now.
 */
function watchRows() {
  const isList = (element: Element) =>
    /auto|scroll/.test(getComputedStyle(element).overflowY) &&
    element.scrollHeight > 2 * element.clientHeight;
  const stack = document.elementsFromPoint(innerWidth / 2, innerHeight / 2);
  const list = stack.find(isList) as Element;
  // The rows stand side by side: their parent is the only one with so many children.
  const rows = [...list.querySelectorAll('*')].find(({ children }) => children.length >= 8);
  const watched: Watched = { blank: 0, longest: 0, isOver: false };
  Object.assign(window, { watched });

  let first = 0; // of the rows in sight: the list only goes on
  function shareBlank() {
    const screen = list.getBoundingClientRect();
    const box = (index: number) => rows?.children[index]?.getBoundingClientRect();
    while ((box(first + 1)?.top ?? Number.POSITIVE_INFINITY) <= screen.top) first += 1;
    let blank = screen.height;
    for (let index = first, row = box(index); row && row.top < screen.bottom; row = box(index)) {
      const height = Math.min(row.bottom, screen.bottom) - Math.max(row.top, screen.top);
      if (rows?.children[index].textContent) blank -= Math.max(0, height);
      index += 1;
    }
    return blank / screen.height;
  }

  const began = performance.now();
  let last = began;
  const look = (now: number) => {
    watched.blank += shareBlank() * (now - last);
    watched.longest = Math.max(watched.longest, now - last);
    last = now;
    if (!watched.isOver) return requestAnimationFrame(look);
    watched.blank /= now - began;
  };
  requestAnimationFrame(look);
}

async function flickThrough(page: Page) {
  await page.evaluate(watchRows);
  for (let count = 0; count < FLICKS; count += 1) {
    await flick(page);
    await page.waitForTimeout(PAUSE);
  }
  return page.evaluate(() => {
    const { watched } = window as unknown as { watched: Watched };
    watched.isOver = true;
    return new Promise<Seen>((resolve) => {
      requestAnimationFrame(() => requestAnimationFrame(() => resolve(watched)));
    });
  });
}

/** What somebody sees who flicks through a long list as fast as they can, on a slow phone. */
export async function measureFlicks(browser: Browser, tab: 'Agenda' | 'People') {
  const platform = await startPlatform({ app: process.env.GENERAL_APP, scale: 10 });
  await putPhotos(browser, platform);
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
