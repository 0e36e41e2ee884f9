import { DATE_ISO_STRING_FORMAT } from '@/foundation/constants';
import { getDeviceTimeZone } from '@/foundation/time/deviceTimeZone';
import { formatDate } from '@/foundation/time/formatDate';
import { isTimeStampValid, MINUTE } from '@/foundation/time/timestamps';
import { humanizeMinutesDuration, standardizedTimeString } from '@/foundation/time/timeTexts';
import {
  getDiffInMinutes,
  getTimeZoneDate,
  isOffsetSameDay,
  utcStart,
} from '@/foundation/time/zoneTimes';

/** On the event's own calendar and clock. Any of them may be missing until it is scheduled. */
export type SessionSchedule = {
  /** Day stamps: the UTC midnight of a date. */
  startDate?: number | null;
  endDate?: number | null;
  /** Minutes past midnight. */
  startMinute?: number | null;
  endMinute?: number | null;
};

type Scheduled = { [Field in keyof SessionSchedule]-?: number };

export type SessionTimeTexts = {
  startDay: string;
  endDay?: string;
  startTime: string;
  endTime: string;
  showStartDate?: boolean;
  showEndDate?: boolean;
};

export const isScheduled = <Session extends SessionSchedule>(
  session: Session,
): session is Session & Scheduled =>
  isTimeStampValid(session.startDate) &&
  isTimeStampValid(session.endDate) &&
  typeof session.startMinute === 'number' &&
  typeof session.endMinute === 'number';

/** Past 24 hours the clock starts again. */
export const getHourOfDayFromMinutes = (minutes: number, pattern: string) =>
  formatDate(utcStart(Date.now()) + minutes * MINUTE, pattern);

const timeText = (minutes: number) =>
  standardizedTimeString(getHourOfDayFromMinutes(minutes, 'hh:mma'));

/** The times as the event's visitors read them on the wall. */
export function parseSessionEventTime(session: SessionSchedule): SessionTimeTexts | null {
  if (!isScheduled(session)) return null;
  const { startDate, endDate, startMinute, endMinute } = session;
  const texts = {
    startDay: formatDate(startDate, 'MMM D'),
    startTime: timeText(startMinute),
    endTime: timeText(endMinute),
  };
  if (utcStart(startDate) === utcStart(endDate)) return texts;
  return {
    ...texts,
    endDay: formatDate(endDate, 'MMM D'),
    showStartDate: false,
    showEndDate: true,
  };
}

export function parseSessionDuration(session: SessionSchedule) {
  if (!isScheduled(session)) return null;
  const { startDate, endDate, startMinute, endMinute } = session;
  const endsBefore = endDate < startDate;
  return humanizeMinutesDuration(
    endsBefore ? 0 : getDiffInMinutes(startDate, endDate, startMinute, endMinute),
  );
}

/** The times as somebody elsewhere reads them, on the device's clock unless told otherwise. */
export function parseSessionLocalTime(
  session: SessionSchedule,
  eventZone: string,
  zone = getDeviceTimeZone(),
): Required<SessionTimeTexts> | null {
  if (!isScheduled(session)) return null;
  const start = getTimeZoneDate(session.startDate, session.startMinute, eventZone);
  const end = getTimeZoneDate(session.endDate, session.endMinute, eventZone);
  return {
    startDay: formatDate(start, 'MMM D', zone),
    endDay: formatDate(end, 'MMM D', zone),
    startTime: standardizedTimeString(formatDate(start, 'hh:mma', zone)),
    endTime: standardizedTimeString(formatDate(end, 'hh:mma', zone)),
    showStartDate: !isOffsetSameDay({ instant: start, zone }, { instant: start, zone: eventZone }),
    showEndDate: utcStart(start, zone) !== utcStart(end, zone),
  };
}

/** The instant of a time on the event's clock, written in UTC: what the device's calendar takes. */
export const getSessionTimeZonedDate = (
  dayStamp: number,
  minutes: number,
  zone: string,
  pattern = DATE_ISO_STRING_FORMAT,
) => formatDate(getTimeZoneDate(dayStamp, minutes, zone), pattern);
