/** @jest-environment node */
import { testPlatform } from './testClient';
import type { Poll, Session } from './world/records';

const client = testPlatform();
let anna: Awaited<ReturnType<typeof client.signIn>>;
beforeEach(async () => {
  anna = await client.signIn('anna@example.com');
});

const AGENDA = '/api/v2/agenda/events/77';
/**
 * It reads `anna` when it is called, not when it is defined, so it works with the caller that
 * `beforeEach` signs in anew.
 */
const sessions = async (filter = {}): Promise<Session[]> =>
  (await anna.call(`POST ${AGENDA}/userSessions`, filter)).body.sessions;

test('an unpublished event refuses its own calls only, and a reset brings it back', async () => {
  const tabs = '/api/v1/events/77/site/mobile/tabs';
  // The name is changed along with the publishing, so that the end of the test can tell a full
  // reset from a mere republishing.
  await client.lever('PATCH /_test/events/77', { published: false, name: 'Gone' });
  expect(await anna.call(`GET ${tabs}`)).toMatchObject({
    status: 400,
    body: 'event not published',
  });
  // The event counts as named in the query too, not only in the path, while event 78 goes on
  // answering.
  expect((await anna.call('GET /api/v2/userProfile/tickets?eventId=77')).status).toBe(400);
  expect((await anna.call('GET /api/v1/events/78/site/mobile/tabs')).status).toBe(200);

  await client.lever('POST /_test/reset');
  expect((await anna.call(`GET ${tabs}`)).status).toBe(200);
  expect((await client.call('GET /api/v1/event/77')).body.event.name).not.toBe('Gone');
});

test('a seat is saved and freed for one ticket, and a full session refuses', async () => {
  const [first, second] = (await anna.call('GET /api/v2/userProfile/tickets?eventId=77')).body;
  const rule = `GET ${AGENDA}/sessionRegistrationSettingsByTicketId?ticketId=${first.id}`;
  const seats = async (id: number) =>
    (await anna.call(`GET ${AGENDA}/sessions/registered?ticketId=${id}`)).body;
  const [before, other] = [await seats(first.id), await seats(second.id)];
  const { sessions: allowed, overlappingSessions } = (await anna.call(rule)).body;
  // What is left is allowed for the ticket, overlaps nothing and is not taken yet. Any other
  // session could be refused for a reason other than capacity.
  const free: number[] = allowed.filter(
    (id: number) => !overlappingSessions.includes(id) && !before.includes(id),
  );
  const [chosen] = free;

  const seat = `${AGENDA}/sessions/${chosen}/register/${first.id}`;
  await client.lever(`PATCH /_test/sessions/${chosen}`, { full: true });
  expect(await anna.call(`PUT ${seat}`)).toMatchObject({ status: 400, body: 'capacity reached' });

  await client.lever(`PATCH /_test/sessions/${chosen}`, { full: false });
  // The order matters to `toEqual`: the new session is appended to those the ticket had, and
  // freeing it gives exactly the earlier list again.
  expect((await anna.call(`PUT ${seat}`)).body).toEqual([...before, chosen]);
  expect((await anna.call(`GET ${AGENDA}/sessions/${chosen}`)).body.isRegistered).toBe(true);
  // Both tickets belong to Anna, so seats are kept for each ticket and not for the person.
  expect(await seats(second.id)).toEqual(other);
  expect((await anna.call(`DELETE ${seat}`)).body).toEqual(before);
});

test('a session moved to now starts this minute on the clock of the event', async () => {
  const { timezone } = (await client.call('GET /api/v1/event/77')).body.event;
  const { id } = (await sessions())[0];
  // Taken before the lever is pulled, because the start is cut to the full minute and may lie
  // before this moment. Asked at 10:00:45, the session starts at 10:00:00, which is still later
  // than 09:59:45, the lower bound below.
  const asked = Date.now();
  await client.lever(`PATCH /_test/sessions/${id}`, { startsInMinutes: 0, lengthMinutes: 30 });
  const moved = (await sessions()).find((session) => session.id === id) as Required<Session>;

  const start = Date.parse(moved.startTime);
  expect(start).toBeGreaterThan(asked - 60_000);
  expect(start).toBeLessThanOrEqual(Date.now());
  expect(Date.parse(moved.endTime) - start).toBe(30 * 60_000);
  // The Swedish locale writes year-month-day and a 24-hour time, which is the shape of an ISO text
  // once its T is a space. That lets the two be compared as strings.
  const clock = new Intl.DateTimeFormat('sv', {
    timeZone: timezone,
    dateStyle: 'short',
    timeStyle: 'short',
  });
  // This is the local time of the event written as if it were UTC, so `toISOString` prints it
  // without shifting it. A `startMinute` of 570 adds 34,200,000 ms, which is 09:30 after the start
  // of the day.
  const onTheWall = moved.startDate + moved.startMinute * 60_000;
  expect(clock.format(start)).toBe(
    new Date(onTheWall).toISOString().slice(0, 16).replace('T', ' '),
  );
  // Sessions without a start time are dropped, since `flatMap` flattens the empty array away. The
  // rest must be in order, so the moved session has to change its place in the list too.
  const starts = (await sessions()).flatMap(({ startTime }) => startTime ?? []);
  expect(starts).toEqual([...starts].sort());
});

test('the agenda can be filtered by words, tags and time of day together', async () => {
  const all = await sessions();
  // A `startMinute` of 0 is passed over as well as a missing one, because the range from 0 to 0
  // below must not match the chosen session.
  const chosen = all.find(
    ({ filters, startMinute }) => filters.length > 0 && startMinute,
  ) as Session;
  // The capitals show that case is ignored in the words. Start and end are the same minute, so a
  // match proves that both bounds are inclusive.
  const filter = {
    q: chosen.title.toUpperCase(),
    filters: [chosen.filters[0].tags[0]],
    startTime: chosen.startMinute,
    endTime: chosen.startMinute,
  };
  expect((await sessions(filter)).map(({ id }) => id)).toEqual([chosen.id]);
  expect(await sessions({ ...filter, startTime: 0, endTime: 0 })).toEqual([]);
  expect(await sessions({ q: '' })).toHaveLength(all.length);
});

test('a vote counts once and shows in both the list and the results', async () => {
  const list = '/api/v2/polls/event/77/polls?voteToken=x';
  const polls: Poll[] = (await anna.call(`GET ${list}`)).body;
  // A poll already voted on could not show the change to `voted`, and one whose first question has
  // no choices offers nothing to vote for.
  const poll = polls.find(({ voted, questions }) => !voted && questions[0].choices.length) as Poll;
  const [{ id: questionId, choices }] = poll.questions;
  // The results of a question are keyed by the id of the choice, so this reads the votes of the
  // first choice alone.
  const count = async () =>
    (await anna.call(`GET /api/v2/polls/${poll.id}/results`)).body.questions[0].results[
      choices[0].id
    ];

  await client.lever(`PATCH /_test/polls/${poll.id}`, { start: true });
  const before = await count();
  const votes = [{ questionId, answerId: choices[0].id }];
  // The second round sends the identical vote, yet the count may rise by one only.
  for (const _ of ['first', 'again']) {
    await anna.call(`POST /api/v2/polls/${poll.id}/vote`, { votes, 'x-qz-vote-id': 'x' });
  }
  expect(await count()).toBe(before + 1);
  const after: Poll[] = (await anna.call(`GET ${list}`)).body;
  expect(after.find(({ id }) => id === poll.id)?.voted).toBe(true);
});

test('a message reaches the other phone as a push, and the inbox until it is read', async () => {
  // The stream is opened before the message is sent, so that the push has a listener when it goes
  // out.
  const stream = await client.open('GET /_test/pushes?to=ben@example.com');
  const ben = await client.signIn('ben@example.com');
  const benId = (await ben.call('GET /api/v2/userProfile')).body.id;
  const unread = async () =>
    (await ben.call(`GET /api/v2/messages/unread/count?personId=${benId}`)).body.messages;
  const before = await unread();

  const message = { target: 'person', targetId: benId, text: 'Coffee?', eventId: 77 };
  await anna.call('POST /api/v2/messages', message);
  let received = '';
  // The stream may deliver a message in several pieces and need not end by itself, so the text is
  // collected and the loop left once data has come.
  for await (const piece of stream) {
    received += piece;
    if (received.includes('data:')) break;
  }
  expect(received).toContain('"type":"personal"');
  expect(received).toContain('"groupId":"7"');

  const [last] = (await ben.call('GET /api/v2/messages?last=true&mobileApp=true')).body;
  expect(last).toMatchObject({ text: 'Coffee?', userProfile: { firstName: 'Anna' }, read: false });
  expect(await unread()).toBe(before + 1);
  await ben.call('PUT /api/v2/messages/read', [last.id]);
  expect(await unread()).toBe(before);
});

test('an accepted meeting takes its time out of what is free', async () => {
  const guest = (await (await client.signIn('ben@example.com')).call('GET /api/v2/userProfile'))
    .body;
  const path = '/api/v2/meetings/events/77';
  const free = async () =>
    (await anna.call(`GET ${path}/timesAvailable?guestIds=${guest.id}`)).body.times;
  // The last time on offer is taken. It is sent back unchanged and must later equal the start of
  // the meeting.
  const [time] = (await free()).slice(-1);

  const { body: meeting } = await anna.call(`POST ${path}/scheduledMeetings`, {
    selectedTimes: [time],
    members: [{ userProfileId: guest.id, required: true }],
    intro: 'Hello',
  });
  // The lever answers in Ben's name, so the meeting that Anna asked for becomes scheduled without
  // a call from his side.
  await client.lever(`POST /_test/meetings/${meeting.id}/accept`, { by: 'ben@example.com' });
  const { body } = await anna.call(`GET ${path}/scheduledMeetings/${meeting.id}`);
  expect(body).toMatchObject({ status: 'SCHEDULED', startDate: time });
  expect(await free()).not.toContain(time);

  // Only the first entry is looked at, so the newest update has to lead the list.
  const [update] = (await anna.call('GET /api/v2/messages?eventId=77&notifications=true')).body;
  expect(update).toMatchObject({ meetingNotificationType: 'CONFIRMED', triggeredBy: guest.id });
});

test('all profiles of an event show what one of them saved', async () => {
  const people = '/api/v2/people/events/77';
  const picture = { key: 'thumbnailUrl', value: 'http://x/me.jpg', visibility: 'PUBLIC' };
  const name = { key: 'firstName', value: 'Annika', visibility: 'PUBLIC' };
  // Each of the two saves sends one attribute. The last check expects both, so a save must merge
  // by key and not replace the whole list.
  await anna.call(`PUT ${people}/profiles`, { attributes: [picture] });
  await anna.call(`PUT ${people}/profiles`, { attributes: [name] }); // the picture may be left out
  await anna.call(`PUT ${people}/user/details`, { isHidden: true });

  expect((await anna.call(`POST ${people}/user/details`)).body).toMatchObject({
    firstName: 'Annika',
    lastName: '',
    photoUrl: 'http://x/me.jpg',
    isHidden: true,
  });
  const mine = (await anna.call(`GET ${people}/profiles/me`)).body;
  // `toMatchObject` compares arrays at full length, so there must be exactly these two attributes,
  // in the order in which they were saved.
  expect(mine).toMatchObject({ isHidden: true, attributes: [picture, name] });
});
