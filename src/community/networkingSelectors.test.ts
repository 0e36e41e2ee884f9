/*
 * Checks how stored profile attributes and the organiser's definitions are combined, once as a
 * contact card and once as the fields of an editor. Both of these tests read one shared store
 * built at load, whose definitions are out of position order on purpose of the sorting checks. The
 * last table stands apart from the store and covers the forms in which a LinkedIn profile can
 * arrive.
 */
import { storeWith } from 'tests/storeWith';
import { AttributeDefinition } from '@/api/records/profiles';
import * as v from '@/api/valibot';
import { toDisplayedPerson } from '@/community/displayedPerson';
import {
  contactExchangeSelector,
  userNetworkingProfileSelector,
} from '@/community/networkingSelectors';

/**
 * The schema parses the definition, so a shape it refuses throws while the file loads, before a
 * test runs.
 */
const defined = (key: string, type: string, position: number, defaultVisibility = 'PUBLIC') =>
  v.parse(AttributeDefinition, { key, type, position, defaultVisibility, displayName: key });

const stored = (key: string, value: string | boolean | string[], visibility = 'PUBLIC') => ({
  key,
  value,
  visibility,
});

/**
 * `hobby` has no definition, `logo` and `thumbnailUrl` have no stored value, and `phone` is stored
 * as PUBLIC against a PRIVATE default. These mismatches are what the expectations below depend on.
 */
const store = storeWith({
  userProfile: {
    userNetworkingProfileAttributes: [
      defined('phone', 'text', 9, 'PRIVATE'),
      defined('thumbnailUrl', 'image', 1),
      defined('logo', 'image', 8),
      defined('firstTime', 'bool', 5),
      defined('topics', 'checkbox', 4),
      defined('firstName', 'text', 2),
      defined('company', 'text', 3),
      defined('country', 'list', 6),
    ],
    userNetworkingProfile: [
      stored('firstName', 'Anna'),
      stored('company', 'Ateljé Norr', 'PRIVATE'),
      stored('firstTime', false),
      stored('topics', []),
      stored('country', '', 'PRIVATE'),
      stored('hobby', 'Knots'),
      stored('phone', '+46 8 123', 'PUBLIC'),
    ],
  },
});

test('a contact card shows what is public and filled in, in the order of the organiser', () => {
  const { header, contact } = contactExchangeSelector(store.getState());
  expect(header).toEqual({ name: 'Anna ' });
  // `topics` stays because an empty array is truthy, and `firstTime` because a `bool` may be
  // false. `company` is private and `hobby` undefined, so both drop out. Positions 4, 5 and 9 give
  // the order.
  expect(contact.map(({ key }) => key)).toEqual(['topics', 'firstTime', 'phone']);
});

test('the networking editor has the fields that can be filled in, with what is known', () => {
  const { publicProfile, contactExchange } = userNetworkingProfileSelector(store.getState());
  expect(publicProfile.map(({ displayName, value }) => [displayName, value])).toEqual([
    ['firstName *', 'Anna'],
    ['company', 'Ateljé Norr'],
    ['topics', []],
    ['firstTime', false],
    ['country', ''],
  ]);
  // Places 1 and 4 are `company` and `country`. Their stored visibility wins over the PUBLIC
  // default, which still decides the section they are in.
  expect([1, 4].map((at) => publicProfile[at].visibility)).toEqual(['PRIVATE', 'PRIVATE']);
  expect(publicProfile[4].values).toContainEqual({ key: 'SE', value: 'Sweden' });
  // The section follows `defaultVisibility`, so `phone` is here although the person made it
  // PUBLIC.
  expect(contactExchange.map(({ key }) => key)).toEqual(['phone']);
});

// Text that isn't JSON, and JSON that isn't an object, must give no link instead of throwing. An
// empty `linkedinUrl` gives way to `publicProfileUrl`.
test.each([
  { linkedinProfile: 'me on LinkedIn', linkedinUrl: undefined },
  { linkedinProfile: '"text"', linkedinUrl: undefined },
  { linkedinProfile: '{"linkedinUrl":"","publicProfileUrl":"li/anna"}', linkedinUrl: 'li/anna' },
  { linkedinProfile: { linkedinUrl: 'li/anna' }, linkedinUrl: 'li/anna' },
])('of $linkedinProfile the page links to $linkedinUrl', ({ linkedinProfile, linkedinUrl }) => {
  expect(toDisplayedPerson(1, { linkedinProfile }).linkedinUrl).toBe(linkedinUrl);
});
