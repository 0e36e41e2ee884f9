/*
 * Follows a session through its countdown, broadcast, chat, rating, calendar entry, attachments
 * and speakers. Most journeys enter through openSession, which changes a session on the platform
 * and then opens it in the app. Clocks, rules and routes that should affect the opening must
 * therefore be set up before it is called. What comes of a press is read from the page, and for
 * ratings from the platform's world too.
 */
import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import type { Session } from '../../server/world/records';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { eventually } from '../helpers/eventually';
import { type Control, journey } from '../helpers/journey';
import { openListed } from '../helpers/openListed';

const EVENT = 77;
const PRIYA = 'priya@example.com';

type World = { app: AppInBrowser; platform: Control };

/** Finds a session by its title, with what the platform's switches make of it, and opens it. */
async function openSession({ app, platform }: World, changes: object) {
  const { sessions } = await app.followEvent();
  // Takes the first session that has neither registration nor a recording. If there is none, the
  // destructuring throws and the journey ends here.
  const { id } = sessions.find((one: Session) => !one.registration && !one.enableRecordingSession);
  // The caller's changes come last, so they win over the length of 60 minutes.
  await platform.ask('PATCH', `sessions/${id}`, { lengthMinutes: 60, ...changes });
  // Read after the change, so the caller gets the session with its new times; the calendar journey
  // compares them with the downloaded entry.
  const { session } = platform.running.platform.world.sessions[id];
  await openListed(app, session);
  return session;
}

/** Seconds for which the player's page has played since it was loaded. */
async function playedFor(app: AppInBrowser) {
  const clock = app.page.frameLocator('iframe').getByRole('timer');
  // A clock at 01:05 gives 1 * 60 + 5 = 65. Without a match both parts are undefined and the
  // result is NaN, which fails any comparison made with it.
  const [, minutes, seconds] = /(\d+):(\d+)/.exec((await clock.textContent()) ?? '') ?? [];
  return Number(minutes) * 60 + Number(seconds);
}

journey('a session counts down, and goes live by itself', async (world) => {
  const { app } = world;
  // Has to come before the session is opened, so that the page's timers run on the clock that is
  // moved forward below.
  await app.page.clock.install();
  await openSession(world, { startsInMinutes: 3, videoType: 'WEBCASTING' });
  // Some time passes between the change on the platform and this look, so the last minute digit
  // and the seconds are left open.
  await app.sees(/^Live in 00:0\d:\d\d$/);
  // Skips the whole countdown of three minutes. The page is not loaded again, so it has to go live
  // on its own.
  await app.page.clock.fastForward(3 * 60_000);
  // The time gone by stands before the slash and the length after it: 60 minutes are 01:00:00.
  await app.sees(/^00:0\d:\d\d\/01:00:00$/);
  await app.page.frameLocator('iframe').getByRole('timer').waitFor();
});

journey('a broadcast plays on, whatever happens around it', async (world) => {
  const { app } = world;
  await openSession(world, { startsInMinutes: -10, videoType: 'WEBCASTING' });
  const before = await playedFor(app);
  await app.press('Rate');
  await app.press('Cancel');
  await app.page.getByRole('button', { name: 'Refresh' }).press('Enter');
  await app.page.waitForTimeout(4000);
  // The player counts from its own loading. If it stood at 10 before, it must now show at least
  // 14, while one that was loaded anew would be back at about 4.
  assert.ok((await playedFor(app)) >= before + 4, 'The player was loaded anew');
});

journey('a refused broadcast says why', async (world) => {
  const { app } = world;
  const live = { startsInMinutes: -10, videoType: 'WEBCASTING' };
  await openSession(world, { ...live, refusalReason: 'TICKET_TYPE' });
  await app.sees('Access to the online session is restricted to specific tickets only');
  await app.press('Ok');
  // The message has been dismissed, so asking again must give the reason a second time and not
  // fail silently.
  await app.press('Join Broadcast');
  await app.sees('Access to the online session is restricted to specific tickets only');
});

journey('a session shows what its people write, once the chat can be reached', async (world) => {
  const { app, platform } = world;
  const { sessions } = await app.followEvent();
  // The journey writes to a channel and later opens a question, so it needs a session that has
  // both chat and questions.
  const session = sessions.find((one: Session) => one.chat?.channels.length && one.qna?.enable);
  const changes = { startsInMinutes: -10, lengthMinutes: 60, registration: false };
  await platform.ask('PATCH', `sessions/${session.id}`, changes);
  // Set before the session is opened, so the very first contact with the chat fails. After the
  // rule is deleted, Try again has to be enough, without a reload.
  await platform.ask('POST', 'rules', { path: '/chat/v1', status: 503 });
  await openListed(app, session);
  await app.sees('Session chat is currently unavailable');
  await platform.ask('DELETE', 'rules');
  await app.press('Try again');
  await app.sees('Everybody');

  const [{ channelId }] = session.chat.channels;
  const text = 'Is the shrimp in the room?';
  // Sent past the app while the session is open, so the message has to arrive by itself.
  await platform.ask('POST', 'chat/messages', { eventId: EVENT, from: PRIYA, channelId, text });
  await app.sees(text);
  await app.picture('session-chat');
  await app.press('Reply');
  await app.page.getByPlaceholder('Start typing...').fill('Listen');
  await app.press('Send');
  await app.goBack();
  await app.sees('1 Reply');
  // The question mark in the text would be read as part of the pattern, so it is escaped. The text
  // has just one, which is why a single replace will do.
  await app.press(new RegExp(`: ${text.replace('?', '\\?')}$`));
  await app.sees('How loud is a rowing boat?');
});

journey(
  'a rating is kept, but not what was cancelled, and nothing typed is lost',
  async (world) => {
    const { app, platform } = world;
    const { id } = await openSession(world, { startsInMinutes: -10 });
    const feedback = app.page.getByPlaceholder('Leave further feedback...');
    const stars = (count: number) => app.page.getByRole('button', { name: `${count} stars` });
    // Looks through all people for a rating of this session and gives undefined as long as there
    // is none. It reads the world anew at each call, so eventually can repeat it.
    const saved = () => {
      const { people } = platform.running.platform.world;
      return Object.values(people).find(({ ratings }) => ratings[id])?.ratings[id];
    };

    await app.press('Rate');
    await stars(4).click();
    await feedback.fill('More whales, please');
    // The first SEND is refused with 409. The rule is then used up, and the second SEND goes
    // through.
    await platform.ask('POST', 'rules', { method: 'PUT', path: '/rate', times: 1, status: 409 });
    await app.press('SEND');
    await app.sees('Ummmm.... just try again');
    // The form closes although sending failed. It must be gone before Rate is pressed again, or
    // the check below could read the old field instead of the reopened one.
    await feedback.waitFor({ state: 'detached' });
    await app.press('Rate');
    assert.equal(await feedback.inputValue(), 'More whales, please');
    await app.press('SEND');
    await eventually(async () =>
      assert.deepEqual(saved(), { rate: 4, feedback: 'More whales, please' }),
    );
    await feedback.waitFor({ state: 'detached' });

    await app.press('Rate');
    // Two stars are chosen but cancelled, so the form must open with four again and the platform
    // must still hold four.
    await stars(2).click();
    await app.press('Cancel');
    await app.press('Rate');
    assert.equal(await feedback.inputValue(), 'More whales, please');
    await app.page.getByRole('button', { name: '4 stars', pressed: true }).waitFor();
    assert.equal(saved()?.rate, 4);
  },
);

journey('another star leaves the words that were given before', async (world) => {
  const { app, platform } = world;
  const { people, logins, events } = platform.running.platform.world;
  const { ratings } = people[logins['anna@example.com'].personId];
  const given = { rate: 3, feedback: 'More whales, please' };
  // Which session will be opened is decided later, in openSession, so every session of the event
  // gets the rating.
  for (const id of events[EVENT].sessionIds) ratings[id] = given;
  // Reading the earlier rating fails until the rule is deleted, so the first press on Rate brings
  // an apology. The second press can read it, and sending five stars must then keep the words.
  await platform.ask('POST', 'rules', { method: 'GET', path: '/rate', status: 500 });

  const { id } = await openSession(world, { startsInMinutes: -10 });
  await app.press('Rate');
  await app.sees('Ummmm.... just try again');
  await platform.ask('DELETE', 'rules');
  await app.press('Rate');
  await app.press('5 stars');
  await app.press('SEND');
  await eventually(async () => assert.deepEqual(ratings[id], { ...given, rate: 5 }));
});

journey(
  'a calendar on the other side of the world gets the right hour',
  async (world) => {
    const { app, platform } = world;
    const session = await openSession(world, { startsInMinutes: 24 * 60 });
    // The wait begins before the press, or a quick download could be missed.
    const download = app.page.waitForEvent('download');
    await app.press('Add');
    const entry = await readFile(await (await download).path(), 'utf8');
    // Turns a time into the form that calendar files use: T09:30:00.000Z becomes T093000Z. The Z
    // stays, so the entry is compared in UTC and not in the phone's zone.
    const at = (time = '') => time.replace(/[-:]|\.\d+/g, '');
    assert.ok(entry.includes(`DTSTART:${at(session.startTime)}`), entry);
    assert.ok(entry.includes(`DTEND:${at(session.endTime)}`), entry);
    // The phone is set to Auckland. If the event were there too, a mix-up of the two zones would
    // go unnoticed.
    assert.notEqual(
      platform.running.platform.world.events[EVENT].event.timezone,
      'Pacific/Auckland',
    );
  },
  { timezoneId: 'Pacific/Auckland' },
);

journey('an attachment opens, but is saved if it could read what the app keeps', async (world) => {
  const { app, context } = world;
  const elsewhere = 'https://files.example/';
  const files = [
    { name: 'handout.html', contentType: 'text/html', end: 'saved' },
    { name: 'drawing.svg', contentType: 'image/svg+xml', end: 'saved' },
    { name: 'notes.txt', contentType: 'text/plain; charset=utf-8', end: 'opened' },
    { name: 'drawing.png', contentType: 'image/png', end: 'opened' },
  ];
  // Every file has the same body with a script in it, so what happens to it depends on its name
  // and content type alone.
  const answer = {
    headers: { 'access-control-allow-origin': '*' },
    body: '<script>alert()</script>',
  };
  for (const { name, contentType } of files) {
    // Routed for the whole context and not just for the page, because an opened file gets a tab of
    // its own.
    await context.route(elsewhere + name, (route) => route.fulfill({ ...answer, contentType }));
  }
  const attachments = files.map(({ name }, at) => ({
    id: at + 1,
    name,
    type: 'document' as const,
    url: elsewhere + name,
  }));
  await openSession(world, { attachments });

  for (const { name, end } of files) {
    // Both waits are set before the press. The race below then tells which event came first: a
    // download counts as saved, a new tab as opened.
    const saved = app.page.waitForEvent('download').then(() => 'saved');
    const opened = context.waitForEvent('page').then(async (tab) => {
      await tab.close(); // nothing can be pressed behind it
      return 'opened';
    });
    const [found] = await Promise.all([Promise.race([saved, opened]), app.press(name)]);
    assert.equal(found, end, name);
  }
});

journey('from a session by its speaker to another one, and all the way back', async (world) => {
  const { app, platform } = world;
  const { speakers, sessionIds } = platform.running.platform.world.events[EVENT];
  const sessions = sessionIds.map((id) => platform.running.platform.world.sessions[id].session);
  const speaksIn = ({ id }: { id: number }) =>
    sessions.filter((session) => session.speakers.some(({ speakerId }) => speakerId === id));
  // The way leads from one session of the speaker to another, so a speaker with at least two is
  // needed.
  const speaker = speakers.find((one) => speaksIn(one).length > 1);
  assert.ok(speaker);
  const [first, second] = speaksIn(speaker);
  const heading = ({ title }: Session) => app.page.getByRole('heading', { name: title }).waitFor();

  await app.followEvent();
  await openListed(app, first);
  await app.press(new RegExp(`${speaker.firstname} ${speaker.lastname}`));
  await app.sees('Speaker Sessions');
  // The title may be in the page several times, also where it is hidden, so the first visible one
  // is pressed.
  await app.page.getByText(second.title).filter({ visible: true }).first().click();
  await heading(second);
  // Each Back must undo one step: from the second session to the speaker, and from there to the
  // first session.
  await app.press('Back');
  await app.sees('Speaker Sessions');
  await app.press('Back');
  await heading(first);
});
