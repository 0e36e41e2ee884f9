import type { ClassicPerson } from '../../server/world/records';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { fling, lostInSlowFrames } from './slowFrames';

/** A fling goes past fifteen members: these lead to the three hundredth. */
const FLINGS = 20;

const flingThrough = (app: AppInBrowser, slowdown: number) =>
  lostInSlowFrames(app.page, slowdown, async () => {
    for (let count = 0; count < FLINGS; count += 1) await fling(app.page);
  });

function row({ firstName, lastName, title, company, photoUrl }: ClassicPerson) {
  const picture = `<img src="${photoUrl}" width="60" height="60" style="border-radius:30px">`;
  return `<li style="display:flex;align-items:center;gap:12px;height:105px">${picture}<div><b>${firstName} ${lastName}</b><br>${title} @ ${company}</div></li>`;
}

/** Milliseconds lost in slow frames on the way through the members, page after page. */
export async function costOfMemberList(app: AppInBrowser, slowdown: number) {
  await app.open();
  await app.press('People', 'tab');
  await app.page.getByRole('searchbox').waitFor();
  await app.page.waitForTimeout(3000); // the start is over
  return flingThrough(app, slowdown);
}

/** The same for a plain HTML list that holds all of them. */
export async function costOfPlainList(
  app: AppInBrowser,
  members: ClassicPerson[],
  slowdown: number,
) {
  await app.page.goto(`${app.address}/_test/mailbox`);
  const rows = members.map(row).join('\n');
  await app.page.setContent(`<!doctype html><ul style="margin:16px;padding:0">${rows}</ul>`);
  await app.page.waitForTimeout(1000);
  return flingThrough(app, slowdown);
}
