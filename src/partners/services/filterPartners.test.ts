/*
 * Checks the search and the tag filter on three small partners, comparing the ids that stay and
 * their order.
 */
import {
  filterPartnersBySearchTerm,
  filterPartnersByTags,
} from '@/partners/services/filterPartners';
import type { Partner } from '@/partners/types';

const partners: Partner[] = [
  { id: 1, 'company-name': 'Norrsken Rail', 'location-at-event': 'Stand 12' },
  { id: 2, 'company-name': 'Klods', description: 'Toys that run on rails' },
  { id: 3, 'company-name': 'Saltlight', 'tier-label': 'Harbour Partner' },
];
const idsOf = (found: Partner[]) => found.map(({ id }) => id);

// 'RAIL' finds 1 by its name and 2 by the "rails" in its description. ' norr' finds nobody, since
// no field has a blank before those letters.
test.each([
  ['', [1, 2, 3]],
  ['RAIL', [1, 2]],
  ['stand 12', [1]],
  ['harbour', [3]],
  [' norr', []],
  ['plum', []],
])('a search for "%s"', (term, ids) => {
  expect(idsOf(filterPartnersBySearchTerm(partners, term))).toEqual(ids);
});

test.each([
  { tags: [], ids: [1, 2, 3] },
  { tags: [4], ids: [1, 2] },
  { tags: [4, 9], ids: [2] },
  { tags: [5], ids: [] },
])('tags $tags', ({ tags, ids }) => {
  // Partner 3 has no entry here, so any chosen tag removes it.
  expect(idsOf(filterPartnersByTags(partners, tags, { 1: [4], 2: [9, 4] }))).toEqual(ids);
});

test('all partners stay while their tags are not known', () => {
  expect(filterPartnersByTags(partners, [4])).toBe(partners);
});
