/*
 * Makes agenda sessions for the gallery out of a few invented speakers, one event and one
 * location. demoSession parses a full record, then lets decorateSession join it with the person's
 * own part and the surroundings. The ids tie these together: the speakers and the location named
 * in a session are looked for in surroundings. Both time zones are UTC, which fits days that are
 * cut at UTC midnight.
 */
import { decorateSession } from '@/agenda/decoration';
import type { DecoratedSession, OwnPart, Speaker } from '@/agenda/types';
import { AgendaSettings, Session, Speaker as SpeakerRecord } from '@/api/records/agenda';
import { Event } from '@/api/records/events';
import * as v from '@/api/valibot';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { DAY, MINUTE } from '@/foundation/time/timestamps';

const picture = (path: string) => `${AppConfig.baseUrl}/pictures/${path}.webp`;

const people = [
  { prefix: 'Dr.', firstname: 'Anna', lastname: 'Berg', suffix: 'PhD', title: 'Head of Research' },
  { firstname: 'Bo', lastname: 'Lindqvist', thumbnailUrl: '' },
  { firstname: 'Maximiliana Theodora', lastname: 'von Hohenstein zu Altenburg', role: 'Moderator' },
  { firstname: 'Chiamaka', title: 'Pilot', company: '' },
];
/**
 * Ten speakers take the four people in turn, so ids 1, 5 and 9 are the same person with different
 * pictures. What a person sets wins over the shared company and picture, as it is spread last.
 */
const speakers: Speaker[] = Array.from({ length: 10 }, (_, at) =>
  v.parse(SpeakerRecord, {
    id: at + 1,
    company: 'International Federation of Harbour Towns',
    thumbnailUrl: picture(`people/${at + 12}`),
    ...people[at % people.length],
  }),
);

const surroundings = {
  event: v.parse(Event, { id: 1, timezone: 'UTC', attendanceType: 'IN_PERSON' }),
  settings: v.parse(AgendaSettings, { locations: [] }),
  locations: {
    1: {
      id: 1,
      name: 'The Old Rope Factory by the Northern Breakwater, Building B',
      sublocations: [{ id: 2, name: 'Upper deck' }],
    },
  },
  speakers: Object.fromEntries(speakers.map((speaker) => [speaker.id, speaker])),
  deviceZone: 'UTC',
};

type Said = Partial<Session> &
  Partial<OwnPart> & {
    /** Minutes from now. */
    startsIn?: number;
    lasts?: number;
    speakersNumber?: number;
  };

/** A session that begins in a moment and lasts half an hour, unless it is said otherwise. */
export function demoSession({
  startsIn = 90,
  lasts = 30,
  speakersNumber = 2,
  ...said
}: Said = {}): DecoratedSession {
  // Minutes since 1970, not milliseconds. With 1440 minutes in a day, dayOf turns minute 1500 into
  // the start of the second day, and minuteOf gives 60.
  const start = Math.floor(Date.now() / MINUTE) + startsIn;
  const dayOf = (minute: number) => Math.floor((minute * MINUTE) / DAY) * DAY;
  const minuteOf = (minute: number) => minute - dayOf(minute) / MINUTE;
  const session = v.parse(Session, {
    id: 1,
    title: 'How to Read the Weather From a Harbour Wall',
    locationId: 1,
    sublocationId: 2,
    startDate: dayOf(start),
    startMinute: minuteOf(start),
    endDate: dayOf(start + lasts),
    endMinute: minuteOf(start + lasts),
    speakers: speakers.slice(0, speakersNumber).map(({ id }) => ({ speakerId: id, role: '' })),
    ...said,
  });
  // What the caller said is spread over the session and over this part, so one argument can set
  // fields of either. startsIn, lasts and speakersNumber were taken out of it before.
  const ownPart: OwnPart = {
    isLikedByUser: false,
    isAddedToSchedule: false,
    isRegistered: false,
    isRegistrable: true,
    disableType: '',
    hasTickets: true,
  };
  return decorateSession(session, { ...ownPart, ...said }, surroundings);
}

export const sessionPicture = picture('sessions/770014');
