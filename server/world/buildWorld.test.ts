/*
 * Checks the finished seed world rather than its single builders. Most tests read one world built
 * at a fixed moment, and others build their own for another hour, another scale or a change of
 * clocks. Together they pin what has to be in the data: people and states to show, ids that lead
 * somewhere, pictures that exist, and the same result for the same options.
 */
import { findPicture } from '../pictures/findPicture';
import { buildWorld } from './buildWorld';
import { HOUR, instantOf, MINUTE, wallClock } from './tools/clock';

const address = 'http://localhost:8080';
/**
 * Months count from zero, so this is 14 May 2025, 16:07 UTC.
 */
const now = Date.UTC(2025, 4, 14, 16, 7);
/**
 * Shared by several tests, so none of them may change it.
 */
const world = buildWorld({ now, address });
const event = world.events[77];
const sessions = event.sessionIds.map((id) => world.sessions[id].session);
const anna = world.logins['anna@example.com'].personId;

const startOf = (session: { startTime?: string }) => Date.parse(session.startTime ?? '');
const endOf = (session: { endTime?: string }) => Date.parse(session.endTime ?? '');

test('the people whom checks from outside rely on', () => {
  const eventsOf = (email: string) =>
    Object.values(world.events).filter(({ attendees }) =>
      attendees.includes(world.logins[email].personId),
    );
  expect(new Set(eventsOf('anna@example.com').map(({ groupId }) => groupId)).size).toBe(2);
  expect(eventsOf('anna@example.com').length).toBeGreaterThan(2);
  // An exact list: giving Ben a second event breaks this, while Anna may get more events within
  // her two groups.
  expect(eventsOf('ben@example.com').map(({ event: { id } }) => id)).toEqual([77]);
  expect(world.logins['nobody@example.com']).toBeUndefined();
  expect(event.groupId).toBe(7);
  for (const number of [1002003004, 1002003005]) {
    expect(world.tickets[number].ticket).toMatchObject({ personId: anna, eventId: 77 });
  }
  expect(world.logins['chloe@example.com'].way).toBe('ticket');
});

test('at any hour talks run, another is about to start, and it is day at the conference', () => {
  // Builds a new world for each hour of a day, since the timetable has to fit whatever time the
  // server starts at.
  for (let hour = 0; hour < 24; hour++) {
    const moment = now + hour * HOUR;
    const { events, sessions: records } = buildWorld({ now: moment, address });
    const { event: running, sessionIds } = events[77];
    const all = sessionIds.map((id) => records[id].session);
    const { day, minute } = wallClock(moment, running.timezone);

    // The hour is the one at the conference, not in UTC, and has to lie strictly between 9:00 and
    // 17:00.
    expect(minute).toBeGreaterThan(9 * 60);
    expect(minute).toBeLessThan(17 * 60);
    // One talk has to go on for more than 20 minutes, so it does not end as soon as somebody opens
    // it.
    expect(all.some((one) => startOf(one) <= moment && endOf(one) > moment + 20 * MINUTE)).toBe(
      true,
    );
    expect(all.some((one) => startOf(one) > moment && startOf(one) <= moment + 5 * MINUTE)).toBe(
      true,
    );
    expect(all.some((one) => endOf(one) < moment && one.recordingSession.recordingIsReady)).toBe(
      true,
    );
    // Turns day stamps into distances from today. The sets have to be equal, so there are sessions
    // yesterday, today and tomorrow, some without a date, and none on a fourth day. Stamps that
    // were not whole days apart would show up here as fractions.
    expect(
      new Set(all.map(({ startDate }) => startDate && (startDate - day) / (24 * HOUR))),
    ).toEqual(new Set([-1, 0, 1, undefined]));
  }
});

test('the rest that the seed has to show', () => {
  expect(sessions.length).toBeGreaterThanOrEqual(120);
  expect(sessions.filter((one) => one.registrationFull).length).toBeGreaterThan(0);
  expect(event.tabs.length).toBeGreaterThan(5);
  expect(event.community.members).toHaveLength(45);

  const seats = world.tickets[1002003004].seats.map((id) => world.sessions[id].session);
  // Two sessions clash when each starts before the other ends: 10:00–10:50 clashes with
  // 10:40–11:30, but not with one that starts at 10:50. The seat itself is left out, as it would
  // overlap with itself.
  const clashing = sessions.filter(
    (one) =>
      one.registration &&
      seats.some(
        (seat) => seat.id !== one.id && startOf(seat) < endOf(one) && startOf(one) < endOf(seat),
      ),
  );
  expect(clashing.length).toBeGreaterThan(0);

  const polls = Object.values(world.polls);
  // The order of the questions matters: a null start is sorted out before it is compared. A poll
  // that has started and has no end counts as closed, because `now` is not later than itself.
  const states = polls.map(({ poll: { startTimestamp: start, endTimestamp: end } }) =>
    start === null
      ? 'not started'
      : start > now
        ? 'scheduled'
        : (end ?? now) > now
          ? 'open'
          : 'closed',
  );
  expect(new Set(states)).toEqual(new Set(['not started', 'scheduled', 'open', 'closed']));
  expect(polls.some(({ voters }) => voters.includes(anna))).toBe(true);

  expect(world.messages.some(({ targetId, read }) => targetId === anna && !read)).toBe(true);
  // An update addressed to Anna herself; news for everybody has null in `to` and does not count.
  expect(world.updates.some(({ to, readBy }) => to === anna && !readBy.includes(anna))).toBe(true);

  // Meetings without Anna give a role of `undefined`, which matches none of the expected lines.
  const meetings = Object.values(world.meetings).map(({ meeting }) => {
    const own = meeting.participants.find(({ userProfileId }) => userProfileId === anna);
    return `${meeting.status} ${own?.role}`;
  });
  expect(meetings).toEqual(
    expect.arrayContaining([
      'PENDING ATTENDEE_HOST',
      'PENDING ATTENDEE_GUEST',
      'SCHEDULED ATTENDEE_GUEST',
    ]),
  );

  const { partners, partnerTags } = event;
  // For each trait there has to be a partner with it and a partner without it, so that both ways
  // of showing a partner occur.
  for (const has of [
    (one: (typeof partners)[number]) => one['offer-text'],
    (one: (typeof partners)[number]) => one['tier-label'],
    (one: (typeof partners)[number]) => partnerTags[one.id],
  ]) {
    expect(partners.some(has)).toBe(true);
    expect(partners.every(has)).toBe(false);
  }

  const events = Object.values(world.events);
  expect(new Set(events.map((one) => one.event.privacy))).toEqual(new Set(['PUBLIC', 'PRIVATE']));
  expect(events.some(({ flags }) => flags['mobile-matchmaking'])).toBe(true);
  expect(events.some(({ venue, flags }) => venue && !flags['mobile-matchmaking'])).toBe(true);
});

test('Anna can join a community of each kind, and edit a profile for networking', () => {
  const kinds = Object.values(world.events)
    .filter(({ attendees }) => attendees.includes(anna))
    .map(({ event: { privacy }, flags, venue, community, profiles }) => {
      const isMatching = flags['mobile-matchmaking'];
      // Matchmaking is asked first, so an event that has both it and a venue counts as
      // matchmaking.
      const kind = isMatching ? 'matchmaking' : venue?.features.community ? 'venue' : 'classic';
      // A classic community keeps a list of members. In the other two kinds everybody attending
      // has a profile, and joining means that it is not hidden.
      const hasJoined =
        kind === 'classic' ? community.members.includes(anna) : !profiles[anna].isHidden;
      const profile = flags['attendee-networking-profile'] ? ', own profile' : '';
      return `${hasJoined ? 'in' : 'not in'} ${privacy} ${kind}${profile}`;
    });
  // Other combinations may occur as well; only these have to be there.
  expect(kinds).toEqual(
    expect.arrayContaining([
      'in PUBLIC classic',
      'not in PUBLIC classic',
      'not in PRIVATE classic',
      'not in PUBLIC venue, own profile',
      'not in PUBLIC matchmaking',
    ]),
  );
});

// Runs at both sizes, because made-up sessions and speakers get their ids in another way than
// those from the content files.
test.each([1, 10])('at scale %i every id leads somewhere and every picture is there', (scale) => {
  const large = buildWorld({ now, address, scale });
  for (const one of Object.values(large.events)) {
    const speakers = new Set(one.speakers.map(({ id }) => id));
    const partners = new Set(one.partners.map(({ id }) => id));
    const rooms = new Map(one.agenda.locations.map((place) => [place.id, place.sublocations]));
    const tags = new Set(one.agenda.filters.flatMap((group) => group.tags.map(({ id }) => id)));
    // A set drops duplicates, so equal sizes mean that no id is used twice.
    expect(speakers.size).toBe(one.speakers.length);
    expect(new Set(one.speakerOrder)).toEqual(speakers);
    expect(new Set(one.sessionIds).size).toBe(one.sessionIds.length);

    for (const { session } of one.sessionIds.map((id) => large.sessions[id])) {
      // Five kinds of broken reference, each true if something is lost. A missing place is fine,
      // but a corner has to belong to the session's own place.
      const lost = [
        session.speakers.some(({ speakerId }) => !speakers.has(speakerId)),
        session.sponsors.some((id) => !partners.has(id)),
        session.filters.some((filter) => filter.tags.some((id) => !tags.has(id))),
        session.locationId !== undefined && !rooms.has(session.locationId),
        session.sublocationId !== undefined &&
          !rooms.get(session.locationId ?? 0)?.some(({ id }) => id === session.sublocationId),
      ];
      // The title stands on both sides only so that a failure tells which session it is.
      expect([session.title, ...lost]).toEqual([session.title, false, false, false, false, false]);
    }
    for (const person of one.attendees) expect(large.people[person]).toBeDefined();
  }
  // Searches the whole world as text, so a picture in a field added later is checked too. The
  // match begins after the host and ends at the closing quote.
  const pictures = JSON.stringify(large).match(/(?<=localhost:8080)\/pictures\/[^"]+/g) ?? [];
  // A drawing that contains `NaN` or `undefined` counts as missing, since a value was lost while
  // it was put together.
  const isThere = (path: string) => !/^$|NaN|undefined/.test(String(findPicture(path)?.body ?? ''));
  // Comparing with an empty list makes a failure print the missing paths.
  expect([...new Set(pictures)].filter((path) => !isThere(path))).toEqual([]);
});

test('a very large event keeps the sessions of the small one, and is untidy', () => {
  const { events, sessions: records } = buildWorld({ now, address, scale: 10 });
  const { sessionIds, speakers, community, agenda } = events[77];
  const all = sessionIds.map((id) => records[id].session);
  // Ids of the small event have to mean the same sessions at any scale, which is why extras are
  // numbered last.
  for (const { id, title } of sessions) expect(records[id].session.title).toBe(title);

  // Needs at least one number, as `reduce` without a first value throws on an empty list.
  const most = (numbers: number[]) => numbers.reduce((one, other) => Math.max(one, other));
  const longest = (texts: string[]) => most(texts.map(({ length }) => length));
  const today = wallClock(now, events[77].event.timezone).day;
  const texts = all.map(({ description = '' }) => description);
  // The start belongs to the session and the end does not, so one of zero minutes is never on.
  const isOnAt = (moment: number) => (one: (typeof all)[number]) =>
    startOf(one) <= moment && endOf(one) > moment;
  // Exact numbers are possible because the same options give the same world. A changed draw or
  // content file can move them. The longest title, the longest text and the most speakers equal
  // the limits in `talks.ts`.
  expect({
    sessions: all.length,
    today: all.filter(({ startDate }) => startDate === today).length,
    rooms: agenda.locations.length,
    tags: most(agenda.filters.map(({ tags }) => tags.length)),
    title: longest(all.map(({ title }) => title)),
    text: longest(texts),
    speakers: speakers.length,
    speakersOfOne: most(all.map((one) => one.speakers.length)),
    pictures: speakers.filter(({ thumbnailUrl }) => thumbnailUrl).length,
  }).toEqual({
    ...{ sessions: 1350, today: 480, rooms: 92, tags: 62, title: 140, text: 9000 },
    ...{ speakers: 900, speakersOfOne: 10, pictures: 0 },
  });
  // The number of sessions running at once can only rise when one starts, so looking at the starts
  // is enough to find the peak.
  expect(most(all.map((one) => all.filter(isOnAt(startOf(one))).length))).toBeGreaterThan(50);
  // Some text has to hold a single word of more than 180 characters, to try out line breaking.
  expect(longest(texts.flatMap((text) => text.split(/\s/)))).toBeGreaterThan(180);
  expect(JSON.stringify(all).length).toBeGreaterThan(1.9e6);
  // The shortest and longest cases, no minutes at all and 13 hours, have to be among the lengths.
  expect(all.map((one) => (endOf(one) - startOf(one)) / MINUTE)).toEqual(
    expect.arrayContaining([0, 13 * 60]),
  );
  expect(community.members.length).toBeGreaterThan(2000);
});

test('sessions keep their hour when the clocks change during the event', () => {
  // In Halifax, summer time begins on 9 March 2025 at 2 in the morning.
  const { events, sessions: records } = buildWorld({ now: Date.UTC(2025, 2, 9, 16), address });
  const { timezone } = events[77].event;
  expect(timezone).toBe('America/Halifax');

  // Picks the sessions that begin at 9:00 local time, one on each day.
  const keynotes = events[77].sessionIds
    .map((id) => records[id].session)
    .filter(({ startMinute }) => startMinute === 9 * 60);
  // Nine o'clock is 13:00 UTC on the day before the change and 12:00 UTC from then on. Adding 24
  // hours to the first would give 10:00 local time.
  expect(keynotes.map(({ startTime }) => startTime)).toEqual([
    '2025-03-08T13:00:00.000Z',
    '2025-03-09T12:00:00.000Z',
    '2025-03-10T12:00:00.000Z',
  ]);
  // Day and minute have to lead back to the same instant. The defaults only satisfy the types.
  for (const { startDate = 0, startMinute = 0, startTime = '' } of keynotes) {
    expect(instantOf(startDate, startMinute, timezone)).toBe(Date.parse(startTime));
  }
});

test('the same moment gives the same world, and it can be copied', () => {
  expect(buildWorld({ now, address })).toEqual(world);
  // `structuredClone` throws on functions, so the world has to stay plain data.
  expect(structuredClone(world)).toEqual(world);
});
