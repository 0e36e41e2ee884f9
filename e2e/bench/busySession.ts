/*
 * Compares a session's page during six quiet seconds with the same page while its chat receives 20
 * messages a second. The session is first moved to the present, then opened in the app and given
 * time to settle. Both measurements use one page and one CPU slowdown, and the quiet one comes
 * first, before the chat has filled.
 */
import { setTimeout as wait } from 'node:timers/promises';
import type { Browser } from 'playwright-core';
import { startPlatform } from '../../server/startPlatform';
import { AppInBrowser } from '../helpers/appInBrowser';
import { PHONE } from '../helpers/browser';
import { openListed } from '../helpers/openListed';
import { lostInSlowFrames } from './slowFrames';
import { CPU_SLOWDOWN } from './starts';

const SESSION = 770004;
const SECONDS = 6;
const MESSAGES_A_SECOND = 20;

/** Milliseconds that a session's page loses in slow frames while its chat is quiet, and busy. */
export async function measureBusySession(browser: Browser) {
  const running = await startPlatform({ app: process.env.GENERAL_APP });
  const ask = (method: string, path: string, body: object) =>
    fetch(`${running.address}/_test/${path}`, {
      method,
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });
  // The session began ten minutes ago and has 50 left, so it is under way during the whole
  // measurement.
  await ask('PATCH', `sessions/${SESSION}`, { startsInMinutes: -10, lengthMinutes: 60 });
  const { session } = running.platform.world.sessions[SESSION];
  const [{ channelId }] = session.chat.channels;

  const context = await browser.newContext({ ...PHONE, serviceWorkers: 'block' });
  await context.addInitScript('globalThis.__name = (named) => named');
  const app = new AppInBrowser(await context.newPage(), running.address);
  await app.followEvent();
  await openListed(app, session);
  await app.sees('Ask');
  await wait(3000); // what opens with the page has come

  const write = async (count: number) => {
    const start = Date.now();
    for (let sent = 0; sent < count; sent += 1) {
      // Each message has its time counted from the start, so delays don't add up: message 40 is
      // due after 2,000 ms. One that is late goes out without a real wait.
      await wait(start + (sent * 1000) / MESSAGES_A_SECOND - Date.now());
      const text = `Message ${sent}`;
      // Not awaited, or slow answers would lower the rate.
      ask('POST', 'chat/messages', { eventId: 77, from: 'priya@example.com', text, channelId });
    }
  };
  const quiet = await lostInSlowFrames(app.page, CPU_SLOWDOWN, () => wait(1000 * SECONDS));
  const busy = await lostInSlowFrames(app.page, CPU_SLOWDOWN, () =>
    write(SECONDS * MESSAGES_A_SECOND),
  );
  // Proves that messages reached the page; otherwise a silent chat could pass for a busy one.
  await app.sees(/^Message \d+$/);
  await context.close();
  await running.close();
  return { quiet, busy };
}
