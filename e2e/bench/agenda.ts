/*
 * Measures the app's agenda beside a plain page that lists the same day's sessions, both in one
 * browser context. `measureAgenda` starts the platform, lets the app follow the event, and
 * collects its figures one after the other under readable labels. `visibleSession` finds the spots
 * at which the other functions press, and `timed` turns a press and a condition in the page into
 * milliseconds. Functions that run in the page are sent there as text, so they can use only their
 * argument and the DOM. The page of the first measures is closed before the starts are measured in
 * tabs of their own.
 */
import type { Browser, BrowserContext, Page } from 'playwright-core';
import { startPlatform } from '../../server/startPlatform';
import { AppInBrowser } from '../helpers/appInBrowser';
import { PHONE } from '../helpers/browser';
import { servePlainAgenda } from './plainAgenda';
import { fling, lostInSlowFrames } from './slowFrames';
import { CPU_SLOWDOWN, median, pick, repeat, spread, start, watchStart } from './starts';
import { writtenBy } from './written';

const EVENT = 77;
const FLINGS = 8;
/** Opened one after the other, before and while the memory is watched. */
const SESSIONS = 50;
/** Only a session's row says how long it takes. */
const IN_A_ROW = ' min)';

/** Where a session's card and its heart can be pressed. */
type Spot = { title: string; x: number; y: number; heartX: number; heartY: number };

/** Runs in the page. */
function findSession(): Spot | undefined {
  // The topmost element at a point may be a child of the wanted one, such as an icon, or a wrapper
  // around it. A header or tab bar that covers it is neither, so the spot is refused.
  const isInSight = (element: Element, x: number, y: number) => {
    const front = document.elementFromPoint(x, y);
    return front !== null && (element.contains(front) || front.contains(element));
  };
  // Only hearts that are not pressed yet qualify, so that the click in `pressHeart` fills one and
  // its wait can't end on a heart that was filled before.
  const empty = '[aria-label^="Favourite: "]:not([aria-pressed="true"])';
  for (const heart of document.querySelectorAll<HTMLElement>(empty)) {
    const title = (heart.ariaLabel ?? '').replace('Favourite: ', '');
    // The card is the element two levels above the heart. Without it, the list of texts is empty
    // and the heart is passed over.
    const card = heart.parentElement?.parentElement;
    const texts = [...(card?.querySelectorAll('*') ?? [])];
    // Wrappers can have the same text as the title, so only an element without children is taken.
    // The press then lands on the title itself.
    const text = texts.find((one) => !one.firstElementChild && one.textContent === title);
    if (!text) continue;
    const at = text.getBoundingClientRect();
    const { x, y, width, height } = heart.getBoundingClientRect();
    // The title is pressed 9 pixels inside its top left corner, which works for short titles too.
    // The heart is pressed in its middle: at x 340 with a width of 24, `heartX` is 352.
    const spot = { x: at.x + 9, y: at.y + 9, heartX: x + width / 2, heartY: y + height / 2 };
    if (isInSight(text, spot.x, spot.y) && isInSight(heart, spot.heartX, spot.heartY)) {
      return { title, ...spot };
    }
  }
  return undefined;
}

/** Runs in the page: whether a heading stands on the screen, with nothing in front of it. */
const isInFront = (title: string) =>
  [...document.querySelectorAll('h1, [role="heading"]')].some((heading) => {
    // A heading that another screen covers is still in the document. The element in front at its
    // corner tells the two apart.
    const { x, y } = heading.getBoundingClientRect();
    const front = document.elementFromPoint(x + 9, y + 9);
    return heading.textContent === title && front !== null && heading.contains(front);
  });

/** Runs in the page: whether a session's heart is where it was. */
const isWhereItWas = ({ title, heartY }: Spot) =>
  [...document.querySelectorAll<HTMLElement>('[aria-label^="Favourite: "]')].some((heart) => {
    // The heart's middle may be off by less than 2 pixels: with `heartY` at 412, 413.5 passes and
    // 414 doesn't. A list that comes back at another scroll position therefore doesn't count as
    // back.
    const { y, height } = heart.getBoundingClientRect();
    return heart.ariaLabel === `Favourite: ${title}` && Math.abs(y + height / 2 - heartY) < 2;
  });

/** Scrolls on where no card fits between the header and the tabs. */
async function visibleSession(page: Page): Promise<Spot> {
  // The deadline is checked after a search, so there is at least one search, and the error comes
  // only when nothing was found for 15 seconds.
  const end = Date.now() + 15_000;
  for (;;) {
    const found = await page.evaluate(findSession);
    if (found) return found;
    if (Date.now() > end) throw new Error('There is no session in sight');
    // The wheel scrolls what lies under the mouse, so the mouse goes over the list first. The
    // pause gives new rows time to appear before the next search.
    await page.mouse.move(195, 450);
    await page.mouse.wheel(0, 120);
    await page.waitForTimeout(200);
  }
}

/** Milliseconds from when somebody does something until it shows. */
export async function timed<Arg>(
  page: Page,
  act: () => Promise<unknown>,
  shows: (arg: Arg) => boolean,
  arg: Arg,
) {
  // The clock runs in Node, so the time includes the way to the browser and back, for the app and
  // the plain page alike.
  const began = Date.now();
  await act();
  // `shows` can't reach variables around it once it runs in the page: what it compares with must
  // come in `arg`. It is asked at each animation frame.
  await page.waitForFunction(shows as (arg: unknown) => boolean, arg, { polling: 'raf' });
  return Date.now() - began;
}

/** To a session's title, and back to its place in the list. */
async function thereAndBack(page: Page, goBack: () => Promise<unknown>) {
  const spot = await visibleSession(page);
  const there = await timed(page, () => page.mouse.click(spot.x, spot.y), isInFront, spot.title);
  await page.waitForTimeout(600); // somebody reads
  const back = await timed(page, goBack, isWhereItWas, spot);
  await page.waitForTimeout(300);
  // The pauses don't count: 180 ms there and 120 ms back make 300 ms, whatever the reading took.
  return there + back;
}

export async function slowed<Result>(page: Page, work: () => Promise<Result>) {
  const devtools = await page.context().newCDPSession(page);
  // Only `work` runs on the slowed CPU. The rate goes back to 1 before the result is returned, so
  // that later steps on the same page run at full speed.
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  const result = await work();
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await devtools.detach();
  return result;
}

const flingAbout = (page: Page) =>
  lostInSlowFrames(page, CPU_SLOWDOWN, async () => {
    for (let count = 0; count < FLINGS; count += 1) await fling(page);
  });

/** Presses a heart: how long it takes to fill, and how many rows of the list are drawn anew. */
async function pressHeart(page: Page) {
  const { title, heartX, heartY } = await visibleSession(page);
  await page.evaluate((name) => {
    // A title may contain quotes or other signs that would end the selector early, so it is
    // escaped.
    const heart = document.querySelector(`[aria-label="${CSS.escape(name)}"]`);
    // The rows stand side by side: their parent is the first one with many children.
    let rows = heart?.parentElement;
    // Climbs from the heart until an element has at least eight children: a card with three is
    // passed, a list with twelve is taken. The list must have that many rows in the document, or
    // there is nothing to observe.
    while (rows && rows.children.length < 8) rows = rows.parentElement;
    // A set counts a row once, however often it changes. It hangs on `window` because a later
    // `evaluate` reads it, when this function has long returned.
    const redrawn = new Set<Element>();
    Object.assign(window, { redrawn });
    new MutationObserver((changes) => {
      for (const { target } of changes) {
        // A change to the list element itself lies in no row and isn't counted.
        const row = [...(rows?.children ?? [])].find((one) => one.contains(target));
        if (row) redrawn.add(row);
      }
    }).observe(rows as Element, { subtree: true, childList: true, attributes: true });
  }, `Favourite: ${title}`);
  const isPressed = (name: string) =>
    [...document.querySelectorAll<HTMLElement>('[aria-pressed="true"]')].some(
      ({ ariaLabel }) => ariaLabel === name,
    );
  const took = await timed(
    page,
    () => page.mouse.click(heartX, heartY),
    isPressed,
    `Favourite: ${title}`,
  );
  // Rows that are redrawn late, after the heart is already filled, count too.
  await page.waitForTimeout(1500);
  const rows = await page.evaluate(
    () => (window as unknown as { redrawn: Set<Element> }).redrawn.size,
  );
  return { took, rows };
}

async function usedMemory(page: Page) {
  const devtools = await page.context().newCDPSession(page);
  // Without a collection first, the figure would include objects that nothing uses any more.
  await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  await devtools.detach();
  // Bytes become megabytes: 52,400,000 gives 52.4.
  return usedSize / 1e6;
}

async function openSessions(page: Page, goBack: () => Promise<unknown>, count: number) {
  for (let opened = 0; opened < count; opened += 1) {
    const { x, y } = await visibleSession(page);
    await page.mouse.click(x, y);
    await page.waitForTimeout(150);
    await goBack();
    await page.waitForTimeout(100);
    // Moves the list on, so that the next round finds its session further down.
    await page.mouse.wheel(0, 350);
  }
  await page.waitForTimeout(2000);
  return usedMemory(page);
}

/** In a tab of its own: one in which hundreds of pictures were shown stays slow. */
async function measureStarts(context: BrowserContext, address: string) {
  const page = await context.newPage();
  const cold = await repeat(() => start(page, address, true));
  const warm = await repeat(() => start(page, address, false));
  await page.close();
  return { cold, warm };
}

const ms = (value: number) => `${Math.round(value)} ms`;
const kB = (value: number) => `${(value / 1000).toFixed(1)} kB`;
/**
 * The ratio comes from the medians: 450 ms in the app and 180 ms on the plain page give 2.5.
 */
const beside = (app: number[], plain: number[]) => ({
  app: `${spread(app)} ms`,
  'plain page': `${spread(plain)} ms`,
  times: Number((median(app) / median(plain)).toFixed(1)),
});

/** The agenda with what an event can bring, beside a plain page of the day's sessions. */
export async function measureAgenda(browser: Browser) {
  const platform = await startPlatform({ app: process.env.GENERAL_APP, scale: 10 });
  const context = await browser.newContext({ ...PHONE, serviceWorkers: 'block' });
  // The text of a function sent to the page can call a global `__name`, which a page doesn't have.
  // This one hands back what it gets; without it, such a function would throw.
  await context.addInitScript('globalThis.__name = (named) => named');
  const app = new AppInBrowser(await context.newPage(), platform.address);
  const { page } = app;
  const { agenda, speakers } = platform.platform.world.events[EVENT];
  const { sessions } = await app.followEvent();
  await app.open();
  await app.press('Agenda', 'tab');
  await visibleSession(page);
  await app.hasSavedPlace('AgendaTab');
  await page.waitForTimeout(4000); // the label over the first session goes, and moves the others
  const today = (await page.getByRole('button', { pressed: true }).first().textContent()) ?? '';
  // The pressed button shows the day as month and day. A start on 14 June becomes "06-14" in UTC,
  // then "06.14", and is compared with that.
  const isToday = ({ startDate = 0 }) =>
    new Date(startDate).toISOString().slice(5, 10).replace('-', '.') === today;
  const plain = await servePlainAgenda({
    sessions: sessions.filter(isToday),
    speakers,
    settings: agenda,
  });

  // A click fails when several elements match, so a hidden Back button of another screen must be
  // left out.
  const goBack = () =>
    page.getByRole('button', { name: 'Back', exact: true }).filter({ visible: true }).click();
  const measures: Record<string, object> = {};

  const heart = await pressHeart(page);
  measures['heart pressed → filled'] = { app: ms(heart.took), 'rows redrawn': heart.rows };
  // The heart pressed above is filled now, so another empty one is looked for.
  const { heartX, heartY } = await visibleSession(page);
  const ofHeart = await writtenBy(page, () => page.mouse.click(heartX, heartY));
  await page.mouse.wheel(0, -400); // the days went while a session without a heart was looked for
  await page.waitForTimeout(500);
  // The entries are measured from top to bottom, and the last one leaves a session open. The
  // `goBack` after the loop returns to the agenda, where `openSessions` must begin.
  const written = {
    heart: ofHeart,
    day: await writtenBy(page, () => app.press('All days')),
    session: await writtenBy(page, async () => {
      const { x, y } = await visibleSession(page);
      await page.mouse.click(x, y);
    }),
  };
  for (const [what, size] of Object.entries(written)) {
    measures[`written for a ${what}`] = { app: kB(size) };
  }
  await goBack();

  // The second reading follows another 50 sessions. If it is clearly higher than the first, opened
  // sessions leave something behind in memory.
  const before = await openSessions(page, goBack, SESSIONS);
  const after = await openSessions(page, goBack, SESSIONS);
  measures[`memory after ${SESSIONS} and ${2 * SESSIONS} sessions`] = {
    app: `${before.toFixed(1)} and ${after.toFixed(1)} MB`,
  };

  // The order matters: the results below take index 0 for the app and 1 for the plain page. The
  // plain page goes back through the browser's history and waits only for the commit, since
  // `timed` waits for the list.
  const ways = [
    { name: 'app', address: platform.address, goBack },
    { name: 'plain', address: plain.address, goBack: () => page.goBack({ waitUntil: 'commit' }) },
  ];
  const flung: number[][] = [];
  const opened: number[][] = [];
  for (const way of ways) {
    flung.push(
      await repeat(async () => {
        // Loads the list anew for each run, so that no run starts where the flings of the last one
        // ended.
        await page.goto(way.address);
        await visibleSession(page);
        await page.waitForTimeout(3000);
        return flingAbout(page);
      }, 3),
    );
    await page.goto(way.address);
    await page.waitForTimeout(3000);
    opened.push(await slowed(page, () => repeat(() => thereAndBack(page, way.goBack))));
    await page.waitForTimeout(2000); // the app notes that it is back on the agenda
  }

  await page.close();
  // An init script runs in each document loaded after it is added. Added here, it can't weigh on
  // the measures above.
  await context.addInitScript(watchStart, IN_A_ROW);
  // The second entry waits for the first, so the starts of the app and of the plain page don't
  // compete for the CPU.
  const [own, other] = [
    await measureStarts(context, platform.address),
    await measureStarts(context, plain.address),
  ];
  for (const how of ['cold', 'warm'] as const) {
    measures[`restart → first row in the page, ${how}`] = beside(
      pick(own[how], 'inPage'),
      pick(other[how], 'inPage'),
    );
    measures[`restart → first row on the screen, ${how}`] = beside(
      pick(own[how], 'shown'),
      pick(other[how], 'shown'),
    );
  }
  measures[`lost in slow frames, ${FLINGS} flings`] = beside(flung[0], flung[1]);
  measures['to a session and back'] = beside(opened[0], opened[1]);

  plain.close();
  await context.close();
  await platform.close();
  return measures;
}
