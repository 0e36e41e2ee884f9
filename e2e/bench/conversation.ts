/*
 * Measures how quickly the app shows the end of a message thread, and whether a thread of 1000
 * takes longer than one of 20. Messages are put straight into the platform's world before the
 * browser opens, sent by event members who had none so far. The app then runs as their recipient
 * on a slowed processor, and two passes press the same conversations in the same order. A person's
 * place in `others` decides the length both when writing and when filing the times, so that order
 * must stay as it is.
 */
import type { Browser, Page } from 'playwright-core';
import { fullName } from '../../server/services/people';
import { startPlatform } from '../../server/startPlatform';
import type { Person, World } from '../../server/world/types';
import { AppInBrowser } from '../helpers/appInBrowser';
import { PHONE } from '../helpers/browser';
import { CPU_SLOWDOWN, RUNS, spread } from './starts';

const EVENT = 77;
const ANNA = 'anna@example.com';
const LENGTHS = [20, 1000];
const NEWEST = 'This is the newest message';

function writeToAnna(world: World, { account }: Person, length: number) {
  const between = { sourceId: account.id, targetId: world.logins[ANNA].personId };
  for (let at = 1; at <= length; at += 1) {
    const text = at === length ? NEWEST : `${at}. See you at the harbour after the first talk?`;
    // One minute lies between messages and the last is from now: of 20, the first is 19 minutes
    // old.
    const created = Date.now() - (length - at) * 60_000;
    world.messages.push({
      id: world.nextId++,
      ...between,
      eventId: EVENT,
      text,
      created,
      read: true,
    });
  }
}

/** Milliseconds from the press on a conversation until its newest message can be seen. */
const timeToOpen = (page: Page, name: string) =>
  page.evaluate(
    ([person, newest]) =>
      new Promise<number>((resolve) => {
        const isShown = (element: HTMLElement) => element.offsetHeight > 0;
        const rows = [...document.querySelectorAll<HTMLElement>('[role=button]')].filter(isShown);
        const row = rows.find(({ textContent }) => textContent?.includes(person));
        if (!row) throw new Error(`There is no conversation with ${person}`);
        const start = performance.now();
        row.click();
        function look() {
          // Divs inside a button are left out, so the same text within a row of the list wouldn't
          // end the wait too early.
          const texts = [...document.querySelectorAll<HTMLElement>('div:not([role=button] *)')];
          // Comparing `innerHTML` finds just the div that holds the bare text, as those around it
          // contain markup as well.
          const isThere = texts.some((one) => one.innerHTML === newest && isShown(one));
          // Once the text is found, one more frame is awaited, so the time includes drawing the
          // frame it was found in.
          requestAnimationFrame(isThere ? () => resolve(performance.now() - start) : look);
        }
        requestAnimationFrame(look);
      }),
    [name, NEWEST],
  );

/** How long a long conversation takes to open, beside a short one: the first time, and again. */
export async function measureConversations(browser: Browser) {
  const platform = await startPlatform({ app: process.env.GENERAL_APP });
  const { world } = platform.platform;
  // Whoever has sent or received a message is passed over, since older messages would add to the
  // length being measured.
  const known = new Set(world.messages.flatMap(({ sourceId, targetId }) => [sourceId, targetId]));
  const others = world.events[EVENT].community.members
    .filter((id) => !known.has(id))
    .slice(0, LENGTHS.length * RUNS)
    .map((id) => world.people[id]);
  others.forEach((person, at) => {
    writeToAnna(world, person, LENGTHS[at % LENGTHS.length]);
  });

  const context = await browser.newContext({ ...PHONE, serviceWorkers: 'block' });
  await context.addInitScript('globalThis.__name = (named) => named');
  const app = new AppInBrowser(await context.newPage(), platform.address);
  await app.followEvent(ANNA);
  await app.open();
  await app.press(/^Messages/);
  // The screen itself is loaded once, whatever it shows.
  await app.choose('Niamh O’Sullivan');
  await app.sees('No hurry at all!');
  await app.goBack();

  const devtools = await context.newCDPSession(app.page);
  // Set after the warm-up, so loading the app runs at full speed and each measured press is
  // slowed.
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  const times = {
    'first time, ms': LENGTHS.map((): number[] => []),
    'again, ms': LENGTHS.map((): number[] => []),
  };
  // Everybody is opened once before anybody is opened again, as the keys of `times` keep their
  // order.
  for (const visit of Object.values(times)) {
    for (const [at, person] of others.entries()) {
      await app.page.waitForTimeout(1500);
      visit[at % LENGTHS.length].push(await timeToOpen(app.page, fullName(person)));
      await app.page.waitForTimeout(1500);
      await app.goBack();
    }
  }
  await context.close();
  await platform.close();
  // Five times of 210, 180, 250, 190 and 300 for one length and pass become "210 (180–300)".
  return Object.fromEntries(
    LENGTHS.map((length, at) => [
      `${length} messages`,
      Object.fromEntries(Object.entries(times).map(([visit, all]) => [visit, spread(all[at])])),
    ]),
  );
}
