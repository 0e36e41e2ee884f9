import { DAY, HOUR, MINUTE } from '@/foundation/time/timestamps';
import { mapTimezone } from '@/foundation/time/zoneNames';

/** Milliseconds by which a zone's clock is ahead of UTC at an instant. */
type Offset = (instant: number) => number;

/** Reads the zone's clock through the platform, which takes long on a phone. */
function createReader(zone: string): Offset {
  const format = new Intl.DateTimeFormat('en-US', {
    timeZone: zone,
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
    second: 'numeric',
  });
  return (instant) => {
    const text = format.format(instant);
    const [month, day, year, hours, minutes, seconds] = (text.match(/\d+/g) ?? []).map(Number);
    // Some phones write hours as their owner likes them: from 0 to 23, or with AM and PM.
    const hour = /[AP]M/i.test(text) ? (hours % 12) + (/PM/i.test(text) ? 12 : 0) : hours % 24;
    const clock = Date.UTC(year, month - 1, day, hour, minutes, seconds);
    return clock - Math.floor(instant / 1000) * 1000;
  };
}

/** The instant within a day, to the second, from which a zone has its new offset. */
function findChange(read: Offset, day: number, before: number) {
  let [last, next] = [day * DAY, (day + 1) * DAY];
  while (next - last > 1000) {
    const middle = Math.floor((last + next) / 2000) * 1000;
    if (read(middle) === before) last = middle;
    else next = middle;
  }
  return next;
}

/** Asks the platform twice for each day; everything else is arithmetic. */
function createOffset(zone: string): Offset {
  const read = createReader(zone);
  const days = new Map<number, { before: number; after: number; changesAt: number }>();
  return (instant) => {
    const day = Math.floor(instant / DAY);
    let known = days.get(day);
    if (!known) {
      const [before, after] = [read(day * DAY), read((day + 1) * DAY)];
      const changesAt = before === after ? 0 : findChange(read, day, before);
      known = { before, after, changesAt };
      days.set(day, known);
    }
    return instant < known.changesAt ? known.before : known.after;
  };
}

const offsets = new Map<string, Offset | undefined>();

function findOffset(zone: string): Offset | undefined {
  if (zone === 'UTC') return () => 0;
  if (/^[+-]\d\d$/.test(zone)) return () => Number(zone) * HOUR;
  try {
    return createOffset(zone);
  } catch {
    const otherName = mapTimezone[zone];
    return otherName ? offsetOf(otherName) : undefined;
  }
}

function offsetOf(zone: string) {
  if (!offsets.has(zone)) offsets.set(zone, findOffset(zone));
  return offsets.get(zone);
}

export const isZoneKnown = (zone: string) => offsetOf(zone) !== undefined;

const deviceOffset: Offset = (instant) => -new Date(instant).getTimezoneOffset() * MINUTE;

/**
 * Milliseconds by which the zone's clock is ahead of UTC. A zone that the device doesn't know, as
 * happens on old phones, has the device's own clock: an agenda must not fail for it.
 */
export const getOffset = (instant: number, zone?: string) =>
  (offsetOf(zone || 'UTC') ?? deviceOffset)(instant);

/**
 * The instant at which the zone's clock shows what a UTC clock shows at `clock`. Of two such
 * instants it is the first. A time that the clock jumps over counts on from before the jump.
 */
export function getInstant(clock: number, zone?: string) {
  const before = clock - getOffset(clock - DAY, zone);
  const after = clock - getOffset(clock + DAY, zone);
  const isShownAt = (instant: number) => instant + getOffset(instant, zone) === clock;
  return !isShownAt(before) && isShownAt(after) ? after : before;
}
