/*
 * Runs the benchmarks from the command line with one shared browser and prints their results.
 * `main` checks the given names against `PARTS` and awaits the chosen parts one by one. Each part
 * calls a measuring function and turns its raw numbers into a table or a sentence. The starts are
 * measured here, by `measure`, which compares the app with a plain page of the same event served
 * by `serve`; the other measurements are imported.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { type Browser, type BrowserContext, chromium } from 'playwright-core';
import { startPlatform } from '../../server/startPlatform';
import type { Session } from '../../server/world/records';
import { AppInBrowser } from '../helpers/appInBrowser';
import { BROWSER_OPTIONS, PHONE } from '../helpers/browser';
import { measureAgenda } from './agenda';
import { measureBusySession } from './busySession';
import { measureChat } from './chat';
import { measureConversations } from './conversation';
import { measureFlicks } from './flicks';
import { measureMembers } from './memberList';
import { html } from './plainAgenda';
import {
  CPU_SLOWDOWN,
  FIRST_SECONDS,
  longestWait,
  median,
  pick,
  RUNS,
  repeat,
  type Start,
  spread,
  start,
  watchStart,
} from './starts';
import { costOfTabSwitch } from './tabSwitch';
import { writtenBy } from './written';

const SCALE = 10;

/** The event as a plain page: everything that the app holds of its agenda, as headings and text. */
function plainPage(name: string, sessions: Session[]) {
  const rows = sessions.map(
    ({ id, title, description = '' }) =>
      `<article id="s${id}"><h3>${html(title)}</h3><p>${html(description)}</p></article>`,
  );
  // The event's name must stand in the page, because `measure` gives it to `watchStart` for the
  // app and this page alike.
  return `<!doctype html><meta name="viewport" content="width=device-width"><title>${name}</title><h1>${name}</h1>${rows.join('\n')}`;
}

/** Serves one page; a warm start may keep it. */
async function serve(html: string) {
  // Whatever path is asked for, the answer is the same page. The browser may reuse it for 600
  // seconds, ten minutes.
  const server = createServer((_, answer) => {
    answer.writeHead(200, {
      'content-type': 'text/html; charset=utf-8',
      'cache-control': 'max-age=600',
    });
    answer.end(html);
  });
  // Port 0 lets the system choose a free one. The number is known only once the server listens,
  // hence the wait before `address()` is read.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return { address: `http://localhost:${(server.address() as AddressInfo).port}/`, server };
}

/** Characters that one press on another tab writes to the device. */
async function costOfSmallChange(app: AppInBrowser) {
  await app.open();
  await app.sees('More');
  await app.page.waitForTimeout(3000); // what the start fetched is written too
  // Both presses belong to the measured work: the one on "More" and the one on "Polls".
  return writtenBy(app.page, async () => {
    await app.page.getByText('More', { exact: true }).click();
    await app.page.getByText('Polls').click();
  });
}

async function measure(browser: Browser) {
  const platform = await startPlatform({ app: process.env.GENERAL_APP, scale: SCALE });
  const context: BrowserContext = await browser.newContext({ ...PHONE, serviceWorkers: 'block' });
  await context.addInitScript('globalThis.__name = (named) => named');
  const app = new AppInBrowser(await context.newPage(), platform.address);
  const { event, sessions } = await app.followEvent();
  // As after any earlier run: the state is in the app's own form.
  await app.open();
  await app.sees('More');
  await app.page.waitForTimeout(3000);
  // Counts the characters of the stored values, without their keys. It is read before the measured
  // starts, which could change what is stored.
  const stored = Object.values(await app.storage.plain()).join('').length;
  const plain = await serve(plainPage(event.name, sessions));

  // Added after the preparing start, so that it watches only the documents loaded from here on.
  await context.addInitScript(watchStart, event.name);
  // Gives back a function and starts nothing yet: `repeat` calls it for the runs.
  const open = (address: string, isCold: boolean) => () => start(app.page, address, isCold);
  const rows: Record<string, Start[]> = {};
  // `showStart` builds these names again from "cold" and "warm" to find the rows, so both places
  // must change together.
  rows['app, cold'] = await repeat(open(platform.address, true));
  rows['plain page, cold'] = await repeat(open(plain.address, true));
  rows['app, warm'] = await repeat(open(platform.address, false));
  rows['plain page, warm'] = await repeat(open(plain.address, false));
  const waits = await repeat(() => longestWait(app.page, platform.address));

  const change = await costOfSmallChange(app);
  // One after the other: first at the normal speed, then with the CPU slowed down.
  const tabSwitch = {
    here: await costOfTabSwitch(app),
    slowed: await costOfTabSwitch(app, CPU_SLOWDOWN),
  };
  plain.server.close();
  await context.close();
  await platform.close();
  return { rows, waits, stored, change, tabSwitch };
}

async function showStart(browser: Browser) {
  const { rows, waits, stored, change, tabSwitch } = await measure(browser);
  console.log(
    `\nStored state ${(stored / 1e6).toFixed(1)} MB, CPU slowed ${CPU_SLOWDOWN} times, median of ${RUNS}`,
  );
  // Each column takes one figure out of all runs of a row. Script size is the median in thousands:
  // 845,300 is shown as 845.
  console.table(
    Object.fromEntries(
      Object.entries(rows).map(([name, runs]) => [
        name,
        {
          'first screen in the page, ms': spread(pick(runs, 'inPage')),
          'on the screen, ms': spread(pick(runs, 'shown')),
          'blocked, ms': spread(pick(runs, 'blocked')),
          'script, kB': Math.round(median(pick(runs, 'script')) / 1000),
        },
      ]),
    ),
  );
  for (const how of ['cold', 'warm']) {
    // Divides the medians, for the page and for the screen separately: 900 ms in the app and 300
    // ms on the plain page are shown as 3.0.
    const [inPage, shown] = (['inPage', 'shown'] as const).map((name) => {
      const [app, plain] = [rows[`app, ${how}`], rows[`plain page, ${how}`]];
      return (median(pick(app, name)) / median(pick(plain, name))).toFixed(1);
    });
    console.log(`App to plain page, ${how}: ${inPage} in the page, ${shown} on the screen`);
  }
  console.log(
    `In the first ${FIRST_SECONDS} s after a start, a press waits at most ${spread(waits)} ms`,
  );
  // Characters are shown as kilobytes, one for one: 12,340 become 12.3 kB.
  console.log(`One small change writes ${(change / 1000).toFixed(1)} kB`);
  const { here, slowed } = tabSwitch;
  console.log(
    `A visited tab comes back with ${here.toFixed(0)} ms of script, slowed down ${slowed.toFixed(0)} ms`,
  );
}

async function showAgenda(browser: Browser) {
  console.log('\nThe agenda, beside a plain HTML page of the same sessions');
  console.table(await measureAgenda(browser));
}

async function showConversations(browser: Browser) {
  console.log('\nA conversation, from the press on it to its newest message');
  console.table(await measureConversations(browser));
}

async function showMembers(browser: Browser) {
  const { app, plain } = await measureMembers(browser);
  // The ratio uses the medians themselves and not the printed texts, so it is rounded only once.
  const times = (median(app) / median(plain)).toFixed(1);
  console.log(
    `\nFlung through 300 members, the app loses ${spread(app)} ms in slow frames and a plain list ${spread(plain)} ms: ${times} times`,
  );
}

async function showFlicks(browser: Browser) {
  // The tabs are measured in turn, each with a call of its own.
  for (const tab of ['Agenda', 'People'] as const) {
    const seen = await measureFlicks(browser, tab);
    // A share becomes a percentage for each run: 0.034 is shown as 3.4.
    const blank = seen.map((one) => (100 * one.blank).toFixed(1)).join(', ');
    const longest = spread(seen.map((one) => one.longest));
    console.log(
      `\n${tab}, flicked through: blank for ${blank}% of the time, the longest frame takes ${longest} ms`,
    );
  }
}

async function showChat(browser: Browser) {
  const { long, short, redrawn } = await measureChat(browser);
  console.log(
    `A conversation of 1,000 messages opens in ${spread(long)} ms, one of 20 in ${spread(short)} ms; typing redraws ${redrawn} elements beside the input`,
  );
}

async function showSession(browser: Browser) {
  const session = await measureBusySession(browser);
  console.log(
    `In 6 s a session's page loses ${Math.round(session.quiet)} ms in slow frames, and ${Math.round(session.busy)} ms with 20 messages a second in its chat`,
  );
}

/**
 * The keys are the names that the command line accepts, and their order is the order in which the
 * parts run. A new part needs only an entry here.
 */
const PARTS: Record<string, (browser: Browser) => Promise<void>> = {
  start: showStart,
  agenda: showAgenda,
  conversations: showConversations,
  members: showMembers,
  flicks: showFlicks,
  chat: showChat,
  session: showSession,
};

/** All parts, or those that were named. */
async function main() {
  const named = process.argv.slice(2);
  // Checked before the browser starts, so that a mistyped name ends the run at once and not after
  // minutes of measuring.
  const unknown = named.filter((name) => !(name in PARTS));
  if (unknown.length > 0) {
    throw new Error(`There is no "${unknown}": name any of ${Object.keys(PARTS).join(', ')}`);
  }
  const browser = await chromium.launch(BROWSER_OPTIONS);
  for (const [name, show] of Object.entries(PARTS)) {
    // Without names, everything runs. With "chat start", the start still comes first, as in the
    // table. Each part is awaited, since two at once would slow each other down.
    if (named.length === 0 || named.includes(name)) await show(browser);
  }
  // An open browser would keep the process from ending.
  await browser.close();
}

main();
