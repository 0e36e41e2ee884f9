import { weakMapMemoize } from '@reduxjs/toolkit';
import { HOUR } from '@/foundation/time/timestamps';
import { getOffset } from '@/foundation/time/zoneClock';
import { mapTimezone } from '@/foundation/time/zoneNames';

/** Letters in use that platforms don't print, or print otherwise, by hours from UTC. */
const LETTERS: Record<string, Record<number, string> | undefined> = {
  'America/Adak': { [-10]: 'HST', [-9]: 'HDT' },
  'America/Dawson': { [-7]: 'MST' },
  'America/Havana': { [-5]: 'CST', [-4]: 'CDT' },
  'America/Hermosillo': { [-7]: 'MST' },
  'America/Mazatlan': { [-7]: 'MST' },
  'America/St_Johns': { [-3.5]: 'NST', [-2.5]: 'NDT' },
  'America/Whitehorse': { [-7]: 'MST' },
};

/** Takes long to make, and each row of a long list needs it. */
const formatIn = weakMapMemoize(
  (timeZone: string) =>
    new Intl.DateTimeFormat('en-US', {
      timeZone,
      hour: 'numeric', // without an hour, some platforms leave the zone out
      timeZoneName: 'short',
    }),
);

/** Such as EST. A zone without letters has its offset, such as GMT-3 or -03. */
export function getZoneAbbreviation(instant: number, zone = 'UTC') {
  const name = mapTimezone[zone] ?? zone;
  const letters = LETTERS[name]?.[getOffset(instant, zone) / HOUR];
  if (letters) return letters;
  try {
    return formatIn(name).format(instant).split(/\s/).pop() ?? name;
  } catch {
    return name;
  }
}
