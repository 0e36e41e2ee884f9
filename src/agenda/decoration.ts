/*
 * Turns a raw session into the DecoratedSession that the app displays. decorateSession looks up
 * the place and speakers by id, has the absolute times worked out, and merges in the person's own
 * part. The absolute start then goes to timeObject, which builds the texts for event time, local
 * time and duration, and passes the event time through withLabels so that the organiser's day
 * names can replace the plain ones. No state is kept here: everything comes in through the
 * arguments.
 */
import { getSessionWithAbsoluteTimes } from '@/agenda/sessionTimes';
import type { AgendaEvent, DecoratedSession, OwnPart, SessionTimeObject } from '@/agenda/types';
import type { AgendaSettings, Session, Speaker } from '@/api/records/agenda';
import { agenda } from '@/foundation/texts';
import {
  parseSessionDuration,
  parseSessionEventTime,
  parseSessionLocalTime,
} from '@/foundation/time/sessionTimes';
import {
  getEventTimeZoneAbbreviation,
  isSameUtcOffset,
  utcStart,
} from '@/foundation/time/zoneTimes';

/** What sessions are decorated from, besides this person's own part. */
export type Surroundings = {
  event: AgendaEvent;
  settings: AgendaSettings;
  locations: Record<string, AgendaSettings['locations'][number]>;
  speakers: Record<string, Speaker>;
  deviceZone: string;
};

export const IN_PERSON = 'IN_PERSON';
const LABELS = 'LABELS';

/** Names that the organiser gave to days, where there are any. */
export function labelsOf({ datesLabelType, datesLabelMapping = {} }: AgendaSettings) {
  // Undefined means that labels are off: withLabels then returns the times unchanged and
  // isLabelsEnabled becomes false.
  if (datesLabelType !== LABELS) return undefined;
  return {
    allDays: datesLabelMapping['all-days'],
    notScheduled: datesLabelMapping['not-scheduled'],
    // A dayStamp of 86400 reads the key `day-86400`. A day without a label gives undefined, so
    // callers need a fallback.
    of: (dayStamp: number) => datesLabelMapping[`day-${dayStamp}`],
  };
}

type Times = SessionTimeObject['eventTime'];

function withLabels(times: Times, session: Session, settings: AgendaSettings): Times {
  const labels = labelsOf(settings);
  // The times themselves may be missing, and are then handed back as they came.
  if (!labels || !times) return times;
  const { startDate = 0, endDate = 0 } = session;
  // A session without an end day must not gain one from a label, so the lookup happens only where
  // endDay is already set.
  const endDay = times.endDay && (labels.of(utcStart(endDate)) ?? times.endDay);
  return {
    ...times,
    startDay: labels.of(utcStart(startDate)) ?? times.startDay,
    ...(endDay && { endDay }),
  };
}

function timeObject(
  session: Session,
  start: number | null,
  around: Surroundings,
): SessionTimeObject {
  // Without a zone, without a start or for an in-person event, localTime ends up false instead of
  // a time.
  const { timezone = '', attendanceType } = around.event;
  // Its clock may differ from the device's only at another time of the year.
  const isFollowedFromAfar =
    attendanceType !== IN_PERSON &&
    timezone !== '' &&
    start !== null &&
    !isSameUtcOffset(timezone, around.deviceZone, start);
  return {
    eventTime: withLabels(parseSessionEventTime(session), session, around.settings),
    localTime: isFollowedFromAfar && parseSessionLocalTime(session, timezone, around.deviceZone),
    sessionDuration: parseSessionDuration(session),
    eventTimeZoneAbbreviation: start === null ? '' : getEventTimeZoneAbbreviation(start, timezone),
  };
}

/** Gives a session what the app knows about it. */
export function decorateSession(
  session: Session,
  ownPart: OwnPart,
  around: Surroundings,
): DecoratedSession {
  const place = around.locations[String(session.locationId)];
  // An unknown location leaves place undefined, and both names below then become empty texts.
  const part = place?.sublocations.find(({ id }) => id === session.sublocationId);
  const timed = getSessionWithAbsoluteTimes(around.event.timezone, session);
  const labels = labelsOf(around.settings);
  return {
    ...timed,
    ...ownPart,
    location: { location: place?.name ?? '', sublocation: part?.name ?? '' },
    speakersList: session.speakers.flatMap(({ speakerId }) => around.speakers[speakerId] ?? []),
    sessionTimeObject: timeObject(session, timed.absoluteStartTime, around),
    isLabelsEnabled: labels !== undefined,
    notScheduledLabel: labels?.notScheduled ?? agenda.notScheduledYet,
  };
}
