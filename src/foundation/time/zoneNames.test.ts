/*
 * Checks the merged table of zone names: its size, and the sign of fixed offsets in both ways of
 * writing.
 */
import { mapTimezone } from '@/foundation/time/zoneNames';

test('125 names are replaced', () => {
  expect(Object.keys(mapTimezone)).toHaveLength(125);
});

test.each([
  ['US/Eastern', 'America/New_York'],
  ['GMT-5', '-05'],
  ['GMT+5', '+05'],
  ['Etc/GMT+5', '-05'],
  ['Etc/GMT-12', '+12'],
  ['GMT0', 'UTC'],
  ['Etc/GMT-0', 'UTC'],
])('%s is used as %s', (name, used) => {
  expect(mapTimezone[name]).toBe(used);
});
