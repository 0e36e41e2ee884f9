import { format } from 'date-fns/format';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { getDeviceTimeZone } from '@/foundation/time/deviceTimeZone';
import { inUtc, toMilliseconds } from '@/foundation/time/timestamps';
import { getOffset, isZoneKnown } from '@/foundation/time/zoneClock';
import { mapTimezone } from '@/foundation/time/zoneNames';

/** Shows in its local fields what UTC shows, so that no clock change of the device gets in. */
class WallClock extends Date {
  getFullYear() {
    return this.getUTCFullYear();
  }
  getMonth() {
    return this.getUTCMonth();
  }
  getDate() {
    return this.getUTCDate();
  }
  getDay() {
    return this.getUTCDay();
  }
  getHours() {
    return this.getUTCHours();
  }
  getMinutes() {
    return this.getUTCMinutes();
  }
  getSeconds() {
    return this.getUTCSeconds();
  }
  getMilliseconds() {
    return this.getUTCMilliseconds();
  }
  getTimezoneOffset() {
    return 0;
  }
}

/**
 * A date whose calendar fields show the zone's calendar and clock at the instant: for reading and
 * formatting only. A zone that the device doesn't know is reported, and its own takes the place.
 */
export function toZonedTime(instant: Date | number | string, zone: string): Date {
  const time = toMilliseconds(typeof instant === 'string' ? inUtc(instant) : instant);
  const name = mapTimezone[zone] ?? (zone || 'UTC');
  if (isZoneKnown(name)) return new WallClock(time + getOffset(time, name));
  onError({
    error: new RangeError(`Unknown time zone: ${zone}`),
    errorType: ERROR_TYPES.invalidTimezone,
  });
  return new WallClock(time + getOffset(time, getDeviceTimeZone()));
}

/**
 * English text of an instant on the zone's clock. The pattern is written in Unicode's date symbols,
 * such as "h:mm aa"; `formatDate` has another pattern language.
 */
export const formatInTimeZone = (instant: Date | number | string, zone: string, pattern: string) =>
  format(toZonedTime(instant, zone), pattern);
