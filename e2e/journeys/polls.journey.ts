/*
 * Answers polls the way a visitor does, with interruptions: a reload in the middle, a refused vote
 * and a double press. The app is driven on the screen, while the stored answers are read from the
 * running platform. Polls are found by name on both sides, so a renamed poll has to be looked up
 * by its new name.
 */
import assert from 'node:assert/strict';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { eventually } from '../helpers/eventually';
import { type Control, journey } from '../helpers/journey';

const FIRST_DAY = 'How was your first day?';

async function openPolls(app: AppInBrowser) {
  await app.followEvent();
  await app.open();
  await app.press('More', 'tab');
  await app.page.getByText('Polls', { exact: true }).filter({ visible: true }).click();
}

/**
 * Returns the platform's live entry, so results read after a vote contain it. A name that doesn't
 * exist fails here and not later with a vague error.
 */
const pollCalled = (platform: Control, name: string) => {
  const { polls } = platform.running.platform.world;
  const found = Object.values(polls).find(({ poll }) => poll.name === name);
  assert.ok(found);
  return found;
};

/**
 * Each div around the heading matches as well, from the page down to the card. The last match in
 * document order is the innermost one, so the button belongs to this poll and not to a neighbour.
 */
const buttonOf = (app: AppInBrowser, name: string, button: string) =>
  app.page
    .locator('div', { has: app.page.getByRole('heading', { name, exact: true }) })
    .last()
    .getByRole('button', { name: button });

journey('a vote that was interrupted goes on where it stopped', async ({ app, platform }) => {
  await openPolls(app);
  await buttonOf(app, FIRST_DAY, 'Take Poll').click();
  await app.sees('1 out of 2');
  // Without an answer Next must not react. Playwright waits for a button to be enabled before it
  // clicks, so the click runs into its 500 ms limit and is rejected.
  await assert.rejects(app.page.getByRole('button', { name: 'Next' }).click({ timeout: 500 }));
  await app.page.getByRole('radio', { name: 'At once' }).click();
  await app.press('Next');
  await app.page.getByPlaceholder('Write answer here').fill('Longer <b>breaks</b>');
  // Both the place and the text must be stored before the reload, or the poll would start from its
  // first question.
  await app.hasSavedPlace('SinglePoll');
  await eventually(async () =>
    assert.match((await app.storage.plain())['root/polls'], /Longer <b>breaks/),
  );

  await app.page.reload();
  await app.sees('2 out of 2');
  await app.sees('Longer <b>breaks</b>');
  // The rule is used up after one vote, so the second submission gets through.
  const refusal = { method: 'POST', path: '/api/v2/polls/*/vote', times: 1, status: 500 };
  await platform.ask('POST', 'rules', refusal);
  await app.press('Submit');
  await app.sees('Ummmm.... just try again');
  const { count } = await platform.ask('GET', 'calls?method=POST&path=/api/v2/polls/*/vote');
  // The refused vote was sent once, with no silent repetition by the app.
  assert.equal(count, 1);
  await app.sees('Longer <b>breaks</b>');
  await app.page.getByRole('button', { name: 'Submit' }).dblclick();
  await app.sees('Thanks so much!');
  const { results, poll } = pollCalled(platform, FIRST_DAY);
  const texts = results[poll.questions[1].id].texts.filter((text) => text.startsWith('Longer <b>'));
  // A double press on Submit may leave the answer in the results just once. The beginning of the
  // text tells it from answers that were there before.
  assert.equal(texts.length, 1);
  await app.page.reload();
  await app.press('Go back to polls');
  await buttonOf(app, FIRST_DAY, 'Completed').waitFor();
});

journey('a poll opens when the organiser starts it', async ({ app, platform }) => {
  await openPolls(app);
  const { poll } = pollCalled(platform, 'The lamp over the harbour');
  await buttonOf(app, poll.name, 'Not Active').waitFor();
  await platform.ask('PATCH', `polls/${poll.id}`, { start: true });
  // The app isn't touched after the start, so it has to learn of it by itself. The longer limit
  // allows for that.
  await buttonOf(app, poll.name, 'Take Poll').waitFor({ timeout: 30_000 });
});

journey('a title of two lines leaves the whole way out to press', async ({ app, platform }) => {
  const { poll } = pollCalled(platform, FIRST_DAY);
  const name = 'How was your first day by the water, and what would you change?';
  await platform.ask('PATCH', `polls/${poll.id}`, { name });
  await openPolls(app);
  await buttonOf(app, name, 'Take Poll').click();
  await app.page.getByRole('heading', { name, exact: true }).last().waitFor();
  const back = app.page.getByRole('button', { name: 'Back', exact: true }).last();
  // The position counts from the button's top left corner. A long title that covered the button's
  // inner edge would catch this press.
  await back.click({ position: { x: 23, y: 12 } }); // at its inner edge
  await buttonOf(app, name, 'Take Poll').waitFor();
});
