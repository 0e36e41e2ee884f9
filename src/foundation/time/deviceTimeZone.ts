import { MINUTE } from '@/foundation/time/timestamps';

let zone = '';
let askedAt = Number.NEGATIVE_INFINITY;

/** Asked anew each minute: people land in another zone with the app open. */
export function getDeviceTimeZone() {
  if (Math.abs(Date.now() - askedAt) >= MINUTE) {
    zone = new Intl.DateTimeFormat().resolvedOptions().timeZone;
    askedAt = Date.now();
  }
  return zone;
}
