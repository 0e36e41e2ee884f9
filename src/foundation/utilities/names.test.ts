/*
 * Pins the string helpers for names and notices by exact results: how parts are joined when one is
 * missing, how capitals are set, and how a notice is split into a name and what follows it.
 */
import {
  concatFirstAndLastNames,
  getFirstLetter,
  getFullText,
  getNameWithCapitals,
} from '@/foundation/utilities/names';

// A joiner such as "@" drops out along with the missing side, so '' and 'Acme' give "Acme", not "@
// Acme".
test.each([
  [['Engineer', 'Acme', '@'], 'Engineer @ Acme'],
  [['Anna', 'Berg'], 'Anna Berg'],
  [['', 'Acme', '@'], 'Acme'],
  [['Engineer', undefined, '@'], 'Engineer'],
  [['', ''], ''],
] as const)('%j are joined as "%s"', ([first, second, joiner], joined) => {
  expect(concatFirstAndLastNames(first, second, joiner)).toBe(joined);
});

test('names get their capitals, and no blank for a missing one', () => {
  expect(getNameWithCapitals('anna', 'de Berg')).toBe('Anna De Berg');
  expect(getNameWithCapitals('anna', '')).toBe('Anna');
});

test('the first letter is a whole character', () => {
  // '𝒜' takes two UTF-16 units, so taking text[0] would give half a character.
  expect([getFirstLetter('émile'), getFirstLetter('𝒜nna'), getFirstLetter(null)]).toEqual([
    'É',
    '𝒜',
    '',
  ]);
});

test.each([
  { person: { title: 'CTO', company: 'Acme' }, rest: ', CTO at Acme, just viewed your profile' },
  { person: { title: 'CTO' }, rest: ', CTO, just viewed your profile' },
  { person: { company: 'Acme' }, rest: ', Acme, just viewed your profile' },
  { person: {}, rest: ' just viewed your profile' },
])('the notice of a view by $person', ({ person, rest }) => {
  expect(getFullText('Anna Berg just viewed your profile', person)).toEqual({
    name: 'Anna Berg',
    restOfText: rest,
  });
});

// Without the known phrase, the title isn't worked in either.
test('a notice without a name stays whole', () => {
  const notice = 'Somebody looked at your profile';
  expect(getFullText(notice, { title: 'CTO' })).toEqual({ name: '', restOfText: notice });
});
