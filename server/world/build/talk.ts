/*
 * Fills a world with what people write and what they are told: private messages, updates and
 * questions in sessions. Plans name people and give times as minutes ago, which become ids and
 * moments counted back from the world's creation. Messages and updates are sorted by time before
 * they are numbered, so ids rise with time within one call. Sessions have to exist before
 * questions are added, and profile viewers have to be set before updates are.
 */
import type { ConversationPlan, MeetingPlan, QuestionPlan, UpdatePlan } from '../content/plans';
import { HOUR, MINUTE } from '../tools/clock';
import type { EventWorld, SessionRecord, World } from '../types';
import { sessionByTitle } from './polls';

export type People = Map<string, number>;
/**
 * Throws on an unknown name, so a misspelt guest in a plan shows up while the world is built.
 */
export const idOf = (people: People, name: string) => {
  const id = people.get(name);
  if (id === undefined) throw new Error(`"${name}" is not among the guests.`);
  return id;
};

export function addConversations(
  world: World,
  { event }: EventWorld,
  plans: ConversationPlan[],
  people: People,
) {
  // `unread` counts from the end: of four lines with one unread, the first three are read. The
  // recipient of a line is whoever in `between` did not write it.
  const messages = plans.flatMap(({ between, lines, unread = 0 }) =>
    lines.map(([ago, who, text], at) => {
      const other = between.find((name) => name !== who) as string;
      return {
        sourceId: idOf(people, who),
        targetId: idOf(people, other),
        eventId: event.id,
        text,
        created: world.createdAt - ago * MINUTE,
        read: at < lines.length - unread,
      };
    }),
  );
  // All conversations are sorted together, so their ids interleave. For event 77 the first message
  // is 77001.
  messages.sort((one, other) => one.created - other.created);
  world.messages.push(
    ...messages.map((message, at) => ({ id: event.id * 1000 + at + 1, ...message })),
  );
}

/** News for everybody; and for the guests of the meetings and the owner of a viewed profile. */
export function addUpdates(
  world: World,
  { event, community }: EventWorld,
  news: UpdatePlan[],
  meetings: MeetingPlan[],
  people: People,
) {
  const now = world.createdAt;
  const everybody = Object.keys(world.people).map(Number);
  const base = { eventId: event.id };
  const updates: Omit<World['updates'][number], 'id'>[] = news.map(({ ago, text }, at) => ({
    ...base,
    ...{ action: 'organizer_update', text, to: null, created: now - ago * MINUTE },
    // The latest is still new to everybody.
    readBy: at < news.length - 1 ? everybody : [],
  }));
  for (const [at, { people: names, state }] of meetings.entries()) {
    const [host, guest] = names;
    const meetingId = event.id * 1000 + at + 1;
    // Who is told depends on the state: the guest hears of a request or a cancellation, the host
    // of an acceptance.
    const told = {
      PENDING: { to: guest, by: host, text: 'would like to meet you', type: 'CREATED' },
      SCHEDULED: { to: host, by: guest, text: 'accepted your meeting', type: 'CONFIRMED' },
      CANCELLED: { to: guest, by: host, text: 'cancelled your meeting', type: 'CANCELLED' },
    } as const;
    const { to, by, text, type } = told[state];
    // The first meeting's update is five hours old, the second's four. A request stays unread,
    // while the other two kinds have been read by their recipient.
    updates.push({
      ...base,
      action: 'scheduled_meeting',
      text: `${by} ${text}. See details.`,
      to: idOf(people, to),
      triggeredBy: idOf(people, by),
      ...{ meetingId, meetingNotificationType: type },
      created: now - (5 - at) * HOUR,
      readBy: type === 'CREATED' ? [] : [idOf(people, to)],
    });
  }
  // The keys are person ids as strings. Only the first viewer is named, so each list needs at
  // least one.
  for (const [person, viewers] of Object.entries(community.viewers)) {
    const { firstName, lastName } = world.people[viewers[0]].account;
    updates.push({
      ...base,
      action: 'profile_view',
      text: `${firstName} ${lastName} just viewed your profile`,
      to: Number(person),
      triggeredBy: viewers[0],
      created: now - 52 * MINUTE,
      readBy: [],
    });
  }
  // Numbering starts at 501 within the event's thousand: the first update of event 77 is 77501.
  updates.sort((one, other) => one.created - other.created);
  world.updates.push(
    ...updates.map((update, at) => ({ id: event.id * 1000 + 501 + at, ...update })),
  );
}

/** What people ask in a session. All of it was written before now. */
export function addQuestions(
  world: World,
  event: EventWorld,
  questions: QuestionPlan[],
  people: People,
) {
  for (const [at, { session, by, text, votes, anonymous = false }] of questions.entries()) {
    const record = world.sessions[sessionByTitle(world, event, session)];
    record.questions.push({
      id: `question-${event.event.id * 1000 + at + 1}`,
      personId: idOf(people, by),
      created: written(world, record, 6 + 3 * at),
      status: 'posted',
      votedBy: [],
      ...{ text, anonymous, votes },
    });
  }
}

/** Minutes after the session's start, but never later than now. */
export function written({ createdAt: now }: World, { session }: SessionRecord, minutes: number) {
  // A session that began less than half an hour ago is treated as if it had begun exactly 30
  // minutes ago. If it began 10 minutes ago, minute 6 falls 24 minutes ago and minute 9 falls 21
  // minutes ago, so order and spacing are kept.
  const start = Date.parse(session.startTime ?? '');
  return Math.min(start + minutes * MINUTE, now - (30 - minutes) * MINUTE);
}
