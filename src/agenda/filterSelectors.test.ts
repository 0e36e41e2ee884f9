/*
 * Checks how the filter screen's sections are built from the store, and that undoing a choice
 * brings the filter back to empty. The first test goes through a store and the selector, the
 * second through changeFilter alone.
 */
import { storeWith } from 'tests/storeWith';
import { changeFilter } from '@/agenda/components/filter/useFilterCopy';
import { getAgendaFiltersData, isEmptyFilter } from '@/agenda/filterSelectors';
import { NO_FILTER } from '@/agenda/slices/agendaFilter';
import type { FilterChange } from '@/agenda/types';

const maps = { id: 1, name: 'Maps' };

test('a group of tags may have the name of a section of the app’s own', () => {
  const hall = { id: 5, name: 'Hall', sublocations: [{ id: 51, name: 'Gallery' }] };
  // The group without tags must vanish, while the two named like the app's own sections must stay
  // beside them: four sections in all.
  const filters = [
    { id: 1, name: 'Time', tags: [maps] },
    { id: 2, name: 'Nobody speaks', tags: [] },
    { id: 3, name: 'Location', tags: [maps] },
  ];
  const { getState } = storeWith({ agendaFilter: { filters, locations: [hall] } });
  const sections = getAgendaFiltersData(getState());
  expect(sections.map(({ name, data }) => [name, data[0].kind])).toEqual([
    ['Time', 'time'],
    ['Time', 'tags'],
    ['Location', 'tags'],
    ['Location', 'locations'],
  ]);
  // The last section also shows that each sublocation has received its main location's name.
  expect(sections[3].data).toMatchObject([
    { locations: [{ sublocations: [{ name: 'Gallery', mainLocation: 'Hall' }] }] },
  ]);
});

// The time counts as undone at exactly [0, 1439]. The tag is taken back with a copy of the object,
// so removal may not depend on identity.
test.each<{ change: FilterChange; back: FilterChange }>([
  {
    change: { type: 'time', value: [570, 1439] },
    back: { type: 'time', value: [0, 1439] },
  },
  {
    change: { type: 'filters', value: maps, isAdd: true },
    back: { type: 'filters', value: { ...maps }, isAdd: false },
  },
])('$change.type: a choice that is taken back leaves no filter', ({ change, back }) => {
  const chosen = changeFilter(NO_FILTER, change);
  expect(isEmptyFilter(chosen)).toBe(false);
  expect(isEmptyFilter(changeFilter(chosen, back))).toBe(true);
});
