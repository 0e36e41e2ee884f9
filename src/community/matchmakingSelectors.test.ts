/*
 * Tests the contact card that matchmakingContactSelector builds, against a store with an event in
 * it. `cardOf` turns short rows into the two cached answers that the selector combines, the
 * event's field definitions and the person's attributes, and reduces the lists in the result to
 * keys.
 */
import { storeWith } from 'tests/storeWith';
import type { AttributeDefinition, ProfileAttribute } from '@/api/records/profiles';
import { matchmakingContactSelector } from '@/community/matchmakingSelectors';
import { profileService } from '@/community/services/profileService';

/**
 * Has to name the same event as the store below: the selectors find the cached answers by this id.
 */
const arg = { eventId: 121 };

/**
 * `more` overrides the definition's defaults, and its `visibility` replaces the attribute's
 * 'PUBLIC'.
 */
type Field = [
  key: string,
  type: string,
  value?: ProfileAttribute['value'],
  more?: Partial<AttributeDefinition & ProfileAttribute>,
];

/** The card of a profile whose fields are public, added by the organiser and in this order. */
async function cardOf(fields: Field[]) {
  const store = storeWith({ eventData: { event: { id: 121, name: 'The Ferment Fair' } } });
  const definitions = fields.map(([key, type, , more], position): AttributeDefinition => {
    const switches = { allowHide: true, editAvailable: true, deletable: true };
    return { key, type, displayName: key, position, values: [], ...switches, ...more };
  });
  const attributes = fields.map(([key, , value, more]) => ({
    key,
    value,
    visibility: more?.visibility ?? 'PUBLIC',
  }));
  const profile = { userProfileId: 1, isHidden: false, attributes };
  // The selector only reads the cache, so both answers are put there, and awaited, before it is
  // called. No request is sent.
  await store.dispatch(
    profileService.util.upsertQueryData('getAttributes', arg, { attributes: definitions }),
  );
  await store.dispatch(profileService.util.upsertQueryData('getProfile', arg, profile));
  const { contact, profilePreviewData, ...rest } = matchmakingContactSelector(store.getState());
  // Keys are enough to check which fields are shown and in what order.
  const keys = (all: { key: string }[]) => all.map(({ key }) => key);
  return { contact: keys(contact), profilePreviewData: keys(profilePreviewData), ...rest };
}

test('the contact card shows what is public and filled in', async () => {
  const card = await cardOf([
    ['firstName', 'text', 'Anna', { deletable: false }],
    ['lastName', 'text', 'Lindqvist', { deletable: false, visibility: 'PRIVATE' }],
    ['company', 'text', 'Otter Museum'],
    ['email', 'text', 'anna@example.com', { deletable: false }],
    ['twitter', 'text', 'anna'],
    ['phone', 'text', '123', { visibility: 'PRIVATE' }],
    ['speaks', 'bool', false],
    ['interests', 'checkbox', ['Bees']],
    ['wishes', 'checkboxselect', []],
    ['born', 'date', '2000-01-01'],
    ['seats', 'number', 0],
    ['tables', 'number', '0'],
  ]);
  // The private last name is gone but the space before it stays. The phone is private, `wishes` is
  // an empty list, and `born` has a type that the selector has no rule for, so all three are
  // missing. A `bool` counts as filled in even when false. For numbers truthiness decides: 0 drops
  // out, while the string '0' stays. The email can't be deleted, so it is in `contact` but not in
  // the preview, and `twitter` moves to the socials.
  expect(card).toEqual({
    header: { name: 'Anna ', image: undefined, title: undefined, company: 'Otter Museum' },
    contact: ['email', 'speaks', 'interests', 'tables'],
    profilePreviewData: ['speaks', 'interests', 'tables'],
    socials: { twitterHandle: 'anna', linkedinUrl: undefined, facebookUrl: undefined },
  });
});
