/*
 * Feeds well-formed and broken server values to the schemas and checks what is kept, what falls
 * back and what fails. Most cases go through tidied, which gives undefined where read would throw.
 */
import { color, read, tidied } from '@/api/answers';
import { pageOf, VenuePerson } from '@/api/records/community';
import { Event } from '@/api/records/events';
import { AccountProfile } from '@/api/records/profiles';
import { TokenSet } from '@/api/records/tokens';
import { reasonOfRefusal } from '@/api/refusals';

test('a failure names the call and the field, and quotes neither query nor value', () => {
  // The token is a list, not a text, so reading fails. The expected message has the path without
  // its query.
  const answer = { data: { access_token: ['secret'] }, config: { url: '/token?password=secret' } };
  expect(() => read(TokenSet, answer)).toThrow(
    new Error('The answer of /token has no usable access_token'),
  );
});

test.each([null, '', 7, 'not a token'])(
  'a refresh token of %p leaves the stored one',
  (refresh_token) => {
    const renewed = tidied(TokenSet, { access_token: 'new', refresh_token, scope: 'all' });
    // A key that was present but undefined would overwrite the old token in this spread, so the
    // bad field has to be absent from the tidied record.
    expect({ refresh_token: 'old', ...renewed }).toEqual({
      access_token: 'new',
      refresh_token: 'old',
      scope: 'all',
    });
  },
);

// An empty body or absent content means no people. Content that is no list, or a list with nothing
// but bad entries, fails as a whole.
test.each([
  ['', []],
  [{}, []],
  [{ content: null }, []],
  [{ content: 'Sign in first' }, undefined],
  [{ error: 'busy' }, undefined],
  [{ content: [{ error: 'busy' }] }, undefined],
])('an answer of %j holds the people %j', (sent, people) =>
  expect(tidied(pageOf(VenuePerson), sent)?.content).toEqual(people),
);

test('the reason of a refusal is shown only when it is a text', () => {
  const error = { 'error-code': 4003, message: { en: 'No' } };
  expect(reasonOfRefusal({ response: { data: { error } } })).toBeUndefined();
});

// Digits stay as written. Navy is opaque, so its alpha of ff is dropped; transparent has an alpha
// of 00, which moves to the end.
test.each([
  ['#ABC', '#ABC'],
  ['Navy', '#000080'],
  ['transparent', '#00000000'],
  ['our blue', undefined],
])('the colour %p is %p', (sent, kept) => expect(tidied(color, sent)).toBe(kept));

// A numeric text becomes a number and 0 is kept, but an empty text must not turn into 0.
test.each([
  ['-73.98', -73.98],
  [0, 0],
  ['', undefined],
  ['40 north', undefined],
])('a longitude of %p is %p', (longitude, kept) =>
  expect(tidied(Event, { id: 1, venue: { longitude } })?.venue?.longitude).toBe(kept),
);

test.each([
  [{ linkedinUrl: 'in/anna' }, '{"linkedinUrl":"in/anna"}'],
  [null, ''],
])("an account's LinkedIn profile of %j is %p", (linkedinProfile, kept) =>
  expect(tidied(AccountProfile, { id: 1, linkedinProfile })?.linkedinProfile).toBe(kept),
);
