/*
 * Turns a programme into an event's agenda: session records with ids and times, the settings with
 * rooms, filters and dates, random likes, and the sorted list of session ids. The entries are
 * first put into one fixed sequence, because the position there becomes the id. From that same
 * list come the settings, then the sessions, and at the end the order for display. The results are
 * written straight into the world and the event, whose speakers must already be there to receive
 * their likes.
 */
import type { EventPlan } from '../content/plans';
import type { AgendaSettings, SessionTimes, TagGroup } from '../records';
import { DAY, instantOf, MINUTE, sessionTimes } from '../tools/clock';
import { dice } from '../tools/dice';
import type { EventWorld, SessionRecord, World } from '../types';
import type { Entry, Programme } from './programme';
import { sessionBuilder } from './session';

/**
 * These ids also prefix the tag ids: the first theme becomes 101, the second kind 202.
 */
const THEME = 1;
const KIND = 2;
const LEVEL = 3;
const SUBJECT = 4;

/** Gives the programme its dates, ids, rooms and tags, and puts it into the world. */
export function addAgenda(world: World, event: EventWorld, plan: EventPlan, programme: Programme) {
  const { timezone } = plan.place;
  const { firstDay } = programme;
  const now = world.createdAt;
  // Here an entry's start counts minutes of the day on the event's clock, so it needs both the day
  // and the time zone to become an instant.
  const scheduled = programme.days.flatMap(({ entries }, day) =>
    entries.map((entry) => {
      const start = instantOf(firstDay + day * DAY, entry.start, timezone);
      return { entry, times: sessionTimes(start, entry.minutes, timezone) };
    }),
  );
  // For popups the start counts minutes from the moment the world was created, not from midnight.
  const popups = programme.popups.map((entry) => ({
    entry,
    times: sessionTimes(onTheClock(now + entry.start * MINUTE, now), entry.minutes, timezone),
  }));
  const unscheduled = programme.unscheduled.map((entry) => ({ entry, times: undefined }));
  // The position in this list becomes the session id. Entries marked isExtra go last, so that
  // their number never shifts the ids of the others.
  const all: { entry: Entry; times?: SessionTimes }[] = [
    ...scheduled.filter(({ entry }) => !entry.isExtra),
    ...popups,
    ...unscheduled,
    ...scheduled.filter(({ entry }) => entry.isExtra),
  ];

  event.agenda = agendaSettings(
    all.map(({ entry }) => entry),
    plan,
    programme,
  );
  const build = sessionBuilder(world, event, plan.themes);
  const luck = dice(`likes ${plan.id}`);
  for (const [at, { entry, times }] of all.entries()) {
    // Event 7 numbers its sessions from 70001. Ten thousand of them fit before the ids meet those
    // of event 8.
    const id = plan.id * 10_000 + at + 1;
    world.sessions[id] = build(id, entry, times);
    event.likes.sessions[id] = luck.whole(0, 140);
  }
  for (const { id } of event.speakers) event.likes.speakers[id] = luck.whole(3, 210);
  // The world may hold sessions of other events as well, hence the filter by event id.
  event.sessionIds = inAgendaOrder(
    Object.values(world.sessions).filter(({ eventId }) => eventId === plan.id),
  );
}

/** By day, start, end and room; sessions without dates last. */
export function inAgendaOrder(sessions: SessionRecord[]): number[] {
  // The parts are compared from first to last. A missing start counts as infinitely late, and the
  // id at the end settles what is otherwise equal.
  const key = ({ session }: SessionRecord) => [
    session.startTime ? Date.parse(session.startTime) : Number.POSITIVE_INFINITY,
    session.endTime ? Date.parse(session.endTime) : 0,
    session.locationId ?? 0,
    session.id,
  ];
  return sessions
    .map((record) => ({ id: record.session.id, key: key(record) }))
    .sort((one, other) => {
      // Only the first differing part is subtracted. Two sessions without a start have equal
      // infinities, which are skipped here; subtracting them would give NaN and spoil the sort.
      const at = one.key.findIndex((part, index) => part !== other.key[index]);
      return at < 0 ? 0 : one.key[at] - other.key[at];
    })
    .map(({ id }) => id);
}

/**
 * The five-minute mark before an instant, as nothing begins at 14:37. What is still to come stays
 * ahead of us.
 */
function onTheClock(instant: number, now: number): number {
  // If it is 14:37, an instant at 14:32 moves back to 14:30. One at 14:39 would fall to 14:35,
  // which is already past, so it goes on to 14:40.
  const step = 5 * MINUTE;
  const mark = Math.floor(instant / step) * step;
  return instant > now && mark <= now ? mark + step : mark;
}

function agendaSettings(
  entries: Entry[],
  plan: EventPlan,
  { firstDay, days }: Programme,
): AgendaSettings {
  // Rooms are numbered by first appearance, so the order of the entries decides their ids.
  const places = unique(entries.map(({ place }) => place));
  const kinds = unique(entries.map(({ kind }) => kind));
  const tags = (id: number, names: string[]) =>
    names.map((name, at) => ({ id: id * 100 + at + 1, name }));
  const groups: TagGroup[] = [
    { id: THEME, name: 'Theme', tags: tags(THEME, Object.keys(plan.themes)) },
    { id: KIND, name: 'Kind of session', tags: tags(KIND, kinds) },
    { id: LEVEL, name: 'Level', tags: tags(LEVEL, ['For everybody', 'Deep dive']) },
    {
      id: SUBJECT,
      name: 'Subject',
      tags: tags(SUBJECT, unique(entries.map(({ subject }) => subject))),
    },
  ];
  // The last day is counted from the plan, not from the programme's days: three days give firstDay
  // plus two.
  const lastDay = firstDay + (plan.days - 1) * DAY;
  // A corner's id is built on that of its room: the first corner of room 2 is 201. Groups without
  // tags are left out, as for a plan that has no themes. The label keys carry the day's own stamp,
  // the same sum that dates the sessions.
  return {
    locations: places.map((name, at) => ({
      id: at + 1,
      name,
      sublocations: unique(
        entries.filter(({ place }) => place === name).map(({ corner }) => corner),
      ).map((corner, index) => ({ id: (at + 1) * 100 + index + 1, name: corner })),
    })),
    filters: groups.filter((group) => group.tags.length > 0),
    startDate: firstDay,
    // Two equal stamps would give the app no day at all.
    endDate: plan.days > 1 ? lastDay : lastDay + DAY - 1,
    datesLabelType: plan.dayTitles ? 'LABELS' : 'DATES',
    datesLabelMapping: {
      'all-days': 'All days',
      'not-scheduled': 'Not scheduled yet',
      ...Object.fromEntries(days.map(({ title }, day) => [`day-${firstDay + day * DAY}`, title])),
    },
    allowRating: true,
    rateAfterSessionStart: true,
    showAddToCal: true,
  };
}

/**
 * A Set keeps the order of first appearance, which the ids above are counted from.
 */
const unique = (names: (string | undefined)[]): string[] => [
  ...new Set(names.filter((name) => name !== undefined)),
];
