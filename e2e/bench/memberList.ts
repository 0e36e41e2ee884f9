import type { Browser } from 'playwright-core';
import { classicPerson } from '../../server/services/people';
import { startPlatform } from '../../server/startPlatform';
import type { ClassicPerson } from '../../server/world/records';
import { AppInBrowser } from '../helpers/appInBrowser';
import { PHONE } from '../helpers/browser';
import { fling, lostInSlowFrames } from './slowFrames';
import { CPU_SLOWDOWN } from './starts';

const EVENT = 77;
const MEMBERS = 300;
/** One goes past fifteen members. */
const FLINGS = MEMBERS / 15;
const RUNS = 3;

/** As plain as HTML can be. Its pictures come as they are needed, as the app's do. */
const row = ({ firstName, lastName, title, company, photoUrl }: ClassicPerson) =>
  `<li><img src="${photoUrl}" alt="" loading="lazy"><p><b>${firstName} ${lastName}</b><br>${title} @ ${company}</p></li>`;

const plainList = (members: ClassicPerson[]) => `<!doctype html><style>
  ul { margin: 0; padding: 0 16px; font: 14px sans-serif }
  li { display: flex; align-items: center; gap: 12px; height: 105px }
  img { width: 60px; height: 60px; border-radius: 30px; background: #ccc }
</style><ul>${members.map(row).join('\n')}</ul>`;

/**
 * Milliseconds lost in slow frames on the way to the three hundredth member: in the app, which
 * fetches them page after page, and in a plain HTML list that has them all.
 */
export async function measureMembers(browser: Browser) {
  const platform = await startPlatform({ app: process.env.GENERAL_APP, scale: 10 });
  const { people, events } = platform.platform.world;
  const members = events[EVENT].community.members
    .slice(0, MEMBERS + 10)
    .map((id) => classicPerson(people[id], false));

  /** On a browser that has seen none of the pictures. */
  async function flingThrough(open: (app: AppInBrowser) => Promise<void>) {
    const context = await browser.newContext({ ...PHONE, serviceWorkers: 'block' });
    await context.addInitScript('globalThis.__name = (named) => named');
    const app = new AppInBrowser(await context.newPage(), platform.address);
    await open(app);
    await app.page.waitForTimeout(3000); // what the start fetches has come
    const lost = await lostInSlowFrames(app.page, CPU_SLOWDOWN, async () => {
      for (let count = 0; count < FLINGS; count += 1) await fling(app.page);
    });
    await context.close();
    return lost;
  }

  const lost = { app: [] as number[], plain: [] as number[] };
  for (let run = 0; run < RUNS; run += 1) {
    lost.app.push(
      await flingThrough(async (app) => {
        await app.followEvent();
        await app.open();
        await app.press('People', 'tab');
        await app.page.getByRole('searchbox').waitFor();
      }),
    );
    lost.plain.push(
      await flingThrough(async ({ page, address }) => {
        await page.goto(`${address}/_test/mailbox`);
        await page.setContent(plainList(members));
      }),
    );
  }
  await platform.close();
  return lost;
}
