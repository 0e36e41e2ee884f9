import { createSelector } from '@reduxjs/toolkit';
import type { AttributeDefinition, ProfileAttribute } from '@/api/records/profiles';
import { textIn } from '@/community/matchmakingSelectors';
import type { ContactCard, ContactCardField, ProfileFormField } from '@/community/types';
import { FIELD_TYPE_INITIAL_VALUE, FIELD_VISIBILITY } from '@/foundation/constants';
import { countryNames } from '@/foundation/countries';
import type { RootState } from '@/foundation/store/types';
import { arrayToObj } from '@/foundation/utilities/collections';

// The person's profile for the networking of the open event, whose fields the organiser defined

const getProfile = (state: RootState) => state.userProfile.userNetworkingProfile;
const getDefinitions = (state: RootState) => state.userProfile.userNetworkingProfileAttributes;

export const userNetworkingObjectSelector = createSelector(
  [getProfile],
  (profile): Record<string, ProfileAttribute | undefined> => arrayToObj(profile, 'key'),
);

export const userNetworkingAttributesToObjectSelector = createSelector(
  [getDefinitions],
  (definitions): Record<string, AttributeDefinition | undefined> => arrayToObj(definitions, 'key'),
);

const byPosition = (one: { position: number }, other: { position: number }) =>
  one.position - other.position;

const countries = Object.entries(countryNames).map(([key, value]) => ({ key, value }));
const REQUIRED = ['firstName', 'lastName', 'email'];

const isFieldType = (type: string): type is keyof typeof FIELD_TYPE_INITIAL_VALUE =>
  Object.hasOwn(FIELD_TYPE_INITIAL_VALUE, type);

/** A field of a profile editor. There is none for a type that can't be typed or chosen, as a picture. */
export function toFormField(
  definition: AttributeDefinition,
  stored?: ProfileAttribute,
): ProfileFormField | undefined {
  const { key, type, displayName } = definition;
  if (!isFieldType(type)) return undefined;
  return {
    ...definition,
    value: stored?.value ?? FIELD_TYPE_INITIAL_VALUE[type],
    visibility: stored ? stored.visibility : FIELD_VISIBILITY.public,
    displayName: REQUIRED.includes(key) ? `${displayName} *` : displayName,
    ...(key === 'country' && { values: countries }),
  };
}

/** What the networking editor begins with: what everybody sees, and what goes with a contact. */
export const userNetworkingProfileSelector = createSelector(
  [getDefinitions, userNetworkingObjectSelector],
  (definitions, profile) => {
    const fields = definitions
      .filter(({ key }) => key !== 'thumbnailUrl')
      .sort(byPosition)
      .flatMap((definition) => toFormField(definition, profile[definition.key]) ?? []);
    const shownTo = (visibility: string) =>
      fields.filter(({ defaultVisibility }) => defaultVisibility === visibility);
    return {
      publicProfile: shownTo(FIELD_VISIBILITY.public),
      contactExchange: shownTo(FIELD_VISIBILITY.private),
      profileImage: textIn(profile.thumbnailUrl) ?? '',
    };
  },
);

const IN_HEADER = ['firstName', 'lastName', 'thumbnailUrl', 'title', 'company'];

/** What others get to know when they exchange contacts with the person. */
export const contactExchangeSelector = createSelector(
  [getProfile, userNetworkingAttributesToObjectSelector],
  (profile, definitions): ContactCard => {
    const fields = profile.flatMap((attribute): ContactCardField[] => {
      const definition = definitions[attribute.key];
      const isPublic = attribute.visibility === FIELD_VISIBILITY.public;
      if (!definition || !isPublic || !(attribute.value || definition.type === 'bool')) return [];
      const { position, type, displayName } = definition;
      return [{ ...attribute, position, type, displayName }];
    });
    const byKey: Record<string, ContactCardField | undefined> = arrayToObj(fields, 'key');
    return {
      header: {
        name: `${textIn(byKey.firstName) ?? ''} ${textIn(byKey.lastName) ?? ''}`,
        image: textIn(byKey.thumbnailUrl),
        title: textIn(byKey.title),
        company: textIn(byKey.company),
      },
      contact: fields.filter(({ key }) => !IN_HEADER.includes(key)).sort(byPosition),
    };
  },
);
