/*
 * Joins two lists of the store, the person's stored attributes and the organiser's definitions, by
 * their `key`. The editor's view starts from the definitions, so a field without an answer still
 * appears there, while the contact card starts from the stored attributes. The selectors are
 * memoised and recompute when one of their input lists is replaced.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { AttributeDefinition, ProfileAttribute } from '@/api/records/profiles';
import { headerOf, IN_HEADER } from '@/community/contactHeader';
import { deriveDefaultValues } from '@/community/profileFields';
import type { ContactCard, ContactCardField } from '@/community/types';
import { FIELD_VISIBILITY } from '@/foundation/constants';
import type { RootState } from '@/foundation/store/types';
import { arrayToObj } from '@/foundation/utilities/collections';

// The person's profile for the networking of the open event, whose fields the organiser defined

const getProfile = (state: RootState) => state.userProfile.userNetworkingProfile;
const getDefinitions = (state: RootState) => state.userProfile.userNetworkingProfileAttributes;

/**
 * Keyed access lets `deriveDefaultValues` find the answer to a definition. A key without an answer
 * reads as undefined, hence the type.
 */
export const userNetworkingObjectSelector = createSelector(
  [getProfile],
  (profile): Record<string, ProfileAttribute | undefined> => arrayToObj(profile, 'key'),
);

export const userNetworkingAttributesToObjectSelector = createSelector(
  [getDefinitions],
  (definitions): Record<string, AttributeDefinition | undefined> => arrayToObj(definitions, 'key'),
);

/** What the networking editor begins with: what everybody sees, and what goes with a contact. */
export const userNetworkingProfileSelector = createSelector(
  [getDefinitions, userNetworkingObjectSelector],
  deriveDefaultValues,
);

/** What others get to know when they exchange contacts with the person. */
export const contactExchangeSelector = createSelector(
  [getProfile, userNetworkingAttributesToObjectSelector],
  (profile, definitions): ContactCard => {
    // Returning an empty array drops the attribute, and an array of one keeps it, so `flatMap`
    // filters and converts in one pass.
    const fields = profile.flatMap((attribute): ContactCardField[] => {
      const definition = definitions[attribute.key];
      const isPublic = attribute.visibility === FIELD_VISIBILITY.public;
      // False is a real answer for a `bool`, so it is kept where an empty text is dropped. An
      // empty array is truthy and passes too.
      if (!definition || !isPublic || !(attribute.value || definition.type === 'bool')) return [];
      const { position, type, displayName } = definition;
      return [{ ...attribute, position, type, displayName }];
    });
    // Built before the header fields are filtered out, because `headerOf` needs them.
    const byKey: Record<string, ContactCardField | undefined> = arrayToObj(fields, 'key');
    return {
      header: headerOf(byKey),
      contact: fields
        .filter(({ key }) => !IN_HEADER.includes(key))
        .sort((one, other) => one.position - other.position),
    };
  },
);
