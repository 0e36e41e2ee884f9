/*
 * Checks the list on the speakers tab, which joins order, speakers and search term, and the test
 * for whether enough has been answered to trust an empty list.
 */
import { aSpeaker } from 'tests/records';
import { storeWith } from 'tests/storeWith';
import { areSpeakersKnown, getSpeakersAfterSearchFilter } from '@/agenda/speakerSelectors';

const speakers = [
  aSpeaker({ id: 1, firstname: 'Ann', lastname: 'Lee', title: 'Pilot' }),
  aSpeaker({ id: 2, firstname: 'Bo', company: 'Night Trains' }),
  aSpeaker({ id: 3, lastname: 'Cruz' }),
];

// In the first case 9 is in the order but has no speaker, and speaker 2 is not in the order; both
// are left out. The term 'ann lee' is found only in the joined name, since neither name alone
// contains it.
test.each([
  { searchTerm: '', order: [3, 9, 1], shows: [3, 1] },
  { searchTerm: 'ann lee', order: [3, 2, 1], shows: [1] },
  { searchTerm: 'PIL', order: [3, 2, 1], shows: [1] },
  { searchTerm: 'trains', order: [3, 2, 1], shows: [2] },
  { searchTerm: '', order: undefined, shows: [] },
])('"$searchTerm" in the order $order shows $shows', ({ searchTerm, order, shows }) => {
  const { getState } = storeWith({
    speaker: { speakers, searchTerm, speakersOrder: { speakers: order } },
  });
  expect(getSpeakersAfterSearchFilter(getState()).map(({ id }) => id)).toEqual(shows);
});

// An empty order suffices by itself, as there are no speakers to wait for; an order with ids needs
// speakers too.
test.each([
  { of: 'the speakers alone', speaker: { speakers }, isKnown: false },
  { of: 'their order alone', speaker: { speakersOrder: { speakers: [1] } }, isKnown: false },
  { of: 'both', speaker: { speakers, speakersOrder: { speakers: [1] } }, isKnown: true },
  { of: 'an event without any', speaker: { speakersOrder: { speakers: [] } }, isKnown: true },
])('an answer about $of is enough: $isKnown', ({ speaker, isKnown }) => {
  expect(areSpeakersKnown(storeWith({ speaker }).getState())).toBe(isKnown);
});
