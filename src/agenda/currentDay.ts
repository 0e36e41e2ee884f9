import type { AgendaSettings, Session } from '@/api/records/agenda';
import type { Event } from '@/api/records/events';
import { utcStart } from '@/foundation/time/zoneTimes';

/** The agenda's first and last day, as day stamps; undefined without any dates. */
function getRange({ startDate, endDate }: AgendaSettings, event: Event) {
  if (startDate && endDate) return [utcStart(startDate), utcStart(endDate)];
  const { startTimestamp, endTimestamp, timezone } = event;
  if (!startTimestamp || !endTimestamp) return undefined;
  return [utcStart(startTimestamp, timezone), utcStart(endTimestamp, timezone)];
}

export type CurrentDay = {
  /** The agenda begins on a later day, whose sessions these are. */
  isAhead: boolean;
  sessions: Session[];
};

/** Today's sessions or, before an agenda of several days, those of its first day that has any. */
export function findCurrentDay(
  sessions: Session[],
  settings: AgendaSettings,
  event: Event,
  /** A day stamp. */
  today: number,
): CurrentDay {
  const range = getRange(settings, event);
  if (!range) return { isAhead: false, sessions: [] };
  const [first, last] = range;
  const dayOf = ({ startDate }: Session) => (startDate ? utcStart(startDate) : 0);

  const isInRange = (day: number) => day >= first && day <= last;
  const opening = Math.min(...sessions.map(dayOf).filter(isInRange));
  const isAhead = last > first && opening > today && opening < Number.POSITIVE_INFINITY;
  const day = isAhead ? opening : today;
  return { isAhead, sessions: sessions.filter((one) => isInRange(day) && dayOf(one) === day) };
}
