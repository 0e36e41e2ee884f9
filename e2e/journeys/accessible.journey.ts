/*
 * Looks for what shuts people out of the app: axe checks pages in light and dark, and two further
 * journeys try the keyboard alone and reduced motion. Findings gather as texts and are compared
 * with an empty list at the end, so that one failure names every barrier found. The axe script has
 * to be added to the context before the app opens, because init scripts run only in documents
 * loaded afterwards.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type axe from 'axe-core';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { journey } from '../helpers/journey';

declare global {
  // Tells the type checker about the global that the init script sets; the import above is of
  // types only and loads nothing.
  interface Window {
    axe: typeof axe;
  }
}

const checks = readFileSync(createRequire(__filename).resolve('axe-core/axe.min.js'), 'utf8');
/**
 * The two heading rules carry none of the tags in `runOnly`, so they have to be enabled by name.
 */
const options: axe.RunOptions = {
  iframes: false,
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
  rules: { 'empty-heading': { enabled: true }, 'heading-order': { enabled: true } },
};

/** The grey of notes and the red of errors and of what is live belong to the design. */
const GIVEN = /#8c8c8c|#ed434b/;

/** What keeps somebody from reading or using the page, in light or dark. */
async function findBarriers({ page }: AppInBrowser, place: string) {
  const found: string[] = [];
  // The page is left in dark after the last round; the next call sets light again before it
  // checks.
  for (const colorScheme of ['light', 'dark'] as const) {
    await page.emulateMedia({ colorScheme });
    await page.waitForTimeout(400); // what fades or slides in has to stand still
    const { violations } = await page.evaluate((rules) => window.axe.run(rules), options);
    for (const { id, nodes } of violations) {
      for (const { failureSummary = '', html } of nodes) {
        // Only contrast findings are dropped for the given colours; any other rule still counts on
        // the same element.
        if (id === 'color-contrast' && GIVEN.test(failureSummary)) continue;
        found.push(`${place}, ${colorScheme}: ${id}, ${html.slice(0, 200)} ${failureSummary}`);
      }
    }
  }
  return found;
}

/** The label over the session that is on fades after two seconds, and can't be read while it does. */
const labelGone = ({ page }: AppInBrowser) =>
  page
    .getByText('Happening Now', { exact: true })
    .and(page.locator(':not([role="button"] *)'))
    .filter({ visible: true })
    .first()
    .waitFor({ state: 'detached' });

journey('nothing on the login page shuts anybody out', async ({ app, context }) => {
  await context.addInitScript(checks);
  await app.open();
  await app.seesLoginPage();
  assert.deepEqual(await findBarriers(app, 'login'), []);
});

journey('nothing on the main pages shuts anybody out', async ({ app, context }) => {
  await context.addInitScript(checks);
  const found: string[] = [];
  const look = async (place: string) => found.push(...(await findBarriers(app, place)));

  await app.followEvent();
  await app.open();
  await app.sees('Your Tickets');
  await look('home');
  await app.press(/^Messages/);
  await app.sees(/plum cake/);
  await look('messages');
  await app.page.setViewportSize({ width: 320, height: 568 }); // the conversation has to be scrolled
  await app.page.getByText(/plum cake/).click();
  await app.page.getByPlaceholder('Start typing').waitFor();
  await look('conversation');
  await app.page.setViewportSize({ width: 390, height: 844 });
  // Once out of the conversation and once out of the list of messages, to reach the tabs again.
  await app.press('Back');
  await app.press('Back');
  for (const [tab, text] of [
    ['Agenda', 'All Sessions'],
    ['Speakers', 'Sanne Achterberg'],
    ['People', 'Mirembe Nakato'],
    ['More', 'Floor Plan'],
  ]) {
    await app.press(tab, 'tab');
    await app.sees(text);
    // Where no such label is shown, this is over at once, as nothing matching counts as detached.
    await labelGone(app);
    await look(tab);
  }
  await app.page.getByText('Polls', { exact: true }).filter({ visible: true }).click();
  await app.sees('How was your first day?');
  await look('polls');
  await app.press('More', 'tab');
  await app.page.getByText('Partners', { exact: true }).filter({ visible: true }).click();
  await app.sees('Saltlight Energy');
  await look('partners');
  await app.choose('Saltlight Energy');
  await app.sees('Contact Info');
  await look('partner');
  assert.deepEqual(found, []);
});

journey('whoever writes by keyboard alone can go on after sending', async ({ app }) => {
  await app.followEvent();
  await app.open();
  await app.press(/^Messages/);
  await app.page.getByText(/plum cake/).click();
  const field = app.page.getByPlaceholder('Start typing');
  await field.fill('On my way');
  // Pressing a key on the button moves the focus there, away from the field.
  await app.page.getByRole('button', { name: 'Send', exact: true }).press('Enter');
  await app.sees('On my way');
  // Typed to whatever has the focus. The field holds exactly this text only if sending emptied it
  // and gave the focus back.
  await app.page.keyboard.type('Nearly there');
  assert.equal(await field.inputValue(), 'Nearly there');
});

journey('who asks for less motion sees none', async ({ app }) => {
  await app.page.emulateMedia({ reducedMotion: 'reduce' });
  await app.followEvent();
  await app.open();
  const item = app.page.getByText('My Events', { exact: true });
  await item.waitFor({ state: 'attached' }); // beside the screen
  // The handle keeps the set alive in the page, where the interval goes on adding to it while the
  // menu opens. Equal positions count once.
  const seen = await item.evaluateHandle((element) => {
    const places = new Set<number>();
    const look = () => places.add(element.getBoundingClientRect().left);
    look();
    setInterval(look, 10);
    return places;
  });
  await app.press('Menu');
  await app.page.waitForTimeout(1000);
  const places = await seen.evaluate((all) => [...all]);
  // More than one place proves that the menu moved at all; three leave room for one stop between
  // start and end. Places such as -300 and 0 pass, while a slide seen at -300, -200, -100 and 0
  // fails.
  assert.ok(places.length > 1 && places.length <= 3, `It slides: ${places}`);
});
