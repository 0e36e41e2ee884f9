/*
 * Follows questions to a session from the first draft to what others read of them, including votes
 * and anonymous askers. The session is moved in time so that it is running, then the app opens it
 * from the agenda. Rules on the platform delay, refuse or cut calls, and the platform's own list
 * of questions shows what really arrived. Journeys with a second reader use a separate browser
 * context.
 */
import assert from 'node:assert/strict';
import { AppInBrowser } from '../helpers/appInBrowser';
import { PHONE } from '../helpers/browser';
import { eventually } from '../helpers/eventually';
import { type Control, journey } from '../helpers/journey';
import { findListed, openListed, openShown } from '../helpers/openListed';

const SESSION = 770004;
const QUESTION = 'Do whales mind <b>ferries</b>? 🐋';

type Asked = { id: string; text: string; status: string; voteCount: number };
const allAsked = (platform: Control): Promise<Asked[]> =>
  platform.ask('GET', `questions?sessionId=${SESSION}`);

/**
 * Moves the session so that it began 5 minutes ago and lasts 60, which leaves 55 minutes for the
 * journey.
 */
const start = (platform: Control) =>
  platform.ask('PATCH', `sessions/${SESSION}`, { startsInMinutes: -5, lengthMinutes: 60 });

/** Opens the session as it runs, on the phone of somebody. */
async function listen(app: AppInBrowser, platform: Control, email?: string) {
  // The time is changed before the app loads anything, so the app meets a running session from the
  // start.
  await start(platform);
  await app.followEvent(email);
  await openListed(app, platform.running.platform.world.sessions[SESSION].session);
  await app.sees('Latest questions');
}

async function seeAll(app: AppInBrowser) {
  await app.press('View all');
  await app.press('Latest'); // the session's page lies behind by now
}

const field = (app: AppInBrowser) => app.page.getByPlaceholder('What would you like to know?');

journey('a question outlives whatever happens until everybody reads it', async (world) => {
  const { app, platform } = world;
  await listen(app, platform);
  await app.sees('Nothing here yet.');
  await app.press('Ask');
  await field(app).fill(QUESTION);
  await app.hasSavedPlace('AskQuestion');
  await app.open();
  // After opening, the field may exist before its draft is back, so its value is read until it
  // fits.
  await eventually(async () => assert.equal(await field(app).inputValue(), QUESTION));

  await platform.ask('POST', 'rules', {
    method: 'POST',
    path: '/questions',
    status: 409,
    delayMs: 3000, // until the session's page is there to say so
    times: 1,
  });
  await app.press('Send');
  await app.sees('We Failed to send your question, please');
  await app.page.getByRole('button', { name: 'Try again' }).click();
  // The refused question must return to the field complete, with its markup and its emoji, ready
  // to be sent again.
  assert.equal(await field(app).inputValue(), QUESTION);
  await app.press('Send');
  await app.sees('Your question has been sent for moderator approval');

  // The id differs from run to run and is set aside for the approval. The rest is compared as a
  // whole, and the empty remainder shows that the refused try left no second question.
  const [{ id, ...asked }, ...more] = await allAsked(platform);
  assert.deepEqual([asked, more], [{ text: QUESTION, status: 'waiting', voteCount: 0 }, []]);
  await platform.ask('POST', `questions/${id}/approve`);
  await app.sees('Your question has been posted');
  await app.page.getByRole('button', { name: `Vote: ${QUESTION}` }).waitFor();
  await app.picture('question');
});

journey(
  'the questions come once calls get through, though the device was online',
  async ({ app, platform }) => {
    const { session } = platform.running.platform.world.sessions[SESSION];
    await start(platform);
    await app.followEvent();
    await app.open();
    await findListed(app, session);
    // From here on calls to this session are cut, while the browser still counts as online. No
    // event about a returning connection will come, so the app must try again on its own.
    await platform.ask('POST', 'rules', { path: `/sessions/${SESSION}`, cut: true });
    await openShown(app, session);
    // Long enough for the first calls to fail before the rule is lifted.
    await app.page.waitForTimeout(3000);
    await platform.ask('DELETE', 'rules');
    await app.sees('Latest questions');
  },
);

journey('a vote counts once, and goes back when it is refused', async ({ app, platform }) => {
  const asked = { sessionId: SESSION, from: 'priya@example.com', text: QUESTION };
  await platform.ask('POST', 'questions', asked);
  await listen(app, platform);
  const vote = app.page.getByRole('button', { name: `Vote: ${QUESTION}` });
  // Waits for the button in the given state, so a state that lasts only a moment is caught while
  // it is there.
  const is = (pressed: boolean) =>
    app.page.getByRole('button', { name: `Vote: ${QUESTION}`, pressed }).waitFor();
  const votes = async () => (await allAsked(platform))[0].voteCount;

  // The second press of a double click must not take the vote back.
  await vote.dblclick();
  await is(true);
  await app.sees(/• 1 vote$/);
  await eventually(async () => assert.equal(await votes(), 1));

  const refusal = { method: 'DELETE', path: '/vote', status: 409, times: 1, delayMs: 500 };
  await platform.ask('POST', 'rules', refusal);
  await vote.click();
  // The button changes before the server has answered and returns after the refusal. The delay of
  // 500 ms keeps the state between them long enough to be seen.
  await is(false);
  await is(true);
  assert.equal(await votes(), 1);

  await seeAll(app);
  // The session's page with the same button still lies behind the full list, so the visible one is
  // chosen.
  await vote.filter({ visible: true }).click();
  await eventually(async () => assert.equal(await votes(), 0));
  await app.press('Back');
  // The vote was taken back in the full list, and the session's page has to know it too.
  await is(false);
});

journey('who asks without a name stays unknown to others', async ({ app, platform, context }) => {
  await listen(app, platform);
  await app.press('Ask');
  await field(app).fill(QUESTION);
  await app.page.getByRole('switch', { name: 'Ask without my name' }).click();
  await app.press('Send');
  await app.sees('Your question has been sent for moderator approval');
  const [{ id }] = await allAsked(platform);
  await platform.ask('POST', `questions/${id}/approve`);

  const phone = await context.browser()?.newContext(PHONE);
  assert.ok(phone);
  const priya = new AppInBrowser(await phone.newPage(), app.address);
  const told: Promise<string>[] = [];
  // The listener is set before Priya opens anything, so that answers from the very first call are
  // collected. Their texts are promises and are awaited together at the end.
  priya.page.on('response', (answer) => {
    if (answer.url().includes('/qna/') && answer.ok()) told.push(answer.text());
  });
  await listen(priya, platform, 'priya@example.com');
  await seeAll(priya);
  await priya.sees('Anonymous');
  const answers = (await Promise.all(told)).join();
  // Makes sure that the collected answers contain the question at all. Without this, the search
  // for the name would also pass on nothing.
  assert.ok(answers.includes('ferries'));
  // Hiding the name on the screen is not enough: it must not be in the data sent to Priya's phone
  // either.
  assert.doesNotMatch(answers, /Anna|Lindqvist/);
});
