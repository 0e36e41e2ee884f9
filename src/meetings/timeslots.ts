import { formatInTimeZone } from '@/foundation/time/formatInTimeZone';
import { inUtc } from '@/foundation/time/timestamps';

/** ISO texts. The start is the server's own text: it travels back like that. */
export type FreeSlot = { start: string; end: string };

type Availability = { times: string[]; duration: number };

/** `duration` in milliseconds. */
export const deriveEndTime = (start: string, duration: number) =>
  new Date(Date.parse(inUtc(start)) + duration).toISOString();

/** The calendar date on which an instant falls in the zone: "2024-05-14". */
export const dayOf = (time: string | number, zone: string) =>
  formatInTimeZone(time, zone, 'yyyy-MM-dd');

/** When somebody can be met, by the event's days. */
export function deriveTimeslotsFromAvailability(
  { times, duration }: Availability = { times: [], duration: 0 },
  zone: string,
) {
  const days = new Map<string, FreeSlot[]>();
  for (const start of times) {
    const day = dayOf(start, zone);
    const slot = { start, end: deriveEndTime(start, duration) };
    days.set(day, [...(days.get(day) ?? []), slot]);
  }
  return days;
}

export const formatMeetingTime = (time: string | undefined, zone: string) =>
  time && formatInTimeZone(time, zone, 'EEEE MMMM d, h:mmaa');
