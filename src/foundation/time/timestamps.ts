/** Milliseconds since 1970, or what a date can be made from. */
export type TimeValue = number | string | Date | null | undefined;

export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

const NAMES_ZONE = /(Z|[+-]\d\d:?\d\d|^[\d-]+)$/i;

/** A server's ISO text that names no zone is meant in UTC. A device would read it on its own clock. */
export const inUtc = (written: string) => (NAMES_ZONE.test(written) ? written : `${written}Z`);

/** NaN where no date can be made. */
export const toMilliseconds = (value: TimeValue) =>
  typeof value === 'number' ? value : new Date(value ?? Number.NaN).getTime();

/** Whether the value is a time from 2001 to 2286: its milliseconds have 13 digits. */
export function isTimeStampValid(value: TimeValue): value is number | string | Date {
  const time = toMilliseconds(value);
  return time >= 1e12 && time < 1e13;
}
