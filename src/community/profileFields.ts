import type { AttributeDefinition, ProfileAttribute } from '@/api/records/profiles';
import { COUNTRY_CODE } from '@/community/countries';
import type { ProfileFormField } from '@/community/types';
import { FIELD_TYPE_INITIAL_VALUE, FIELD_VISIBILITY } from '@/foundation/constants';
import { keepEqual } from '@/foundation/utilities/keepEqual';

// The fields of the profile editors, and what their forms hold

/** By the names of the fields: what they hold, and who may see it. A change can be of one of the two. */
export type ProfileFormValues = Record<string, Pick<ProfileAttribute, 'value' | 'visibility'>>;

export const countries = Object.entries(COUNTRY_CODE).map(([key, value]) => ({ key, value }));

/** An organiser names fields freely, but "a.b" is a field within a field to a form, and "7" a place. */
export const nameOf = ({ key }: Pick<ProfileFormField, 'key'>) =>
  `_${key.replace(/\W/g, (sign) => `$${sign.charCodeAt(0)}`)}`;

export const valuesOf = (fields: ProfileFormField[]): ProfileFormValues =>
  Object.fromEntries(
    fields.map((field) => [nameOf(field), { value: field.value, visibility: field.visibility }]),
  );

export const withChanges = (values: ProfileFormValues, changes: ProfileFormValues) => {
  const changed = Object.entries(changes).map(([name, is]) => [name, { ...values[name], ...is }]);
  return { ...values, ...Object.fromEntries(changed) };
};

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** What of the changes isn't saved. */
export function unsavedOf(saved: ProfileFormValues, changes: ProfileFormValues) {
  const unsaved: ProfileFormValues = {};
  for (const [name, field] of Object.entries(changes))
    for (const half of ['value', 'visibility'] as const)
      if (half in field && !isSame(field[half], saved[name]?.[half]))
        unsaved[name] = { ...unsaved[name], [half]: field[half] };
  return keepEqual(changes, unsaved);
}

/** It has a button of its own. */
const PICTURE = 'thumbnailUrl';
const REQUIRED_FIELDS = ['firstName', 'lastName', 'email'];

const isFieldType = (type: string): type is keyof typeof FIELD_TYPE_INITIAL_VALUE =>
  Object.hasOwn(FIELD_TYPE_INITIAL_VALUE, type);

/** There is no field for a type that can't be typed or chosen, as a picture. */
function toFormField(
  definition: AttributeDefinition,
  stored?: ProfileAttribute,
): ProfileFormField | undefined {
  const { key, type, displayName } = definition;
  if (!isFieldType(type)) return undefined;
  return {
    ...definition,
    value: stored?.value ?? FIELD_TYPE_INITIAL_VALUE[type],
    visibility: stored?.visibility ?? FIELD_VISIBILITY.public,
    displayName: REQUIRED_FIELDS.includes(key) ? `${displayName} *` : displayName,
    ...(key === 'country' && { values: countries }),
  };
}

/** The fields that an organiser defined, with what the person filled in: for all, and for contacts. */
export function deriveDefaultValues(
  definitions: AttributeDefinition[],
  profile: Record<string, ProfileAttribute | undefined>,
) {
  const shownTo = (visibility: string) =>
    definitions
      .filter(({ key, defaultVisibility }) => defaultVisibility === visibility && key !== PICTURE)
      .sort((one, other) => one.position - other.position)
      .flatMap((definition) => toFormField(definition, profile[definition.key]) ?? []);
  return {
    publicProfile: shownTo(FIELD_VISIBILITY.public),
    contactExchange: shownTo(FIELD_VISIBILITY.private),
  };
}
