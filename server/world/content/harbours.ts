import { wallClock } from '../tools/clock';
import type { Place } from './plans';

/**
 * Longwave always drops anchor where it is the middle of the day right now. So whenever somebody
 * opens the demo, talks are running, others are about to start, and nobody sits in a dark hall.
 */
export function harbourAtNoon(now: number): Place {
  const middleOfTheDay = 12.75 * 60;
  const distance = (place: Place) => {
    const away = Math.abs(wallClock(now, place.timezone).minute - middleOfTheDay);
    return Math.min(away, 24 * 60 - away);
  };
  return [...harbours].sort((one, other) => distance(one) - distance(other))[0];
}

export const harbours: Place[] = [
  {
    city: 'Halifax',
    country: 'Canada',
    timezone: 'America/Halifax',
    venue: 'Dockyard Halls',
    street: '12 Ropewalk Lane',
    latitude: 44.6488,
    longitude: -63.5709,
  },
  {
    city: 'Honolulu',
    country: 'Hawaii',
    timezone: 'Pacific/Honolulu',
    venue: 'Harbor Pier Halls',
    street: '8 Old Lighter Street',
    latitude: 21.3061,
    longitude: -157.8656,
  },
  {
    city: 'Yokohama',
    country: 'Japan',
    timezone: 'Asia/Tokyo',
    venue: 'Silk Pier Halls',
    street: '3-1 Kaigan-mae',
    latitude: 35.4531,
    longitude: 139.6425,
  },
  {
    city: 'Mombasa',
    country: 'Kenya',
    timezone: 'Africa/Nairobi',
    venue: 'Old Port Halls',
    street: '5 Dhow Steps',
    latitude: -4.0611,
    longitude: 39.6797,
  },
];
