import { labelsOf } from '@/agenda/decoration';
import type { AgendaDay, AgendaEvent, AgendaSection } from '@/agenda/types';
import type { AgendaSettings, Session } from '@/api/records/agenda';
import { agenda } from '@/foundation/texts';
import { formatDate } from '@/foundation/time/formatDate';
import { DAY } from '@/foundation/time/timestamps';
import { utcStart } from '@/foundation/time/zoneTimes';

/** The agenda's first and last day, as day stamps; undefined without any dates. */
function getRange({ startDate, endDate }: AgendaSettings, event: AgendaEvent) {
  if (startDate && endDate) return [utcStart(startDate), utcStart(endDate)];
  const { startTimestamp, endTimestamp, timezone } = event;
  if (!startTimestamp || !endTimestamp) return undefined;
  return [utcStart(startTimestamp, timezone), utcStart(endTimestamp, timezone)];
}

/** The sessions by the stamp of their first day. Those without a date are under 0. */
function byDay(sessions: Session[]) {
  const days = new Map<number, Session[]>();
  for (const session of sessions) {
    const day = session.startDate ? utcStart(session.startDate) : 0;
    const known = days.get(day);
    if (known) known.push(session);
    else days.set(day, [session]);
  }
  return days;
}

/**
 * The days menu with its sessions: all days, then each day that has any. An agenda of one day has
 * only the first. Empty without any dates.
 */
export function getAgendaDays(
  event: AgendaEvent,
  settings: AgendaSettings,
  sessions: Session[],
): AgendaDay[] {
  const range = getRange(settings, event);
  if (!range) return [];
  const [first, last] = range;
  const labels = labelsOf(settings);
  const sessionsOf = byDay(sessions);

  const days: AgendaDay[] = [];
  for (let day = first; day <= last; day += DAY) {
    const data = sessionsOf.get(day);
    if (!data) continue;
    days.push({
      dateText: labels?.of(day) ?? formatDate(day, 'MM.DD'),
      dateTextfull: labels?.of(day) ?? formatDate(day, 'MMMM Do'),
      dateTimeStamp: day,
      sessions: [{ title: '', data }],
    });
  }

  const isOneDay = first === last;
  const unscheduled: AgendaSection[] = sessionsOf.has(0)
    ? [{ title: labels?.notScheduled ?? agenda.notScheduledYet, data: sessionsOf.get(0) ?? [] }]
    : [];
  const allDays: AgendaDay = {
    dateText: labels?.allDays ?? agenda.allDays,
    dateTextfull: agenda.allDays,
    dateTimeStamp: isOneDay && days.length > 0 ? first : 0,
    sessions: [
      ...days.map(({ dateText, sessions: [{ data }] }) => ({ title: dateText, data })),
      ...unscheduled,
    ],
  };
  return isOneDay ? [allDays] : [allDays, ...days];
}

/** Where a day stands among those of the agenda, by its stamp; -1 where it doesn't. */
export const indexOfDay = (days: AgendaDay[], day: number) =>
  days.findIndex(({ dateTimeStamp }) => dateTimeStamp === day);

/** Whether an agenda of several days begins only after today, a day stamp. */
export const isTodayBeforeAgenda = (days: AgendaDay[], today: number) =>
  days.length > 1 && days[1].dateTimeStamp > today;
