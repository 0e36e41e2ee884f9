/*
 * Works out when people can be met at an event and enters the planned meetings. Both start from
 * minutes on the event's clock and convert them with its time zone, then store the results as ISO
 * strings in UTC. The hours are needed while the event is being set up; the meetings come later,
 * once its locations and the people's ids are known.
 */
import type { EventPlan, MeetingPlan } from '../content/plans';
import type { MeetingSettings } from '../records';
import { DAY, instantOf, MINUTE, minuteOf, wallClock } from '../tools/clock';
import type { EventWorld, World } from '../types';
import type { Programme } from './programme';

/**
 * In milliseconds. The settings and the planned meetings share it, so both change together.
 */
const duration = 20 * MINUTE;

/**
 * Everybody can be met from 9 to 18 on the event's clock, on each of its days, but not before the
 * event begins.
 */
export function meetingHours(
  plan: EventPlan,
  { firstDay, days }: Pick<Programme, 'firstDay' | 'days'>,
): MeetingSettings {
  const { timezone } = plan.place;
  return {
    timezoneId: timezone,
    bufferTime: 0,
    leadTime: 0,
    meetingDuration: duration,
    maxMeetingsPerDay: null,
    schedulingHours: Array.from({ length: plan.days }, (_, day) => {
      // The first entry stands for the opening of the event. On later days 0 leaves the lower
      // limit at nine.
      const opening = day === 0 ? days[0].entries[0].start : 0;
      // If the event opens at 10:00, the first day runs from 600 to 1080, the others from 540 to
      // 1080.
      const [start, end] = [Math.max(9 * 60, opening), 18 * 60].map((minute) =>
        new Date(instantOf(firstDay + day * DAY, minute, timezone)).toISOString(),
      );
      // Date and hours are cut from the UTC strings: nine o'clock in Berlin in summer is stored as
      // 07:00.
      return {
        date: start.slice(0, 10),
        intervals: [{ start: start.slice(11, 16), end: end.slice(11, 16) }],
      };
    }),
  };
}

/** Puts the planned meetings into the world. Before an event begins, its first day counts as today. */
export function addMeetings(
  world: World,
  { event, meetingLocations }: EventWorld,
  plans: MeetingPlan[],
  people: Map<string, number>,
) {
  // The later of now and the start of the event is day 0. A plan for day 1 means the second day
  // before the event, and tomorrow while it runs.
  const { day: today } = wallClock(Math.max(world.createdAt, event.startTimestamp), event.timezone);
  for (const [at, plan] of plans.entries()) {
    const id = event.id * 1000 + at + 1;
    const start = instantOf(today + plan.day * DAY, minuteOf(plan.at), event.timezone);
    // A place that isn't among the event's locations is kept as free text in physicalLocation,
    // with no location id.
    const location = meetingLocations.find(({ name }) => name === plan.place);
    // The first name is the host. Both must be in the map, since nothing checks for a missing one.
    const [host, guest] = plan.people.map((name) => people.get(name) as number);
    // A pending meeting has just its proposed time; a fixed start and end are added for the other
    // states.
    world.meetings[id] = {
      eventId: event.id,
      meeting: {
        id,
        status: plan.state,
        participants: [
          { userProfileId: host, role: 'ATTENDEE_HOST' },
          { userProfileId: guest, role: 'ATTENDEE_GUEST' },
        ],
        times: [new Date(start).toISOString()],
        duration,
        ...(plan.state !== 'PENDING' && {
          startDate: new Date(start).toISOString(),
          endDate: new Date(start + duration).toISOString(),
        }),
        locationId: location?.id ?? null,
        physicalLocation: location ? null : plan.place,
        intro: plan.intro,
      },
    };
  }
}
