/*
 * Checks how a cached list becomes an array of marked partners, and how the tags of listed
 * partners are grouped and counted.
 */
import {
  convertFromNormalizedToArr,
  extractPartnersFilters,
} from '@/partners/services/partnerLists';

test('partners carry what they were asked for', () => {
  // The ids put 8 before 3, though the keys of items would come out as 3, 8: the order must be
  // taken from ids.
  const list = { ids: [8, 3], items: { 3: { id: 3 }, 8: { id: 8 } } };
  expect(convertFromNormalizedToArr(list, { 3: 3 }, {})).toEqual([
    { id: 8 },
    { id: 3, followUpRequest: 3 },
  ]);
  expect(convertFromNormalizedToArr(undefined, {}, {})).toEqual([]);
});

test('tags are counted over the partners of the list, and come in the order of their ids', () => {
  const [bread, drinks, hiring] = [
    { id: 5, name: 'Bread' },
    { id: 3, name: 'Drinks' },
    { id: 'x', name: 'Hiring' },
  ];
  const group = { id: 2, name: 'What they do' };
  // Partner 7 has no entry and adds nothing. Partner 10 is not in the list, so its group is absent
  // and its Bread is not counted: 8 and 9 make 2.
  const entityFilters = {
    8: [{ ...group, tags: [hiring, bread] }],
    9: [{ ...group, tags: [bread, drinks] }],
    10: [{ id: 1, name: 'Of somebody else', tags: [bread] }],
  };
  expect(extractPartnersFilters([{ id: 7 }, { id: 8 }, { id: 9 }], entityFilters)).toEqual([
    {
      ...group,
      data: [
        {
          tags: [
            { ...drinks, count: 1 },
            { ...bread, count: 2 },
            { ...hiring, count: 1 },
          ],
        },
      ],
    },
  ]);
});
