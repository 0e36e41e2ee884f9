/*
 * Measures how long a conversation of 1,000 messages takes to open beside one of 20, and how much
 * of the page changes while somebody types. The two channels are prepared in the platform's data
 * before the app opens. Presses are timed with the CPU slowed down, and the typing is watched
 * last, in the long conversation.
 */
import type { Browser, Page } from 'playwright-core';
import { startPlatform } from '../../server/startPlatform';
import { AppInBrowser } from '../helpers/appInBrowser';
import { PHONE } from '../helpers/browser';
import { slowed, timed } from './agenda';

const EVENT = 78;
const SHORT = 20;
const RUNS = 5;

/** Runs in the page: whether somebody can read a message and write the next one. */
function isOpen(newest: string) {
  const isInFront = (element: Element) => {
    const { x, y } = element.getBoundingClientRect();
    // Outside the window there is no element at the point, and `contains(null)` is false.
    return element.contains(document.elementFromPoint(x + 9, y + 9));
  };
  // Nested elements can share the same text; one of them in front is enough.
  const texts = [...document.querySelectorAll('div')].filter((one) => one.textContent === newest);
  return [...document.querySelectorAll('textarea')].some(isInFront) && texts.some(isInFront);
}

/** How many elements away from the input change while somebody types. */
async function redrawnByKeys(page: Page) {
  const input = page.getByPlaceholder('Start typing...').filter({ visible: true });
  await input.evaluate((field) => {
    // Two levels above the field is the bar around it. Changes inside the bar are expected and
    // don't count.
    const bar = field.parentElement?.parentElement;
    const redrawn = new Set<Node>();
    Object.assign(window, { redrawn });
    new MutationObserver((changes) => {
      // An element that changes with each key counts once. Changed attributes and children are
      // noticed, but not text replaced within its own node.
      for (const { target } of changes) if (!bar?.contains(target)) redrawn.add(target);
    }).observe(document.body, { subtree: true, childList: true, attributes: true });
  });
  await input.pressSequentially('Is it still at ten?');
  return page.evaluate(() => (window as unknown as { redrawn: Set<Node> }).redrawn.size);
}

/** A conversation of 1,000 messages beside one of 20. */
export async function measureChat(browser: Browser) {
  const running = await startPlatform({ app: process.env.GENERAL_APP, scale: 10 });
  const { channels, people } = running.platform.world;
  const context = await browser.newContext({ ...PHONE, serviceWorkers: 'block' });
  await context.addInitScript('globalThis.__name = (named) => named');
  const app = new AppInBrowser(await context.newPage(), running.address);

  // Sorted by length, so the longest conversation comes first, and the second one becomes the
  // short one.
  const ofAnna = Object.values(channels)
    .filter(({ eventId, members }) => eventId === EVENT && members.includes(1001))
    .sort((one, other) => other.messages.length - one.messages.length);
  const [long, short] = ofAnna;
  // The copies get new ids, so that no message of one conversation has the id of a message in the
  // other. Both end with the same text.
  short.messages = long.messages.slice(-SHORT).map((one) => ({ ...one, id: `short ${one.id}` }));
  const nameIn = ({ members }: typeof long) => {
    const other = people[members.find((id) => id !== 1001) as number].account;
    return `${other.firstName} ${other.lastName}`;
  };

  await app.followEvent(undefined, EVENT);
  await app.open();
  await app.press(/^Messages/);
  async function open(channel: typeof long) {
    const row = app.page.getByRole('button', { name: nameIn(channel) }).filter({ visible: true });
    // The row must be there before the clock starts, or the time would include the list.
    await row.waitFor();
    const newest = channel.messages.at(-1)?.text ?? '';
    const took = await slowed(app.page, () => timed(app.page, () => row.click(), isOpen, newest));
    return { took, leave: () => app.press('Back') };
  }
  const times = { long: [] as number[], short: [] as number[] };
  for (let run = 0; run < RUNS; run += 1) {
    // Long and short take turns, so that a machine that slows down over time affects both.
    for (const [name, channel] of Object.entries({ long, short })) {
      const { took, leave } = await open(channel);
      times[name as keyof typeof times].push(took);
      await leave();
    }
  }
  // Opened once more and not left, because the typing needs its input.
  await open(long);
  const redrawn = await redrawnByKeys(app.page);
  await context.close();
  await running.close();
  return { ...times, redrawn };
}
